namespace Cangming.Config;

/// <summary>The highest difficulty that the player may choose. The world raises it, the main thread stores it.</summary>
public sealed class DifficultyManager(ISettingsStore settings)
{
    public const string SaveDifficultyKey = "kUnlockDifficulty";

    private readonly Lock access = new();

    private int unlocked = Math.Max(settings.GetInt(SaveDifficultyKey), GAMECFG.Instance.defaultUnlockDifficulty);

    private bool isNeedSave;

    /// <summary>Remembers nothing until the game has opened its settings.</summary>
    public static DifficultyManager Instance { get; private set; } = new(new MemorySettingsStore());

    public int unlockDifficulty
    {
        get
        {
            lock (access)
            {
                return unlocked;
            }
        }

        set
        {
            lock (access)
            {
                unlocked = value;
            }
        }
    }

    /// <summary>From now on the difficulty is kept there. Call it after the settings of the game are read.</summary>
    public static void Open(ISettingsStore settings) => Instance = new DifficultyManager(settings);

    public void UnlockNextDifficulty(int difficulty)
    {
        lock (access)
        {
            if (unlocked > difficulty)
            {
                return;
            }

            unlocked = difficulty + 1;
            isNeedSave = true;
        }
    }

    /// <summary>Stores the difficulty if it has risen.</summary>
    public void TrySave()
    {
        lock (access)
        {
            if (!isNeedSave)
            {
                return;
            }

            isNeedSave = false;
            settings.SetInt(SaveDifficultyKey, unlocked);
        }
        settings.Save();
    }
}
