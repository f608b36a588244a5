/*
 * Searches the game's source for the keys of texts and fails, naming key and file, for those that
 * TextRules.Asked doesn't list.
 */
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Cangming.Checker.Texts;

namespace Cangming.Checker.Tests;

public partial class AskedTextTests
{
    [Fact]
    public void TextRules_lists_every_text_that_the_game_asks_for()
    {
        // Leads from this test's own folder up to the root and into src, so the sources must be
        // there when the tests run.
        var source = Path.Combine(Folder(), "../../src");
        var listed = TextRules.Asked.ToHashSet();
        var missing = from file in Directory.EnumerateFiles(source, "*.cs", SearchOption.AllDirectories)
                      from key in Key.Matches(File.ReadAllText(file)).Select(it => it.Groups["key"].Value)
                      where !listed.Contains(key)
                      select $"{key}, for {Path.GetFileName(file)}";
        Assert.Empty(missing);
    }

    // Keys with a number go through many hands; others are known by where they are looked up.
    [GeneratedRegex("""
        "(?<key>[A-Z]\w*_\d+)"|GetValue\("(?<key>\w+)"\)|GetFormatValue\("(?<key>\w+)"
        """)]
    private static partial Regex Key { get; }

    /// <summary>
    /// The compiler fills in the path of this source file, as the caller leaves the argument out.
    /// </summary>
    private static string Folder([CallerFilePath] string here = "") => Path.GetDirectoryName(here)!;
}
