/*
 * Runs whole starts of the game against a local update service and checks which data is in force
 * afterwards and what the player was told. A test publishes an edition, usually starts once so
 * that the device has something to fall back on, brings a fault, starts again and compares
 * InForce, written as tables/bundle: "1/2" means tables of edition 1 and a bundle of edition 2.
 * AssertTold then compares the messages, and with no keys it demands silence. Many tests end with
 * StartWithoutService, which shows that the result was kept on the device and not just held in
 * memory. Settings, limits and managers are static, so tests share them within the process.
 */
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using Avalonia.Headless.XUnit;
using Cangming.Config;
using Cangming.Engine.Bundles;
using Cangming.Engine.Platform;
using Cangming.Game.Client;
using Cangming.Game.Tests.Bundles;
using Cangming.Game.Tests.Journeys;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using Cangming.Packer;

namespace Cangming.Game.Tests.Startup;

/// <summary>Whatever happens to the service or the device, every start ends on the start screen with the last good data.</summary>
public sealed class StartUpTests : IDisposable
{
    /// <summary>Nobody listens there.</summary>
    private const string Nowhere = "http://127.0.0.1:1/";

    private readonly Device device = new();
    private readonly UpdateService service;

    public StartUpTests()
    {
        service = new UpdateService(device.Shipped);
        device.Use(service.Url);
    }

    /// <summary>The editions of tables and bundles in force; 0 is the one that ships.</summary>
    private static string InForce => $"{StringConfig.GetValue("Edition") ?? "0"}/{ABManager.Instance.Load(UpdateService.Bundle)!.LoadText("edition")?.Text ?? "0"}";

    // The device has edition 1, and the service goes on to 2.
    [AvaloniaTheory]
    [InlineData("nothing", "2/2")]
    [InlineData("a broken table", "1/2", "Update_7")]
    [InlineData("a broken index", "1/2", "Update_7")]
    [InlineData("a package without tables", "1/2", "Update_7")]
    [InlineData("an empty table", "1/2", "Update_7")]
    [InlineData("tables without six items", "1/2", "Update_7")]
    [InlineData("tables with another sea", "1/2", "Update_7")]
    [InlineData("a manifest that lists nothing", "2/1", "Update_26")]
    [InlineData("a manifest that mixes up files", "2/0")]
    [InlineData("a service that sends byte by byte", "1/1", "Update_6", "Update_26")]
    [InlineData("a digest that names the player's file", "1/2", "Update_6")]
    [InlineData("a download that breaks off", "1/1", "Update_7", "Update_26")]
    [InlineData("a silent service", "1/1", "Update_2", "Update_6", "Update_26")]
    [InlineData("a hotel's login page", "1/1", "Update_3", "Update_6", "Update_26")]
    [InlineData("an older program", "2/2")]
    [InlineData("the same program", "2/2")]
    [InlineData("a full disk", "1/2", "Update_7")]
    public async Task An_update_meets(string fault, string expected, params string[] told)
    {
        await StartWithFirstEdition();
        // A file of the player's among the downloads. One fault sends its name as a digest, and it
        // must survive every case.
        var players = Path.Combine(Folders.Data, "merits.txt");
        File.WriteAllText(players, "7");
        service.Publish("2");
        if (fault == "a broken table")
        {
            // The second table is sound but travels with a broken one. The later check that
            // defaultUnlockDifficulty is still 0 shows that a package is taken whole or not at
            // all.
            service.Publish("2", ("QuestTmpl.json", """{"data":[{"id":"""), ("GAMECFG.json", """{"defaultUnlockDifficulty":3}"""));
        }
        else if (fault == "an empty table")
        {
            service.Publish("2", ("SceneTmpl.json", """{"data":[]}"""));
        }
        else if (fault == "tables without six items")
        {
            // Sound as JSON but lacking rows, so parsing alone does not catch it; the whole
            // package has to be refused.
            service.Publish("2", service.Shorten("ItemTmpl", 6));
        }
        else if (fault == "tables with another sea")
        {
            service.Publish("2", ("SceneTmpl.json", """{"data":[{"id":9}]}"""));
        }
        else if (fault == "a manifest that mixes up files")
        {
            // Must be set before the bundles are published again. The result is 2/0, so the bundle
            // falls back to the shipped one and not to edition 1.
            service.MixedUpWith = "sea";
            service.Publish("2");
        }

        // The second start meets the same fault with whatever the first one left behind; messages
        // and editions must not change.
        for (var start = 0; start < 2; start++)
        {
            Bring(fault);
            // Only the text before the first "{" of each message is compared, since the rest holds
            // values filled in at run time. A line too many fails as well as one too few.
            AssertTold(await device.Start(), told);
            Assert.Equal(expected, InForce);
        }

        // Each start asked for the version once: somebody waits.
        Assert.True(!service.Server.IsSilent || service.Server.Asked.Count(path => path == "/") == 3);
        // This key exists in the tables of edition 2 alone, so it would betray tables mixed from
        // two editions even where the edition number looks right.
        Assert.Equal(expected[0] == '2', StringConfig.GetValue("OnlyIn2") is not null);
        Assert.Equal(0, GAMECFG.Instance.defaultUnlockDifficulty);
        Assert.NotEmpty(QuestTmpl.configs);
        Assert.True(File.Exists(players));
        // Offline the same editions must come up again, so a refused download has not replaced the
        // good one.
        await StartWithoutService(expected);
    }

