/*
 * Takes the program's own update through download, installation, restart and undoing, with small
 * text files in place of the real program. The constructor lays out an old program and a service
 * that names version 99.1; a test then calls Offer to publish the package, spoils something if it
 * needs to, and starts the device one or more times. Results are read from the program folder,
 * from the message shown and from the paths the server was asked for. The running version stays
 * the same throughout, so an installed update still looks as if it had not helped.
 */
using System.Security.Cryptography;
using System.Text;
using Avalonia.Headless.XUnit;
using Cangming.Config;
using Cangming.Engine.Platform;
using Cangming.Game.Client;
using Cangming.Game.Tests.Journeys;
using Cangming.Game.UI;
using Cangming.Packer;

namespace Cangming.Game.Tests.Startup;

/// <summary>The update of the program, on stand-ins for its files. tools/release/check does it with the real ones.</summary>
public sealed class ProgramUpdateTests : IDisposable
{
    private const string Newer = "99.1";
    private const string Offered = $"/{Newer}/pc";

    private static readonly string program = OperatingSystem.IsWindows() ? "cangming.exe" : "cangming";

    private readonly Device device = new();
    private readonly UpdateService service;

    public ProgramUpdateTests()
    {
        service = new UpdateService(device.Shipped);
        service.Publish("1");
        // The root address answers with the newest version. Tests that want no further program
        // update replace this with "{}", which is not a version number.
        service.Files["/"] = Encoding.UTF8.GetBytes(Newer);
        device.Use(service.Url);
        File.WriteAllText(Folders.InProgram(program), "old");
        device.CopyShipped("configs");
        device.CopyShipped("ab/windows");
    }

    [AvaloniaFact]
    public async Task A_newer_program_takes_the_place_of_the_old_one_which_goes_at_the_next_start()
    {
        const UnixFileMode runs = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute;
        if (!OperatingSystem.IsWindows())
        {
            File.SetUnixFileMode(Folders.InProgram(program), runs);
        }

        // A leftover "older" must not stop the update: the replaced program takes its place as the
        // new ".old" file. "notes.old" only looks like such a leftover and has to outlive the
        // cleaning at the next start.
        File.WriteAllText(Folders.InProgram(program + ".old"), "older");
        File.WriteAllText(Folders.InProgram("notes.old"), "the player's");
        Offer(program, @"a\b/c.dll");

        var window = await device.StartToBox();
        Assert.Equal(StringConfig.GetValue("Update_17"), window.Find<MessageBoxView>()!.content.Text);
        Assert.NotNull(window.Find<LoadingView>());
        window.Close();
        // The backslash in the offered name counts as a folder separator, so the file lands in a/b
        // on every system.
        Assert.Equal(["new", "new", "old"], new[] { program, "a/b/c.dll", program + ".old" }.Select(Read));
        // Outside Windows the new file must get the old one's mode, or the program could no longer
        // be run.
        Assert.True(OperatingSystem.IsWindows() || File.GetUnixFileMode(Folders.InProgram(program)) == runs);
        // The tables are left for the new program to fetch, so none are asked for before the
        // restart.
        Assert.DoesNotContain(service.Server.Asked, path => path.Contains("config"));

        service.Files["/"] = "{}"u8.ToArray();
        await device.Start();
        Assert.Equal(["a", "ab", "appConfig.json", program, "configs", "notes.old"], Names());
    }

    [AvaloniaFact]
    public async Task A_package_that_did_not_help_is_fetched_once_until_there_is_another()
    {
        // Two different packages under one version, three starts each: the first start installs,
        // the next two only report that it did not help. Six starts thus make two downloads, and
        // the second package shows that a changed offer is tried again.
        foreach (var names in new[] { new[] { program }, [program, "more"] })
        {
            Offer(names);
            var said = await device.StartInVain();
            Assert.Equal(StringConfig.GetValue("Update_17"), said);
            for (var start = 0; start < 2; start++)
            {
                StartUpTests.AssertTold(await device.Start(), "Update_27");
            }
        }

        Assert.Equal(2, service.Server.Asked.Count(path => path == Offered + ".bin"));
    }

    [AvaloniaFact]
    public async Task A_program_that_comes_slowly_keeps_nobody_from_playing_and_is_not_fetched_anew()
    {
        // Random bytes hardly compress, so the package stays near 10 kB and is still dripping in
        // when patience ends.
        service.Offer(Offered, Package.Of([(program, "new"u8.ToArray()), ("more", RandomNumberGenerator.GetBytes(9999))]));
        (service.Server.Drips, GameUpdater.Patience) = (path => path == Offered + ".bin", 0.5);
        var said = await device.StartPast(window => window.TakeMessage());
        Assert.Equal(StringConfig.GetValue("Update_32"), said);
        Assert.Equal("old", Read(program));

        service.Server.Drips = _ => false;
        Assert.Equal(StringConfig.GetValue("Update_17"), await device.StartInVain());
        Assert.Equal("new", Read(program));
        // The second start goes on from the part already kept instead of beginning anew, and the
        // assertion after this one checks that the part is cleared away once installed.
        Assert.Equal([Offered + ".bin"], service.Server.Continued);
        Assert.Empty(Directory.GetFiles(Folders.Data, "*.program"));
    }

    [AvaloniaFact]
    public async Task Once_a_version_runs_it_may_be_installed_over_an_older_one_again()
    {
        // The record begins with the version that is running now, which proves that the
        // installation worked, so a start must drop it.
        StoredSettings.Instance.SetString("InstalledProgram", GameVersion.engineVersion + " 0");
        service.Files["/"] = "{}"u8.ToArray();
        await device.Start();
        Assert.False(StoredSettings.Instance.HasKey("InstalledProgram"));
    }

