using System.Text;
using Avalonia.Headless.XUnit;
using Cangming.Config;
using Cangming.Engine.Platform;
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
        service.Files["/"] = Encoding.UTF8.GetBytes(Newer);
        device.Use(service.Url);
        File.WriteAllText(Folders.InProgram(program), "old");
    }

    [AvaloniaFact]
    public async Task A_newer_program_takes_the_place_of_the_old_one_which_goes_at_the_next_start()
    {
        const UnixFileMode runs = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute;
        if (!OperatingSystem.IsWindows())
        {
            File.SetUnixFileMode(Folders.InProgram(program), runs);
        }

        File.WriteAllText(Folders.InProgram(program + ".old"), "older");
        File.WriteAllText(Folders.InProgram("notes.old"), "the player's");
        Offer(program, @"a\b/c.dll");

        var said = await device.StartInVain();
        Assert.Equal(StringConfig.GetValue("Update_17"), said);
        Assert.Equal(["new", "new", "old"], new[] { program, "a/b/c.dll", program + ".old" }.Select(Read));
        Assert.True(OperatingSystem.IsWindows() || File.GetUnixFileMode(Folders.InProgram(program)) == runs);
        Assert.DoesNotContain(service.Server.Asked, path => path.Contains("config"));

        service.Files["/"] = "{}"u8.ToArray();
        await device.Start();
        Assert.Equal(["a", "ab", "appConfig.json", program, "configs", "notes.old"], Names());
    }

    [AvaloniaFact]
    public async Task Who_is_sent_the_old_program_as_a_new_one_still_gets_to_play()
    {
        Offer(program);
        for (var times = 0; times < 2; times++)
        {
            var said = await device.StartInVain();
            Assert.Equal(StringConfig.GetValue("Update_17"), said);
            StartUpTests.AssertTold(await device.Start(), "Update_27");
        }
    }

    [AvaloniaTheory]
    [InlineData("no package")]
    [InlineData("no digest")]
    [InlineData("a wrong digest")]
    [InlineData("a name that leaves the folder")]
    [InlineData("a link on the way")]
    [InlineData("a failure halfway")]
    public async Task The_old_program_goes_on_after(string fault)
    {
        File.WriteAllText(Folders.InProgram("z"), "in the way");
        Offer("added.dll", program, fault switch
        {
            "a name that leaves the folder" => "../planted",
            "a link on the way" => "configs/planted",
            "a failure halfway" => "z/last.dll",
            _ => "last.dll",
        });
        if (fault.StartsWith("no "))
        {
            service.Files.Remove(Offered + (fault == "no package" ? ".bin" : ".md5"), out _);
        }
        else if (fault == "a wrong digest")
        {
            service.Files[Offered + ".md5"] = Encoding.UTF8.GetBytes(Package.DigestOf([]));
        }

        StartUpTests.AssertTold(await device.Start(), "Update_27");
        Assert.Equal("old", Read(program));
        Assert.Equal(["ab", "appConfig.json", program, "configs", "updateCache" + Newer, "z"], Names());
        Assert.Empty(Directory.GetFileSystemEntries(Folders.InProgram("updateCache" + Newer)));
    }

    [AvaloniaTheory]
    [InlineData(false, null)]
    [InlineData(true, "http://updates.invalid/")]
    public async Task Only_a_packed_program_takes_code_and_only_over_a_private_line(bool isPacked, string? updates)
    {
        Offer(program);
        device.Use(service.Url, updates);
        if (!isPacked)
        {
            File.Delete(Folders.InProgram(program));
        }

        var said = await device.StartInVain();
        Assert.Equal(StringConfig.GetFormatValue("Update_15", Newer), said);
        Assert.Equal(["/"], service.Server.Asked);
    }

    public void Dispose()
    {
        service.Dispose();
        device.Dispose();
    }

    private static string Read(string name) => File.ReadAllText(Folders.InProgram(name));

    private static IEnumerable<string?> Names() => Directory.GetFileSystemEntries(Folders.Program).Select(Path.GetFileName).Order(StringComparer.Ordinal);

    private void Offer(params string[] names) => service.Offer(Offered, Package.Of(names.Select(name => (name, "new"u8.ToArray()))));
}
