namespace Cangming.Game.Client;

/// <summary>The player's merits: they outlive every run, and pay for a new family's talents and goods.</summary>
public sealed class MeritsManager
{
    private readonly ISettingsStore settings;

    /// <summary>Takes over what an older version of the game kept, up to a limit.</summary>
    public MeritsManager(ISettingsStore settings, int majorVersion)
    {
        this.settings = settings;
        SaveMeritsKey = KeyOf(majorVersion);
        if (settings.HasKey(SaveMeritsKey))
        {
            merits = settings.GetInt(SaveMeritsKey);
            return;
        }

        for (var older = majorVersion - 1; older >= Math.Max(0, majorVersion - 2); older--)
        {
            if (settings.HasKey(KeyOf(older)))
            {
                merits = Math.Clamp(settings.GetInt(KeyOf(older)), 0, GAMECFG.Instance.crossVersionMaxRetainMerits);
                settings.DeleteKey(KeyOf(older));
                break;
            }
        }

        Save();
    }

    public static MeritsManager Instance => field ??= new MeritsManager(StoredSettings.Instance, GameVersion.Version.Major);

    public string SaveMeritsKey { get; }

    public int merits { get; private set; }

    /// <summary>Adds merits, or with a negative number spends them. Returns what there is now.</summary>
    public int ChangeMerits(int value)
    {
        if (value != 0)
        {
            merits += value;
            Save();
        }

        return merits;
    }

    public void Save()
    {
        settings.SetInt(SaveMeritsKey, merits);
        settings.Save();
    }

    /// <summary>Whether that world's run has brought its merits already.</summary>
    public bool HadSettlementMerits(string uuid) => settings.HasKey(uuid);

    public void OnSettlementMerits(string uuid, int value)
    {
        settings.SetInt(uuid, merits);
        ChangeMerits(value);
    }

    private static string KeyOf(int majorVersion) => $"kMeritsV-{majorVersion}";
}