    [AvaloniaTheory]
    [InlineData("config.bin", 0)]
    [InlineData("a bundle", 1)]
    public async Task Who_will_not_wait_for_a_slow_line_plays_and_has_the_rest_another_time(string file, int place)
    {
        service.Publish("1");
        var slow = file == "a bundle" ? service.BundleFile : file;
        (service.Server.Drips, GameUpdater.Patience) = (path => path.EndsWith(slow), 0.5);
        var said = await device.StartPast(window => window.TakeMessage());
        Assert.Equal(StringConfig.GetValue("Update_32"), said);
        // The place picks one side of InForce: 0 for the tables, 1 for the bundle. Only the slow
        // part is checked, as it must still be the shipped one.
        Assert.Equal("0", InForce.Split('/')[place]);

        (service.Server.Drips, GameUpdater.Patience) = (_ => false, 10);
        AssertTold(await device.Start());
        Assert.Equal("1/1", InForce);
        // The quick second start must take up the part already received and not fetch the file
        // from its beginning.
        Assert.Contains(service.Server.Continued, path => path.EndsWith(slow));
    }

    [AvaloniaFact]
    public async Task Who_will_not_wait_is_not_asked_about_more_either()
    {
        service.Ballast = RandomNumberGenerator.GetBytes(2 << 20);
        service.Publish("1");
        (service.Server.Drips, GameUpdater.Patience) = (path => path.EndsWith("config.bin"), 0.5);
        await device.StartPast(window => window.TakeMessage());
        // Only the tables drip, yet the bundle stays at 0 too: one decision not to wait covers the
        // rest of the update.
        Assert.Equal("0/0", InForce);
    }

