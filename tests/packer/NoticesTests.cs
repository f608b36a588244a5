/*
 * Builds a small program and package folder on disk and checks the notices collected for it. The
 * constructor writes the list of libraries, the program's files, the packages and the extra texts,
 * and Collect joins them into one text. A library counts only if its file lies in the program, so
 * the second test can break the release just by adding one.
 */
namespace Cangming.Packer.Tests;

public sealed class NoticesTests : IDisposable
{
    private readonly SmallProject project = new();

    public NoticesTests()
    {
        // The project itself needs no notice, and the runtimepack entry is found in the package
        // folder as runtime/3.0.
        project.Write("program/game.deps.json", """
            {
              "runtimeTarget": { "name": "net/linux" },
              "targets": { "net/linux": {
                "game/1.0": { "runtime": { "game.dll": {} } },
                "Own.Text/1.0": { "runtime": { "lib/own.dll": {} } },
                "Known/2.0": { "runtime": { "lib/known.dll": {} } },
                "runtimepack.Runtime/3.0": { "native": { "runtime.so": {} } },
                "Absent/1.0": { "runtime": { "lib/absent.dll": {} } } } },
              "libraries": {
                "game/1.0": { "type": "project" }, "Own.Text/1.0": { "type": "package" }, "Known/2.0": { "type": "package" },
                "runtimepack.Runtime/3.0": { "type": "runtimepack" }, "Absent/1.0": { "type": "package" } }
            }
            """);
        // absent.dll is left out, so its entry in the list does no harm yet.
        foreach (var file in new[] { "game.dll", "own.dll", "known.dll", "runtime.so" })
        {
            project.Write("program/" + file, "");
        }

        AddPackage("own.text/1.0", "<license type='file'>LICENSE</license>", "LICENSE", "Own words.");
        AddPackage("known/2.0", "<license type='expression'>MIT</license><copyright>© Somebody</copyright>", "readme.md", "-");
        // The text differs from that of Own.Text only in its line ending and must count as equal.
        AddPackage("runtime/3.0", "", "THIRD-PARTY-NOTICES.TXT", "Own words.\r\n");
        // MIT.txt is found by the licence expression, while Own.Text.txt adds to the package of
        // that name.
        project.Write("texts/MIT.txt", "Take it.");
        project.Write("texts/Own.Text.txt", "And what it contains.");
    }

    [Fact]
    public void Every_library_in_the_program_has_its_notice_and_equal_ones_stand_there_once()
    {
        var notices = Collect();
        Assert.Contains("Own.Text/1.0\nRuntime/3.0\n", notices);
        // Two parts mean that the words occur exactly once.
        Assert.Equal(2, notices.Split("Own words.").Length);
        Assert.Contains("© Somebody\n\nTake it.", notices);
        Assert.Contains("And what it contains.", notices);
    }

    [Fact]
    public void Without_a_notice_there_is_no_release()
    {
        project.Write("program/absent.dll", "");
        // There is no text for Zlib, and a readme does not serve as a notice.
        AddPackage("absent/1.0", "<license type='expression'>Zlib</license>", "readme.md", "-");
        Assert.Contains("Absent/1.0", Assert.Throws<InvalidDataException>(Collect).Message);
    }

    public void Dispose() => project.Dispose();

    private string Collect() =>
        new Notices(Path.Combine(project.Places.Root, "packages"), Path.Combine(project.Places.Root, "texts")).Of(Path.Combine(project.Places.Root, "program"));

    /// <summary>
    /// The about part goes into the metadata as raw XML, so it has to be well formed.
    /// </summary>
    private void AddPackage(string package, string about, string file, string text)
    {
        project.Write($"packages/{package}/it.nuspec", $"<package xmlns='urn:x'><metadata><authors>A</authors>{about}</metadata></package>");
        project.Write($"packages/{package}/{file}", text);
    }
}
