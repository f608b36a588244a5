using System.Diagnostics.CodeAnalysis;
using Cangming.Game.UI;
using Cangming.World;

namespace Cangming.Game.Client;

/// <summary>Save slots, and the saves that happen by themselves.</summary>
partial class GameApp
{
    public const int SlotCount = GSWorld.SlotCount;

    /// <summary>Begins what is told of a slot whose newest save can't be opened. What follows is the one before.</summary>
    public const string OnlyPrevious = "最新的存档现在打不开,上一份还在:";

    /// <summary>What is told of a slot whose files exist but can't be read now.</summary>
    public const string Closed = "存档现在打不开，也许正被别的程序占用，或是没有权限，或是磁盘坏了一块。";

    /// <summary>What is told of a slot of which one file is missing.</summary>
    public const string Half = "存档的文件缺了一半，补齐以前打不开。";

    private const string AutoSaveSetting = "AutoSaveRecordTime";

    private static readonly int kEnteringMessageBoxId = (int)CRC32.GetCRC32ASCII("EnteringMessageBoxId");
    private static readonly int kLeavingMessageBoxId = (int)CRC32.GetCRC32ASCII("LeavingMessageBoxId");
    private static readonly int[] autoSaveRecordTimeOptions = [5, 10, 20]; // years
    private static readonly string[] kGR = ["kGR-0", "kGR-1", "kGR-2"];

    private string save_world_data_path;
    private int autoSaveRecordTimeIndex = -1;
    private int nextAutoSaveRecordTime = -1;

    /// <summary>The family is extinct: its last good save stays as it is.</summary>
    public bool IsGameOver
    {
        // The world knows it a little before it tells.
        get => field || CustomGSWorld is { IsFamilyGone: true };
        private set;
    }

    public bool ExistedRecord(int recordIndex) => GSWorld.ExistedSaveData(save_world_data_path, recordIndex);

    /// <summary>Slots of which one file is missing. What is left can't be played, and stays until the player clears it.</summary>
    public IEnumerable<int> GetIncompleteRecords() => Enumerable.Range(0, SlotCount).Where(IsIncomplete);

    /// <summary>What lies in each slot, in words, none for an empty one; null when all are empty.</summary>
    public string?[]? GetSaveAllRecordInfo()
    {
        string?[] info = [.. Enumerable.Range(0, SlotCount).Select(slot => GetRecordInfo(slot))];
        return Array.Exists(info, it => it is not null) ? info : null;
    }

    /// <summary>What lies in one slot, in words; null when it is empty. A newest save that turned out broken is passed over.</summary>
    public string? GetRecordInfo(int slot, bool isNewestBroken = false)
    {
        if (!ExistedRecord(slot))
        {
            return IsIncomplete(slot) ? Half : null;
        }

        var files = new SaveSlot(save_world_data_path, slot);
        try
        {
            files.Read();
            return Summary(isPrevious: isNewestBroken && files.Read(isPrevious: true) is not null);
        }
        catch (Exception error)
        {
            Log.Error(error);
            return files.Read(isPrevious: true) is null ? Explain(error) : Summary(isPrevious: true);
        }

        string Summary(bool isPrevious) => (isPrevious ? OnlyPrevious : "")
            + (GSWorld.LoadOnlySummaryData(save_world_data_path, slot, isPrevious) ?? StoredSettings.Instance.GetString(kGR[slot], "未知存档"));
    }

    /// <summary>
    /// Goes on with a saved world, or with the save before its newest; where not all of it came back, once the player
    /// agrees. Null, or why that failed; one of a version that is no longer read can only be cleared.
    /// </summary>
    public string? LoadSavedWorld(int recordIndex, out bool isOtherVersion, bool isPrevious = false)
    {
        isOtherVersion = false;
        if (IsChangingScene)
        {
            return null;
        }

        autoSaveRecordTimeIndex = StoredSettings.Instance.GetInt(AutoSaveSetting);
        try
        {
            ClearCurrentCustomWorld();
            if (!ExistedRecord(recordIndex) || GSWorld.Load(save_world_data_path, recordIndex, isPrevious) is not { } world)
            {
                return "存档文件读取失败!";
            }

            if (world.DescribeLosses() is { } losses)
            {
                AskToEnter(world, losses);
            }
            else
            {
                EnterSavedWorld(world);
            }

            return null;
        }
        catch (Exception error)
        {
            Log.Error(error);
            isOtherVersion = error is SaveVersionException { IsNewer: false };
            return Explain(error);
        }
    }

    /// <summary>Saves the running world now, after a save that is under way. False when it was not saved.</summary>
    public bool SaveCustomGSWorld()
    {
        if (CustomGSWorld is not { } world || IsGameOver)
        {
            return false;
        }

        SetupNextAutoSaveRecordTimeWait();
        return world.Save(save_world_data_path);
    }

