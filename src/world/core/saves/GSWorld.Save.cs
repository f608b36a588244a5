using System.Security.Cryptography;

namespace Cangming.World;

/// <summary>When and how the world is saved.</summary>
partial class GSWorld
{
    private const string NotWritten = "存档没能写下，已经存下的还在。磁盘也许满了，或是文件夹不许写入。\n";
    private const string NoSlot = "存档没能写下：存档位都满了，里面是别的世家，或是这一家在别处存下的。把其中一处的文件都移出存档文件夹，就能存下。";
    private const int StartBufferSize = 10_485_760;
    private const int BufferStep = 262_144;
    private const int FailureNoticeInterval = 5 * PeriodsOfYear;

    private static readonly ByteBuffer buf = new(StartBufferSize, BufferStep);

    /// <summary>Names the stable file of the save that is written.</summary>
    internal byte[] stableDigest = [];

    private readonly Lock saveLock = new();
    private Task<bool> runningSave = Task.FromResult(true);
    private volatile bool isSavingRecord;
    private byte[]? newestSave;     // of its slot, as this world found or left it; null before its first
    private int nextFailureNotice;
    private int preSaveRecordTime;

    /// <summary>Folder of this world's files; null until the window, or loading, sets it.</summary>
    public string? defaultSaveRecordDirPath { get; set; }

    /// <summary>While it is set, the world stands still.</summary>
    public bool IsSavingRecord => isSavingRecord;

    /// <summary>Tells this run from every other, whichever slot holds it.</summary>
    public string GetRecordUUID() => uuid;

    /// <summary>
    /// Whether its slot is its own: it was saved there, and nobody else's save lies there now. The disk may have been away, or a
    /// save copied there.
    /// </summary>
    public bool OwnsSlot(string dirPath) => newestSave != null && !new SaveSlot(dirPath, recordIndex).HoldsAnother(uuid, newestSave);

    /// <summary>Nobody is left of the player's family. It notices that itself a period later.</summary>
    public bool IsFamilyGone => playerForce is { isDead: true } or { actors.Count: 0 };

    /// <summary>
    /// Saves now, after a save that is under way. False when nobody is left of the family, or when it failed; then the
    /// reason waits for the player.
    /// </summary>
    public bool Save(string dirPath)
    {
        while (true)
        {
            WaitForSave();
            Task<bool> saving;
            lock (saveLock)
            {
                if (isSavingRecord)
                {
                    continue;
                }

                saving = PrepareSave(dirPath, isAwaited: true);
            }

            // On this thread, whose chance the events that wait draw from.
            saving.RunSynchronously(TaskScheduler.Default);
            return saving.Result;
        }
    }

    /// <summary>Begins a save in the background; false when one is under way or the last such is less than a year old.</summary>
    public bool SaveAsync(string dirPath)
    {
        lock (saveLock)
        {
            if (isSavingRecord || nowWorldTime - preSaveRecordTime < PeriodsOfYear)
            {
                return false;
            }

            StartSave(dirPath);
            return true;
        }
    }

    /// <summary>Called by the world after notable changes. When the family has ended, its last save stays as it is.</summary>
    public bool SaveRecord() =>
        playerForce is not { isDead: true } && defaultSaveRecordDirPath is { } dirPath && SaveAsync(dirPath);

    /// <summary>
    /// Saves as soon as possible, whenever the last save was: for what was paid with merits, which outlast the run. One that
    /// is under way will do: the world, which asks for it, stands still while a save is written.
    /// </summary>
    public bool SaveRecordSoon()
    {
        if (defaultSaveRecordDirPath is not { } dirPath)
        {
            return false;
        }

        lock (saveLock)
        {
            if (!isSavingRecord)
            {
                StartSave(dirPath);
            }
        }

        return true;
    }

    /// <summary>Waits until no save is under way.</summary>
    public void WaitForSave()
    {
        while (true)
        {
            Task running;
            lock (saveLock)
            {
                if (!isSavingRecord)
                {
                    return;
                }

                running = runningSave;
            }

            running.Wait();
        }
    }

    private void StartSave(string dirPath) => PrepareSave(dirPath, isAwaited: false).Start(TaskScheduler.Default);

    private Task<bool> PrepareSave(string dirPath, bool isAwaited)
    {
        isSavingRecord = true;

        // In the background it has a thread of its own, and is never run by somebody who waits for it: it seeds that thread's chance.
        return runningSave = new Task<bool>(() => WriteFiles(dirPath, isAwaited), TaskCreationOptions.LongRunning);
    }

    private bool WriteFiles(string dirPath, bool isAwaited)
    {
        var isSaved = false;
        try
        {
            lock (lockObject)
            {
                if (!isAwaited)
                {
                    Roll.Seed(ran.Derive().State);
                }

                // No save holds the events that wait. At high speed much of what the year has brought still does.
                FinishEvents();

                // The last one may have died since the save was asked for.
                if (!IsFamilyGone || IsLastFight(isAwaited))
                {
                    WriteSlot(dirPath);
                    isSaved = true;
                    nextFailureNotice = 0;

                    // Saving by hand must not put off the saves that keep a result from being undone.
                    if (!isAwaited)
                    {
                        preSaveRecordTime = nowWorldTime;
                    }
                }
            }
        }
        catch (Exception e)
        {
            var inWords = e switch
            {
                IOException or UnauthorizedAccessException => NotWritten,
                SaveVersionException or InvalidOperationException { Message: NoSlot } => e.Message + "\n",
                _ => "",
            };

            // Where nothing can be written, the saves that happen by themselves, some after each fight, tell it every few years.
            if ((isAwaited || nowWorldTime >= nextFailureNotice) && ReportError(e, inWords))
            {
                nextFailureNotice = nowWorldTime + FailureNoticeInterval;
            }
        }

        lock (saveLock)
        {
            isSavingRecord = false;
        }

        return isSaved;
    }

    /// <summary>At the highest difficulty not even the last fight of a family is undone by loading.</summary>
    private bool IsLastFight(bool isAwaited) => isBestDifficulty && !isAwaited && playerForce is { isDead: false };

    private void WriteSlot(string dirPath)
    {
        var slot = OwnsSlot(dirPath) ? new SaveSlot(dirPath, recordIndex)
            : SaveSlot.FindFree(dirPath, recordIndex) ?? throw new InvalidOperationException(NoSlot);
        lock (buf)
        {
            SaveStableData();
            byte[] stable = [.. buf.GetReadableBuff()];
            stableDigest = MD5.HashData(stable);
            SaveVolatileData();
            slot.Write(stable, buf.GetReadableBuff());
            newestSave = MD5.HashData(buf.GetReadableBuff());
        }

        recordIndex = slot.RecordIndex;
    }

    public static void ClearSaveData(string dirPath, int recordIndex) => new SaveSlot(dirPath, recordIndex).Clear();

    /// <summary>Whether the slot holds both files of a save, or of the one before it.</summary>
    public static bool ExistedSaveData(string dirPath, int recordIndex) =>
        new SaveSlot(dirPath, recordIndex) is { HasStable: true, HasVolatile: true };
}