    [AvaloniaTheory]
    [InlineData("cut", true)]
    [InlineData("cut", false)]
    [InlineData("damaged", true)]
    [InlineData("deleted", false)]
    public async Task A_downloaded_bundle_is(string fault, bool isServiceUp)
    {
        await StartWithFirstEdition();
        var file = Path.Combine(device.Downloads, service.BundleFile);
        var bytes = File.ReadAllBytes(file);
        File.Delete(file);
        // Flipping a byte leaves the length as it was, so a check of the size would miss it. In
        // the "cut" case this byte falls outside the 40 that are kept.
        bytes[45] ^= 0xFF;
        if (fault != "deleted")
        {
            File.WriteAllBytes(file, fault == "cut" ? bytes[..40] : bytes);
        }

        device.Use(isServiceUp ? service.Url : Nowhere);
        // With the service up, the bundle is fetched again within the same start, hence 1/1 and a
        // single message. Without it the shipped bundle steps in while the downloaded tables stay,
        // which gives 1/0.
        AssertTold(await device.Start(), isServiceUp ? ["Update_25"] : ["Update_2", "Update_6", "Update_25", "Update_26"]);
        Assert.Equal(isServiceUp ? "1/1" : "1/0", InForce);

        device.Use(service.Url);
        // Whichever way the last start went, one start with the service repairs the bundle, and
        // the offline start below shows that the repair was kept.
        await device.Start();
        Assert.Equal("1/1", InForce);
        await StartWithoutService("1/1");
    }

    [AvaloniaFact]
    public async Task The_folder_of_downloads_cannot_be_made()
    {
        // A file with the folder's name keeps the folder from being made. Tables are stored
        // elsewhere and still reach edition 1.
        File.WriteAllText(Path.Combine(Folders.Data, "bundles"), "in the way");
        service.Publish("1");
        for (var start = 0; start < 2; start++)
        {
            AssertTold(await device.Start(), "Update_26");
            Assert.Equal("1/0", InForce);
        }

        await StartWithoutService("1/0");
    }

    [AvaloniaFact]
    public async Task A_kept_manifest_that_lists_nothing_gives_way_to_the_shipped_one()
    {
        await StartWithFirstEdition();
        service.PublishBundles("2", only: []);
        // The kept manifest is the file "windows". The downloaded bundle still lies beside it, but
        // with no entry for it the game goes back to the shipped one.
        File.WriteAllBytes(Path.Combine(device.Downloads, "windows"), service.Manifest);
        await StartWithoutService("1/0");
    }

    [AvaloniaFact]
    public async Task A_bundle_that_the_manifest_forgot_is_as_it_ships()
    {
        service.Publish("1");
        service.PublishBundles("1", only: ["sea"]);
        // A bundle missing from an otherwise sound manifest is no failure, so nothing is told.
        AssertTold(await device.Start());
        Assert.Equal("1/0", InForce);
    }

    [AvaloniaFact]
    public async Task What_an_update_replaced_is_deleted()
    {
        foreach (var edition in new[] { "1", "2", "3" })
        {
            service.Publish(edition);
            AssertTold(await device.Start());
        }

        // The package before the last stays for one more start.
        await device.Start();
        // Packages of tables are stored under their digest. After the extra start only the one
        // that the settings name is left of the three.
        Assert.Equal([StoredSettings.Instance.GetString(Device.LastConfigKey)], Names(Folders.Data).Where(PackageDigest.IsDigest));
        // The downloads likewise hold just the current bundle, the current manifest under its
        // digest, and "windows".
        Assert.Equal(new[] { service.BundleFile, Package.DigestOf(service.Manifest), "windows" }.Order(), Names(device.Downloads));
        await StartWithoutService("3/3");

        static IEnumerable<string> Names(string folder) => Directory.GetFiles(folder).Select(file => Path.GetFileName(file)).Order();
    }

    [AvaloniaTheory]
    [InlineData(@"..\AssetBundles\windows\windows", "AssetBundles/windows")]
    [InlineData("../../windows", "")]
    public async Task Downloads_lie_among_the_players_files_however_their_place_is_written(string place, string expected)
    {
        // This configuration names a service for bundles only, hence 0/1. Leading ".." parts are
        // dropped, backslashes separate folders, and the last part is the manifest's name:
        // "../../windows" leaves no folder at all, so the version's folder lies directly among the
        // player's files.
        File.WriteAllText(Folders.InProgram("appConfig.json"), JsonSerializer.Serialize(new { ABPath = place, UpdateABURL = service.Url }));
        service.Publish("1");
        AssertTold(await device.Start());
        Assert.Equal("0/1", InForce);
        Assert.True(File.Exists(Path.Combine(Folders.Data, expected, GameVersion.engineVersion, "windows")));
    }

