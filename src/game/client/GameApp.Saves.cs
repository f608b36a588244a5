using System.Diagnostics.CodeAnalysis;
using Cangming.Game.UI;
using Cangming.World;

namespace Cangming.Game.Client;

/// <summary>Save slots, and the saves that happen by themselves.</summary>
partial class GameApp
{
    public const int SlotCount = 3;

    private const string AutoSaveSetting = "AutoSaveRecordTime";

    private static readonly int[] autoSaveRecordTimeOptions = [5, 10, 20]; // years
    private static readonly string[] kGR = ["kGR-0", "kGR-1", "kGR-2"];

    private string save_world_data_path;
    private int autoSaveRecordTimeIndex = -1;
    private int nextAutoSaveRecordTime = -1;

    /// <summary>The family is extinct: its last good save stays as it is.</summary>
    public bool IsGameOver
    {
        // The world knows it a little before it tells.
        get => field || CustomGSWorld?.playerForce is { isDead: true };
        private set;
    }

    public bool ExistedRecord(int recordIndex) => GSWorld.ExistedSaveData(save_world_data_path, recordIndex);

    /// <summary>Slots of which one file is missing: they count as empty, and what is left can't be played.</summary>
    public IEnumerable<int> GetIncompleteRecords() => Enumerable.Range(0, SlotCount).Where(slot =>
    {
        var files = new SaveSlot(save_world_data_path, slot);
        return files.HasStable != files.HasVolatile;
    });

    /// <summary>What lies in each slot, in words, none for an empty one; null when all are empty.</summary>
    public string?[]? GetSaveAllRecordInfo()
    {
        string?[] info = [.. Enumerable.Range(0, SlotCount).Select(GetRecordInfo)];
        return Array.Exists(info, it => it is not null) ? info : null;
    }

    /// <summary>Goes on with a saved world. Null, or why that failed; one of another version can only be cleared.</summary>
    public string? LoadSavedWorld(int recordIndex, out bool isOtherVersion)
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
            CustomGSWorld = GSWorld.Load(save_world_data_path, recordIndex);
            if (CustomGSWorld is null)
            {
                return "存档文件读取失败!";
            }

            ChangeScene(CustomGSWorld.tmpl);
            SetupNextAutoSaveRecordTimeWait();
            return null;
        }
        catch (Exception error)
        {
            Log.Error(error);
            isOtherVersion = error is SaveVersionException;
            return error.Message;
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
        if (CustomGSWorld is null || IsGameOver || SaveCustomGSWorld())
        {
            ClearCurrentCustomWorld();
            return true;
        }

        MessageBox.Show("存档失败，现在离开会丢失上次存档以后的一切。仍要离开吗？", "离开", "留下", (result, _) =>
        {
            if (result == MessageBox.Confirmed)
            {
                ClearCurrentCustomWorld();
                leaveAnyway();
            }
        });
        return false;
    }

    public void SaveCustomGSWorldAsync()
    {
        if (!IsGameOver)
        {
            CustomGSWorld?.SaveAsync(save_world_data_path);
        }
    }

    public void ClearRecord(int recordIndex) => GSWorld.ClearSaveData(save_world_data_path, recordIndex);

    public void ClearCurrentCustomWorldAndRecord()
    {
        if (CustomGSWorld is { } world)
        {
            ClearCurrentCustomWorld();
            ClearRecord(world.recordIndex);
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

    private string? GetRecordInfo(int slot) => ExistedRecord(slot)
        ? GSWorld.LoadOnlySummaryData(save_world_data_path, slot) ?? StoredSettings.Instance.GetString(kGR[slot], "未知存档")
        : null;
}
