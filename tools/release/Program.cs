using System.Text;
using Cangming.Game.Tests.Bundles;
using Cangming.UpdateCheck;
using static Cangming.UpdateCheck.Installation;

// Run by ./check in this folder: WORK holds a copy of version 0.1 as "game", NEWER is the release of 0.2.
var (work, newer, pictures) = (args[0], args[1], args[2]);
var version = "";
Dictionary<string, byte[]> faulty = [];
using var server = new SmallServer(Answer);
using var game = new Installation(work, pictures);
try
{
    game.Start();
    game.FoundFamily();
    Console.WriteLine("The old program founded a family.");

    game.Use(server.Url + "/");
    File.WriteAllText(Path.Combine(game.Folder, "zz"), "in the way");
    SurviveProgram("wrong-digest", "0.2", "last.dll", "与校验码对不上", isDigestRight: false);
    SurviveProgram("leaving-name", "0.2", "../planted", "不该有的文件名");
    SurviveProgram("older-version", "0.0.9", "last.dll", "icons_atlas_head");
    SurviveProgram("failure-halfway", "0.2", "zz/last.dll", "UpdateFile");
    File.Delete(Path.Combine(game.Folder, "zz"));
    SurviveProgram("not-starting", "0.1.5", "last.dll", "没能用上", isInstalled: true);
    Survive("tables-without-goods", "{}", "少了存档用得到的条目", Faults.TablesWithoutGoods(game.Folder, "/vrel/0.1"));
    Survive("mixed-up-bundles", "{}", "The file of ui/appgui is of no use", Faults.MixedUpBundles(game.Folder, "/vrel/0.1"));

    // 2 KB a second: the whole program would take a day.
    (server.Drips, server.BytesInDrop) = (path => path.EndsWith("/pc.bin"), 40);
    Survive("slow-program", "0.2", "icons_atlas_head", []);
    server.Drips = _ => false;

    (version, faulty) = ("0.2", []);
    game.Start();
    game.Restart();
    game.ContinueFamily("updated");
    var installed = FilesOf(game.Folder);
    Require(server.Continued.Contains("/0.2/pc.bin"), "what had come of the new program was not fetched again");
    Require(server.Asked.Contains("/vrel/0.2/config.md5") && server.Asked.Contains("/vrel/0.2/ab/windows/ver"), "the new version asked for its content");
    Require(!game.Log.Contains(" Error "), "the new version logged no error");
    Require(!FilesOf(Path.Combine(newer, "game")).Except(installed).Any(), "every file is the new release's");
    Require(!installed.Keys.Any(name => name.EndsWith(".old") || name.StartsWith("updateCache")), "nothing of the update is left");
    Require(FilesOf(game.Elsewhere).Count == 0, "the working folder is untouched");
    Console.WriteLine("It updated itself to 0.2, restarted, and went on with the family.");
    return 0;
}
catch (InvalidOperationException error)
{
    Console.Error.WriteLine($"{game.Log}\n{error.Message}");
    return 1;
}

byte[]? Answer(string path)
{
    if (path == "/")
    {
        // Once the new program is in place, it is the newest.
        return Encoding.UTF8.GetBytes(File.Exists(Path.Combine(work, "game/bin/cangming.dll.old")) ? "{}" : version);
    }

    // Each version's content stays on the service.
    var release = path.StartsWith("/vrel/0.1/") ? newer.Replace("/0.2/", "/0.1/") : newer;
    var file = $"{release}/service{path}";
    return faulty.GetValueOrDefault(path) ?? (File.Exists(file) ? File.ReadAllBytes(file) : null);
}

void SurviveProgram(string name, string offered, string lastEntry, string logged, bool isDigestRight = true, bool isInstalled = false) =>
    Survive(name, offered, logged, Faults.RuinousProgram(offered, lastEntry, isDigestRight), isInstalled);

void Survive(string name, string offered, string logged, Dictionary<string, byte[]> answers, bool isInstalled = false)
{
    var before = FilesOf(game.Folder);
    (version, faulty) = (offered, answers);
    game.Start();
    if (isInstalled)
    {
        game.Restart();
    }

    game.ContinueFamily(name);
    Require(game.Log.Contains(logged), $"the log says \"{logged}\"");
    Require(FilesOf(game.Folder).ToHashSet().SetEquals(before), "the program's files are as they were");
    Console.WriteLine($"{name}: the old program is unchanged and went on with the family.");
}