    [AvaloniaTheory]
    [InlineData("configs", "SceneTmpl.json", false)]
    [InlineData("configs", "textConfig.txt", false)]
    [InlineData("ab/windows", "windows", false)]
    [InlineData("ab/windows", "a picture", true)]
    public async Task Where_the_programs_own_files_are_damaged_the_player_hears_what_to_do(string folder, string name, bool canPlay)
    {
        device.Use(null);
        // The bundle's file name comes from the loader, which has to be initialised before it can
        // be asked below.
        AppInitialization.InitApplication();
        var file = Path.Combine(device.CopyShipped(folder), name == "a picture" ? ABManager.Instance.loader.GetABFileName("sea")! : name);
        var bytes = File.ReadAllBytes(file);
        File.Delete(file);
        // Tables are removed altogether, while bundles are cut to half their length.
        if (folder != "configs")
        {
            File.WriteAllBytes(file, bytes[..(bytes.Length / 2)]);
        }

        var window = await device.StartToBox();
        Assert.Equal(StringConfig.GetValue("Update_31"), window.Find<MessageBoxView>()!.content.Text);
        // A damaged picture is reported but the start screen still follows once the message is
        // taken. For the other files the test ends at the message.
        if (canPlay)
        {
            window.TakeMessage();
            await window.Until(() => window.Find<LoginScene>() is not null);
        }

        window.Close();
    }

    [AvaloniaFact]
    public async Task A_newer_program_has_no_use_for_the_downloads_of_an_older_one()
    {
        await StartWithFirstEdition();
        // The last folder of the downloads is the version. Renaming it, and moving the settings
        // key below, makes the first edition look like the leavings of version 6.4.5.
        Directory.Move(device.Downloads, Path.Combine(device.Downloads, "../6.4.5"));
        StoredSettings.Instance.SetString("LastConfigPackage_6.4.5", StoredSettings.Instance.GetString(Device.LastConfigKey));
        StoredSettings.Instance.DeleteKey(Device.LastConfigKey);
        // Sound downloads of another version are not used, even offline, and their folder is
        // deleted at this start.
        await StartWithoutService("0/0");
        Assert.False(Directory.Exists(Path.Combine(device.Downloads, "../6.4.5")));

        // StartWithoutService leaves the device pointing at an address where nobody answers, so it
        // has to be set back before updating.
        device.Use(service.Url);
        service.Publish("2");
        AssertTold(await device.Start());
        await StartWithoutService("2/2");
    }

    [AvaloniaFact]
    public async Task A_game_that_names_no_service_plays_what_it_ships_with()
    {
        await StartWithFirstEdition();
        device.Use(null);
        AssertTold(await device.Start());
        // Edition 1 is still on the device, but without a named service only the shipped data
        // counts.
        Assert.Equal("0/0", InForce);
    }

    [AvaloniaFact]
    public async Task The_tables_say_which_difficulty_is_open_at_first()
    {
        service.Publish("1", ("GAMECFG.json", """{"defaultUnlockDifficulty":3}"""));
        await device.Start();
        Assert.Equal(3, DifficultyManager.Instance.unlockDifficulty);
    }

    [AvaloniaFact]
    public void One_copy_of_the_program_has_the_data_folder_at_a_time()
    {
        var file = Path.Combine(Folders.Data, "lock");
        // The second call comes from the same process and must fail too, so the lock does not
        // depend on who asks.
        Assert.Equal((true, false), (DataLock.TryTake(), DataLock.TryTake()));
        DataLock.Release();
        // A lock file left read-only must neither block the first taker nor let in a second.
        File.SetAttributes(file, FileAttributes.ReadOnly);
        Assert.Equal((true, false), (DataLock.TryTake(), DataLock.TryTake()));
        DataLock.Release();

        // A lock that can't be written is not another copy's.
        File.Delete(file);
        // Deletes only an empty folder, so this also shows that taking the lock left no other file
        // there.
        Directory.Delete(Folders.Data);
        Assert.True(DataLock.TryTake());
    }