    /// <summary>
    /// Saves the running world, if any, and drops it. False when it could not be saved: the player is asked, and
    /// <paramref name="leaveAnyway"/> is called if they don't mind.
    /// </summary>
    public bool TrySaveAndLeave(Action leaveAnyway)
    {
        if (IsSavedNow())
        {
            ClearCurrentCustomWorld();
            return true;
        }

        AskToLeave("存档失败，现在离开会丢失上次存档以后的一切。仍要离开吗？", leaveAnyway);
        return false;
    }

    public void SaveCustomGSWorldAsync()
    {
        if (!IsGameOver)
        {
            CustomGSWorld?.SaveAsync(save_world_data_path);
        }
    }

    /// <summary>Empties a slot. False when that failed; the player was told.</summary>
    public bool ClearRecord(int recordIndex)
    {
        try
        {
            GSWorld.ClearSaveData(save_world_data_path, recordIndex);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error(error);
            MessageBox.Show($"存档{recordIndex}没能删干净，也许正被别的程序占用，或是没有权限。剩下的还在原处，以后可以再清除。");
            return false;
        }
    }

    public void ClearCurrentCustomWorldAndRecord()
    {
        if (CustomGSWorld is { } world)
        {
            ClearCurrentCustomWorld();
            if (world.OwnsSlot(save_world_data_path))
            {
                ClearRecord(world.recordIndex);
            }

            // On a full disk there is room now for what the run has brought.
            StoredSettings.Instance.Save();
        }
    }

    /// <summary>Place among 5, 10 and 20 years, or -1 for no automatic saves.</summary>
    public int GetAutoSaveRecordTimeIndex() => autoSaveRecordTimeIndex;

    public void SetAutoSaveRecordTimeIndex(int index)
    {
        if (index != autoSaveRecordTimeIndex)
        {
            autoSaveRecordTimeIndex = index;
            StoredSettings.Instance.SetInt(AutoSaveSetting, index);
            SetupNextAutoSaveRecordTimeWait();
        }
    }

    public int GetAutoSaveRecordTimeInterval() => autoSaveRecordTimeIndex >= 0 && autoSaveRecordTimeIndex < autoSaveRecordTimeOptions.Length
        ? autoSaveRecordTimeOptions[autoSaveRecordTimeIndex] * GSWorld.PeriodsOfYear
        : -1;

    [MemberNotNull(nameof(save_world_data_path))]
    private void InitSaveWorldDataPath() => save_world_data_path ??= Path.Combine(Folders.Data, "saves");

    private bool IsIncomplete(int slot)
    {
        var files = new SaveSlot(save_world_data_path, slot);
        return files.HasStable != files.HasVolatile;
    }

    private static string Explain(Exception error) => error switch
    {
        FileNotFoundException => Half,
        IOException or UnauthorizedAccessException => Closed,
        _ => error.Message,
    };

    // Its last member can die just before the save.
    private bool IsSavedNow() => CustomGSWorld is null || IsGameOver || SaveCustomGSWorld() || IsGameOver;

    private void EnterSavedWorld(GSWorld world)
    {
        CustomGSWorld = world;
        ChangeScene(world.tmpl);
        SetupNextAutoSaveRecordTimeWait();
    }

    // Whoever goes in saves over it sooner or later, asked or not.
    private void AskToEnter(GSWorld world, string losses)
    {
        // The second click of a double click comes before the box is drawn.
        MessageBox.Close(kEnteringMessageBoxId);
        MessageBox.Show(
            $"这份存档里有些东西，这一版游戏不认得或读不出来：\n{losses}\n若是新版游戏存下的，更新以后再打开，一样也不会少。\n现在进去，下次存档时它们就没了。",
            "仍要进去",
            "先不进去",
            (answer, _) =>
            {
                if (answer == MessageBox.Confirmed)
                {
                    EnterSavedWorld(world);
                }
            },
            id: kEnteringMessageBoxId);
    }

    private void AskToLeave(string question, Action leaveAnyway)
    {
        // The window can be closed once more while the question stands there.
        MessageBox.Close(kLeavingMessageBoxId);
        MessageBox.Show(question, "离开", "留下", (result, _) =>
        {
            if (result == MessageBox.Confirmed)
            {
                // The world went on meanwhile, and there may be room now.
                IsSavedNow();
                ClearCurrentCustomWorld();
                leaveAnyway();
            }
        }, id: kLeavingMessageBoxId);
    }

    private void SetupNextAutoSaveRecordTimeWait() => nextAutoSaveRecordTime = autoSaveRecordTimeIndex == -1
        ? -1
        : (CustomGSWorld?.nowWorldTime ?? 0) + GetAutoSaveRecordTimeInterval();

    private void OnUpdateAutoSaveGameWorld()
    {
        if (nextAutoSaveRecordTime >= 1 && CustomGSWorld!.nowWorldTime > nextAutoSaveRecordTime)
        {
            SetupNextAutoSaveRecordTimeWait();
            SaveCustomGSWorldAsync();
        }
    }
}
