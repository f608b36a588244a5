using Cangming.Engine.Bundles;
using Cangming.World;

namespace Cangming.Game.Client;

/// <summary>Loads everything that the game knows before a world can be.</summary>
public sealed class ConfigsLoader
{
    /// <summary>Some thirty times what they take now.</summary>
    private const long LargestPackage = 32 << 20;

    public static ConfigsLoader Instance { get; } = new();

    public FileProvider fileProvider { get; private set; } = new ConfigsFileProviderForPC();

    /// <summary>The digest of the package in force, or "".</summary>
    public string configBinMD5 { get; private set; } = "";

    /// <summary>The texts that the start itself needs.</summary>
    public static void LoadStringConfigFromResources() => StringConfig.LoadFromFile(Resources.Text("textConfig"));

    /// <summary>Chooses where the files come from: a package, or without one the loose files. False when it can't be opened.</summary>
    public bool Init(string? configBinFile, string configBinMD5)
    {
        if (string.IsNullOrWhiteSpace(configBinFile))
        {
            fileProvider = new ConfigsFileProviderForPC();
            return true;
        }

        try
        {
            fileProvider = new ConfigsFileProviderForBin(new ConfigFileUnpack(configBinFile, LargestPackage));
            this.configBinMD5 = configBinMD5;
            return true;
        }
        catch (Exception error)
        {
            Log.Error(error);
            return false;
        }
    }

    /// <summary>Throws at the first file that is damaged, and when one is missing that no family can do without.</summary>
    public void LoadAllConfigs()
    {
        ABObjectPool.Instance.cacheSetting.LoadConfig(fileProvider.GetJsonFile("ABOCRCFG"));
        ABFileSetting.Instance.LoadNonessentialConfig(fileProvider.TryGetFileText("ABNONESSENTIAL.txt"));
        GameTables.Load(fileProvider);

        // Triggers are for islands that have some, and none has so far.
        var missing = GameTables.All.Where(table => table.IsEmpty() && table.Row != typeof(TriggerTmpl)).Select(table => table.Name).ToList();
        if (string.IsNullOrWhiteSpace(fileProvider.TryGetFileText("textConfig.txt")))
        {
            missing.Add("textConfig");
        }

        if (missing.Count > 0)
        {
            throw new InvalidDataException($"缺少{string.Join("、", missing.Take(3))}等{missing.Count}项。");
        }

        if (fileProvider is ConfigsFileProviderForBin)
        {
            ExpectShippedRows();
        }

        ChatFilterConfig.LoadFromFile(fileProvider.TryGetFileText("textFilter.txt"));
        PlayerSetting.Instance.Load();
        GSItemCreator.InitGenerateGroupMap();
        RoleTalentSelectHelper.InitBloodTalentMap();
    }

    /// <summary>Throws when a package lacks what families may have from the tables that ship.</summary>
    private static void ExpectShippedRows()
    {
        var shipped = new ConfigsFileProviderForPC();
        foreach (var table in GameTables.All)
        {
            try
            {
                if (table.LacksRowsOf(shipped))
                {
                    throw new InvalidDataException($"{table.Name}里少了存档用得到的条目。");
                }
            }
            catch (TableException error)
            {
                // A damaged file of the program's own is no fault of the package.
                Log.Error(error);
            }
        }
    }

    /// <summary>After a package that broke off halfway: forgets what the next source would only be laid over.</summary>
    public void Forget()
    {
        configBinMD5 = "";
        ABFileSetting.Instance.ClearNonessentialConfig();
        GAMECFG.Reset();
        StringConfig.Clear();
        LoadStringConfigFromResources();
    }
}
