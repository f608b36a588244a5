/*
 * Drives a released game from outside, as a player would: it starts the program, sends clicks and
 * keys through xdotool, and judges progress by the log, the save file and the process. Use writes
 * the addresses and belongs before Start; FoundFamily leaves the save that ContinueFamily needs.
 * Restart follows the game through an update into a new process. The steps share the process in
 * game and the clock in sinceStart, and wait through Until, which throws when a step takes too
 * long.
 */
using System.Diagnostics;
using Cangming.Config;
using Cangming.Packer;
using Cangming.World;

namespace Cangming.UpdateCheck;

/// <summary>A released game somewhere on the disk, and a player who clicks in its window of 1280 by 720.</summary>
sealed class Installation(string work, string pictures) : IDisposable
{
    /// <summary>
    /// Input for xdotool, split at the spaces. The positions are those of the screen, so they hit
    /// only while the window stays in its place.
    /// </summary>
    private const string Enter = "mousemove 640 627 click 1 sleep 0.5";
    private const string NextPage = "mousemove 1072 658 click 1 sleep 0.5";
    private const string FirstSlot = "mousemove 313 638 click 1 sleep 0.5";

    private const int MostSecondsToStart = 30;

    private readonly Stopwatch sinceStart = new();
    private Process? game;

    public string Folder => Path.Combine(work, "game");

    public string Elsewhere => Directory.CreateDirectory(Path.Combine(work, "elsewhere")).FullName;

    public string Log => File.Exists(LogFile) ? File.ReadAllText(LogFile) : "";

    private string Data => Directory.CreateDirectory(Path.Combine(work, "data")).FullName;

    private string Program => Path.Combine(Folder, "cangming");

    private string LogFile => Path.Combine(Data, "log.txt");

    private string Saves => Path.Combine(Data, "saves");

    private string Save => Path.Combine(Saves, "volatile0.data");

    /// <summary>The kinds that the head of the family has.</summary>
    private HashSet<int> Goods => [.. GSWorld.Load(Saves, 0)!.playerForce!.ActorLeader!.itemMgr.mapBag.Values.Select(item => item.itemTmplId)];

    /// <summary>Every file below a folder, with its digest.</summary>
    public static Dictionary<string, string> FilesOf(string folder) => Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories)
        .ToDictionary(file => Path.GetRelativePath(folder, file), file => Package.DigestOf(File.ReadAllBytes(file)));

    public static void Require(bool isSo, string what)
    {
        if (!isSo)
        {
            throw new InvalidOperationException($"Not so: {what}");
        }
    }

    public void Use(string url)
    {
        File.WriteAllText(Path.Combine(Folder, "appConfig.json"), $$"""{"LoginAddr":"{{url}}","UpdateConfigURL":"{{url}}","UpdateABURL":"{{url}}"}""");
        File.WriteAllText(Path.Combine(Data, "settings.json"), """{"Numbers":{"#KeyPrivacyPolicy":1},"Fractions":{},"Texts":{}}""");
    }

    public void Start()
    {
        // An old log would satisfy the waits at once, since they look for words in it.
        File.Delete(LogFile);
        sinceStart.Restart();
        game = Process.Start(new ProcessStartInfo(Program) { WorkingDirectory = Elsewhere, Environment = { ["CANGMING_DATA"] = Data } });
    }

    public void FoundFamily()
    {
        Until("a family is founded", () => File.Exists(Save), $"{Enter} {NextPage}");
        // The game has to end before GiveGoods changes the save, or it could write its own state
        // over it.
        Leave();
        GiveGoods();
    }

    /// <summary>From the start screen into the saved world, which is saved anew on leaving.</summary>
    public void ContinueFamily(string name)
    {
        // Taken now to compare with the save written on leaving. Goods holds kinds, so amounts may
        // change and new kinds may come.
        var (saved, goods) = (File.GetLastWriteTimeUtc(Save), Goods);
        Until("the game starts", () => Log.Contains("icons_atlas_head"), "key Escape");
        Require(sinceStart.Elapsed.TotalSeconds < MostSecondsToStart, $"the start took half a minute at most, not {sinceStart.Elapsed.TotalSeconds:0} s");
        Photograph(name + "-start");
        Until("the sea is shown", () => Log.Contains("icons_atlas_island"), $"key Escape sleep 0.5 {Enter} {FirstSlot}");
        Photograph(name + "-family");
        Leave();
        Require(File.GetLastWriteTimeUtc(Save) > saved, "the family was saved again");
        Require(goods.IsSubsetOf(Goods), "the family still has its goods");
    }

    /// <summary>Says yes to the box that offers the restart, and follows the program that then starts.</summary>
    public void Restart()
    {
        Until("the new files are put in place", () => Log.Contains("UpdateFile"));
        Photograph("restart");
        Until("the old program ends", () => game!.HasExited, "mousemove 640 408 click 1");
        // The condition sets game itself, so that Leave and Dispose act on the new process from
        // here on.
        Until("the new program runs", () => (game = Array.Find(Process.GetProcessesByName("cangming"), IsOurs)) is not null);
        Until("it has a log of its own", () => !Log.Contains("UpdateFile"));
        // ContinueFamily measures from here, as Start was not called for this process.
        sinceStart.Restart();
    }

    public void Dispose() => game?.Kill();

    private static void Run(string tool, params IEnumerable<string> arguments)
    {
        using var process = Process.Start(tool, arguments);
        process.WaitForExit();
    }

    /// <summary>
    /// Tests first, then sends the input in every round, with 300 ms between rounds, until the
    /// condition holds or three minutes have passed. Input must therefore bear being repeated.
    /// </summary>
    private static void Until(string what, Func<bool> condition, string? input = null)
    {
        for (var watch = Stopwatch.StartNew(); !condition(); Thread.Sleep(300))
        {
            Require(watch.Elapsed.TotalMinutes < 3, what);
            if (input is not null)
            {
                Run("xdotool", input.Split(' '));
            }
        }
    }

    /// <summary>
    /// The link names the running file by its full path, so work must be an absolute path. The
    /// process name alone could belong to another copy of the game.
    /// </summary>
    private bool IsOurs(Process process) => new FileInfo($"/proc/{process.Id}/exe").LinkTarget == Program;

    private void Photograph(string name)
    {
        // For people to look at, after the fade.
        Thread.Sleep(3000);
        Run("import", "-window", "root", Path.Combine(Directory.CreateDirectory(pictures).FullName, name + ".png"));
    }

    /// <summary>A family that has only begun has nothing to lose.</summary>
    private void GiveGoods()
    {
        GameTables.Load(new FolderFileProvider(Path.Combine(Folder, "configs")));
        var world = GSWorld.Load(Saves, 0)!;
        foreach (var item in ItemTmpl.configs.Values.Where(item => item.type == GSConstants.IT_Material).TakeLast(6))
        {
            world.playerForce!.ActorLeader!.itemMgr.AddNewItem(item.id, 1);
        }

        // Goods reads the save back from the disk, so Save has to come first.
        Require(world.Save(Saves) && Goods.Count >= 6, "the family has goods");
    }

    private void Leave()
    {
        // The shell's kill sends SIGTERM, which a program can answer by saving before it ends;
        // Process.Kill would leave it no time, and ContinueFamily requires a newer save.
        Run("sh", "-c", $"kill {game!.Id}");
        Until("the game ends", () => game.HasExited);
    }
}
