/*
 * Checks how data from outside is read at the start: packages and the sizes they claim, file
 * names, version texts, embedded resources and stored settings. The tests build small inputs by
 * hand, mostly broken or extreme ones, and expect a refusal or a defined fallback. Two of them
 * change state that other tests share, the host's assembly and the stored settings, and put it
 * back.
 */
using Avalonia.Headless.XUnit;
using Cangming.Engine.Bundles;
using Cangming.Engine.Platform;
using Cangming.Game.Client;
using Cangming.Packer;

namespace Cangming.Game.Tests.Startup;

/// <summary>Packages, and what else comes from outside at the start.</summary>
public class PackageTests
{
    [Fact]
    public void A_package_gives_back_its_files_and_of_two_with_one_name_the_later()
    {
        // The name "a" comes twice: it keeps its first place in the list, but its bytes are the
        // later [2, 3]. An empty file reads as "", a missing one as null, and a leading byte order
        // mark stays in the text.
        var package = new ConfigFileUnpack(Package.Of([("a", [1]), ("空", []), ("a", [2, 3]), ("b", "\uFEFF海"u8.ToArray())]));

        Assert.Equal(["a", "空", "b"], package.GetFileList());
        Assert.Equal([2, 3], package.TryGetFileBytes("a"));
        Assert.Equal(("", "\uFEFF海", null), (package.TryGetFileText("空"), package.TryGetFileText("b"), package.TryGetFileText("c")));
        Assert.Throws<InvalidDataException>(() => new ConfigFileUnpack(Package.Of([("", [1])])));
    }

    [Theory]
    [InlineData(4)]
    [InlineData(8)]
    public void Packed_data_cannot_ask_for_any_amount_of_memory(int highByte)
    {
        var packed = Package.Compress([1, 2, 3]);
        // A properties byte and a four-byte dictionary size come first, then four bytes of
        // unpacked size, low byte first. Index 4 and index 8 are the top bytes of these two sizes,
        // so 0x7F there claims about 2 GB for three real bytes.
        packed[highByte] = 0x7F;
        Assert.Throws<InvalidDataException>(() => LZMAHelper.Decompress(packed));
    }

    [Fact]
    public void A_package_cannot_ask_for_much_memory_by_many_files()
    {
        // Each entry claims 100 MiB with only a zero byte behind its header, so the claims alone
        // are added up: 200 MiB fits a limit of 200 and breaks one of 199.
        byte[] large = [.. Package.Compress([1])[..5], .. BitConverter.GetBytes(100 << 20), 0];
        var package = Package.OfCompressed([("a", large), ("b", large)]);
        Assert.Equal(2, new ConfigFileUnpack(package, 200 << 20).GetFileList().Count);
        Assert.Throws<InvalidDataException>(() => new ConfigFileUnpack(package, 199 << 20));
    }

    [Theory]
    [InlineData("")]
    [InlineData("/etc/profile")]
    [InlineData(@"\server\share")]
    [InlineData(@"a\..\..\b")]
    [InlineData("a//b")]
    [InlineData("C:b")]
    [InlineData("a\0b")]
    [InlineData("a/nul.txt")]
    [InlineData("COM1")]
    [InlineData("lib/GAME.dll")]
    [InlineData("lib/game.dll.")]
    [InlineData("lib/game.dll.OLD")]
    public void A_program_may_hold_no_file_named(string name)
    {
        // The good pair must pass first, or a refusal below would prove nothing; "console.dll"
        // also shows that only the whole name of a device such as COM1 is barred. Some bad names
        // are refused because they meet "lib/game.dll" itself: by case, by a trailing dot, or by
        // the ".old" suffix that replaced files get.
        Assert.Equal(2, EngineCodeNames.ToPaths("staged", ["lib/game.dll", "console.dll"]).Count);
        Assert.Throws<InvalidDataException>(() => EngineCodeNames.ToPaths("staged", ["lib/game.dll", name]));
    }

    /// <summary>
    /// {0} becomes the running version. A missing part counts as zero, so "{0}.0" is not newer
    /// while "{0}.1" is. Texts with one part, five parts, a space, a path or a number too large for
    /// an int are refused, however high they look.
    /// </summary>
    [Theory]
    [InlineData("99.0", true)]
    [InlineData("{0}.1", true)]
    [InlineData("{0}", false)]
    [InlineData("{0}.0", false)]
    [InlineData("1.99.99", false)]
    [InlineData("99", false)]
    [InlineData("99.1.1.1.1", false)]
    [InlineData("99. 1", false)]
    [InlineData("99.1/..", false)]
    [InlineData("99999999999.1", false)]
    public void Only_numbers_above_the_running_version_are_a_new_one(string text, bool expected) =>
        Assert.Equal(expected, GameVersion.IsNewer(string.Format(text, GameVersion.engineVersion)));

    [AvaloniaFact]
    public void Tables_and_scripts_are_found_among_a_programs_resources()
    {
        var (name, game) = (Host.Name, Host.Assembly);
        // Resources are looked up in the introduced assembly, so the test's own stands in for the
        // game's until the finally block; without that, later tests would search the wrong one.
        Host.Introduce(name, typeof(PackageTests).Assembly);
        try
        {
            var provider = new ConfigsFileProviderForResources();
            Assert.Contains("clientFps", provider.GetJsonFile("GAMECFG"));
            Assert.Equal([0xFF, 0, 0xFE], provider.TryGetHotFixScriptFileData("a.b.dll"));
            Assert.Null(Resources.Text("GAMECFG"));
        }
        finally
        {
            Host.Introduce(name, game);
        }
    }

    [AvaloniaTheory]
    [InlineData("", 50)]
    [InlineData("{ broken", 50)]
    [InlineData("""{"musicEffectVolume":5}""", 5)]
    [InlineData("""{"fov":35}""", 9)]
    public void The_players_choices_are_laid_over_what_is_there_or_else_the_shipped_ones(string stored, byte volume)
    {
        AppConfig.InitInstance();
        var before = StoredSettings.Instance.GetString(PlayerSetting.kSaveDataKey);
        StoredSettings.Instance.SetString(PlayerSetting.kSaveDataKey, stored);
        var setting = new PlayerSetting();
        setting.LoadConfig("""{"musicEffectVolume":9,"variablesList":[{"name":"a","value":1}]}""");
        Assert.Equal(1, setting.GetVariable("a", 0));

        // Loading starts afresh or lays stored values over the present ones: {"fov":35} leaves the
        // volume at 9, while empty or broken text gives 50. The variable "a" is gone in every
        // case.
        setting.Load();
        // Put back before the assertion, so that a failure does not leave the test's text in the
        // shared settings.
        StoredSettings.Instance.SetString(PlayerSetting.kSaveDataKey, before);
        Assert.Equal((volume, 0), (setting.musicEffectVolume, setting.GetVariable("a", 0)));
    }
}
