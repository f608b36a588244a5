using Cangming.Engine.Platform;
using Cangming.Game.Client;
using Cangming.Game.Tests.Bundles;
using Cangming.Game.Tests.Journeys;
using Cangming.Game.UI;

namespace Cangming.Game.Tests.Startup;

/// <summary>A player's machine: the game as it ships in a folder of its own, and an empty data folder.</summary>
internal sealed class Device : IDisposable
{
    public static readonly string LastConfigKey = $"LastConfigPackage_{GameVersion.engineVersion}";

    private readonly Func<bool> networkBefore = GameUpdater.HasNetwork;
    private readonly string root = Directory.CreateTempSubdirectory().FullName;
    private readonly string dataBefore = Folders.Data;
    private readonly double silenceBefore = WebLimits.LongestSilence;
    private readonly double patienceBefore = GameUpdater.Patience;

    public Device()
    {
        // It remembers where the saves are.
        _ = GameApp.Instance;
        StoredSettings.Instance.SetInt(PrivacyPolicy.kSavePrivacyPolicyKey, 1);
        StoredSettings.Instance.DeleteKey(LastConfigKey);
        StoredSettings.Instance.DeleteKey("InstalledProgram");
        Folders.Data = Path.Combine(root, "data");
        Folders.Program = Directory.CreateDirectory(Path.Combine(root, "game")).FullName;
        foreach (var folder in new[] { "ab", "configs" })
        {
            Directory.CreateSymbolicLink(Folders.InProgram(folder), Path.Combine(Shipped, folder));
        }
    }

    public string Shipped { get; } = Folders.Program;

    public string Downloads => Path.Combine(Folders.Data, "bundles", GameVersion.engineVersion);

    /// <summary>Names the place of all services, in the file beside the program.</summary>
    public void Use(string? url, string? updates = null) => File.WriteAllText(
        Folders.InProgram("appConfig.json"), $$"""{"LoginAddr":"{{url}}","UpdateConfigURL":"{{updates ?? url}}","UpdateABURL":"{{url}}"}""");

    /// <summary>Gives the device its own copy of a shipped folder, which can be damaged.</summary>
    public string CopyShipped(string folder)
    {
        var (from, to) = (Path.Combine(Shipped, folder), Folders.InProgram(folder));
        Directory.Delete(Folders.InProgram(folder.Split('/')[0]));
        Directory.CreateDirectory(to);
        foreach (var file in Directory.GetFiles(from))
        {
            File.CreateSymbolicLink(Path.Combine(to, Path.GetFileName(file)), file);
        }

        return to;
    }

    /// <summary>Runs the game up to the start screen, and gives what it says there.</summary>
    public async Task<string> Start()
    {
        EndRun();
        var window = await Journey.Begin();
        var said = window.Find<MessageBoxView>()?.content.Text ?? "";
        window.Close();
        return said;
    }

    /// <summary>Has the box answered that is on the way to the start screen, and gives its text.</summary>
    public async Task<string> StartPast(Action<GameWindow> answer)
    {
        var window = await StartToBox();
        var said = window.Find<MessageBoxView>()!.content.Text ?? "";
        answer(window);
        await window.Until(() => window.Find<Game.UI.Views.LoginScene>() is not null);
        window.Close();
        return said;
    }

    public async Task<GameWindow> StartToBox()
    {
        EndRun();
        AppInitialization.InitApplication();
        var start = new UpdaterView();
        var window = WindowTesting.Open(start);
        window.Top.Children.Add(new AppGUI());
        start.Start();
        await Frames.Until(() => window.Find<MessageBoxView>() is not null);
        return window;
    }

    /// <summary>Runs the game until it ends in a box of the first screen, and gives its text.</summary>
    public async Task<string> StartInVain()
    {
        EndRun();
        AppInitialization.InitApplication();
        var start = new UpdaterView();
        var window = WindowTesting.Open(start);
        start.Start();
        await Frames.Until(() => start.Updater.mCurrentStatus == GameUpdater.Status.exitGame);
        var said = window.Find<MessageBoxView>()!.content.Text ?? "";
        window.Close();
        return said;
    }

    public void Dispose()
    {
        (GameUpdater.HasNetwork, GameUpdater.Patience) = (networkBefore, patienceBefore);
        (Folders.Program, Folders.Data, WebLimits.LongestSilence) = (Shipped, dataBefore, silenceBefore);
        EndRun();
        AppInitialization.InitApplication();
        ConfigsLoader.Instance.Init(null, "");
        ConfigsLoader.Instance.LoadAllConfigs();
        Directory.Delete(root, recursive: true);
    }

    private static void EndRun()
    {
        TestBundles.Reset();
        CustomServerlistData.Reset();
        ConfigsLoader.Instance.Forget();
        WebLimits.LastSilence = null;
    }
}