    [AvaloniaTheory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void An_installation_that_was_killed_is_finished_and_can_still_be_undone(int moved)
    {
        // The three names cover a file with no predecessor, in a folder of its own, and two that
        // replace old ones.
        var (staging, names) = (Folders.InProgram("updateCache" + Newer), new[] { "lib/added.dll", program, "z" });
        File.WriteAllText(Folders.InProgram("z"), "old");
        File.WriteAllLines(Folders.InProgram("replaced-files.old"), names);
        Directory.CreateDirectory(Path.Combine(staging, "lib"));
        Directory.CreateDirectory(Folders.InProgram("lib"));
        foreach (var (i, name) in names.Index())
        {
            // Rebuilds the moment of the kill. Names before moved are finished; the one at moved
            // has its old file set aside but its new one still in staging; later ones are
            // untouched. With moved = 1, lib/added.dll is in place, the program exists only as
            // ".old", and "z" is still old.
            if (i <= moved && File.Exists(Folders.InProgram(name)))
            {
                File.Move(Folders.InProgram(name), Folders.InProgram(name + ".old"));
            }

            File.WriteAllText(i < moved ? Folders.InProgram(name) : Path.Combine(staging, name), "new");
        }

        var installer = new EngineCodeInstaller(Folders.Program);
        Assert.True(installer.IsHalfway);
        installer.Resume();
        Assert.Equal(["new", "new", "new"], names.Select(Read));
        // Finished is not yet proven: the ".old" files have to stay until the new program has run,
        // or PutBack would have nothing to restore.
        Assert.Equal((false, true), (installer.IsHalfway, installer.IsUnproven));

        installer.PutBack();
        // Undoing removes the staging folder, the list of names and the added file; only the
        // emptied "lib" folder remains.
        Assert.Equal(["ab", "appConfig.json", program, "configs", "lib", "z"], Names());
        Assert.Equal(["old", "old"], names[1..].Select(Read));
        Assert.Empty(Directory.GetFiles(Folders.InProgram("lib")));
    }

    [AvaloniaTheory]
    [InlineData("no package", 2)]
    [InlineData("no digest", 0)]
    [InlineData("a wrong digest", 2)]
    [InlineData("a name that leaves the folder", 1)]
    [InlineData("a link on the way", 0)]
    [InlineData("no room", 0)]
    [InlineData("a failure halfway", 1)]
    public async Task The_old_program_goes_on_after(string fault, int downloads)
    {
        // "z" is a plain file, so the package name "z/last.dll" needs a folder that cannot be
        // made.
        File.WriteAllText(Folders.InProgram("z"), "in the way");
        Offer("added.dll", program, fault switch
        {
            "a name that leaves the folder" => "../planted",
            "a failure halfway" => "z/last.dll",
            _ => "last.dll",
        });
        if (fault.StartsWith("no "))
        {
            service.Files.Remove(Offered + (fault == "no package" ? ".bin" : ".md5"), out _);
        }
        else if (fault == "a wrong digest")
        {
            // A well-formed digest, but of empty data, so the package arrives whole and is refused
            // only when the two are compared.
            service.Files[Offered + ".md5"] = Encoding.UTF8.GetBytes(Package.DigestOf([]));
        }

        else if (fault == "a link on the way")
        {
            Directory.Move(Folders.InProgram("configs"), Path.Combine(Folders.Data, "configs"));
            // "configs" still looks the same in the folder's listing but now leads out of the
            // program folder, and the package is not even asked for.
            Directory.CreateSymbolicLink(Folders.InProgram("configs"), Path.Combine(Folders.Data, "configs"));
        }
        else if (fault == "no room")
        {
            using var file = File.OpenWrite(Folders.InProgram("z"));
            file.SetLength(1L << 42);
        }

        // The second start tells the kinds of failure apart: a missing or mismatched package is
        // asked for again, which makes 2, while one that arrived intact but could not be installed
        // is not, which makes 1.
        for (var start = 0; start < 2; start++)
        {
            StartUpTests.AssertTold(await device.Start(), "Update_27");
        }

        Assert.Equal("old", Read(program));
        Assert.Equal(["ab", "appConfig.json", program, "configs", "z"], Names());
        Assert.Equal(downloads, service.Server.Asked.Count(path => path == Offered + ".bin"));
    }

    [AvaloniaTheory]
    [InlineData(false, null)]
    [InlineData(true, "http://updates.invalid/")]
    public async Task Only_a_packed_program_takes_code_and_only_over_a_private_line(bool isPacked, string? updates)
    {
        Offer(program);
        device.Use(service.Url, updates);
        // Without the program file in its folder the game does not count as packed, and the player
        // is only told of the new version.
        if (!isPacked)
        {
            File.Delete(Folders.InProgram(program));
        }

        var said = await device.StartPast(window => window.TakeMessage());
        Assert.Equal(StringConfig.GetFormatValue("Update_15", Newer), said);
        Assert.DoesNotContain(service.Server.Asked, path => path.StartsWith(Offered));
    }

    public void Dispose()
    {
        service.Dispose();
        device.Dispose();
    }

    private static string Read(string name) => File.ReadAllText(Folders.InProgram(name));

    /// <summary>
    /// Ordinal order keeps the expected lists the same under every culture. Folders are listed too,
    /// so a forgotten staging folder would show.
    /// </summary>
    private static IEnumerable<string?> Names() => Directory.GetFileSystemEntries(Folders.Program).Select(Path.GetFileName).Order(StringComparer.Ordinal);

    private void Offer(params string[] names) => service.Offer(Offered, Package.Of(names.Select(name => (name, "new"u8.ToArray()))));
}