    public void Dispose()
    {
        service.Dispose();
        device.Dispose();
        // DifficultyManager is static, and a test here opens difficulty 3; opening it anew on the
        // stored settings keeps that from reaching later tests.
        DifficultyManager.Open(StoredSettings.Instance);
    }

    /// <summary>One line for each key, in that order.</summary>
    internal static void AssertTold(string said, params string[] keys) => Assert.Collection(
        said.Split('\n', StringSplitOptions.RemoveEmptyEntries),
        [.. keys.Select(key => (Action<string>)(line => Assert.StartsWith(StringConfig.GetValue(key)!.Split('{')[0], line)))]);

    /// <summary>
    /// Called before every start, not once, so each case must bear being applied twice. The faults
    /// in the tables' content are published by the test itself; names not listed here, such as
    /// "nothing", change nothing.
    /// </summary>
    private void Bring(string fault)
    {
        var digest = UpdateService.Config + ".md5";
        switch (fault)
        {
            case "a broken index":
                service.Offer(UpdateService.Config, [9, 0, 1, 0, 65, 255, 255, 255, 127]);
                break;
            case "a package without tables":
                service.Offer(UpdateService.Config, Package.Of([("readme.txt", [1])]));
                break;
            case "a manifest that lists nothing":
                service.PublishBundles("2", only: []);
                break;
            // Each byte arrives within the allowed silence or not; either way the small answers
            // that begin an update must not hold up the start.
            case "a service that sends byte by byte":
                (service.Server.Drips, WebLimits.LongestSilence) = (path => path.EndsWith(".md5") || path.EndsWith("ver"), 0.3);
                break;
            case "a digest that names the player's file":
                // Packages are stored under their digest among the player's files, so a digest
                // taken at its word would point at merits.txt.
                service.Files[digest] = "merits.txt"u8.ToArray();
                break;
            case "a download that breaks off":
                service.Server.CutsOff = path => path.EndsWith(".bin") || path.EndsWith(service.BundleFile);
                break;
            case "a silent service":
                (service.Server.IsSilent, WebLimits.LongestSilence) = (true, 0.05);
                break;
            case "a hotel's login page":
                service.Page = "<html><b>请先登录</b></html>"u8.ToArray();
                break;
            case "an older program":
                service.Files["/"] = "6.4.5"u8.ToArray();
                break;
            case "the same program":
                service.Files["/"] = Encoding.UTF8.GetBytes(Game.Client.GameVersion.engineVersion);
                break;
            case "a full disk":
                Assert.SkipUnless(File.Exists("/dev/full"), "This system has no device that is always full.");
                // Writing through this link fails as on a full disk, because the package is first
                // written to its digest plus ".tmp". The link cannot be created where one exists,
                // so the second round works only if the first start removed it.
                File.CreateSymbolicLink(Path.Combine(Folders.Data, Encoding.UTF8.GetString(service.Files[digest]).Trim() + ".tmp"), "/dev/full");
                break;
        }
    }

    /// <summary>
    /// Gives the device a complete edition 1. Its own assertions make a bad beginning fail here and
    /// not look like an effect of the fault under test.
    /// </summary>
    private async Task StartWithFirstEdition()
    {
        service.Publish("1");
        AssertTold(await device.Start());
        Assert.Equal("1/1", InForce);
    }

    private async Task StartWithoutService(string expected)
    {
        device.Use(Nowhere);
        // Even with good data kept on the device, the player hears that the service, the tables
        // and the bundles could not be reached.
        AssertTold(await device.Start(), "Update_2", "Update_6", "Update_26");
        Assert.Equal(expected, InForce);
    }
}
