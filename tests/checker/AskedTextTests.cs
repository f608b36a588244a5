using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Cangming.Checker.Texts;

namespace Cangming.Checker.Tests;

public partial class AskedTextTests
{
    [Fact]
    public void Every_text_that_the_game_asks_for_is_listed()
    {
        var source = Path.Combine(Folder(), "../../src");
        var listed = TextRules.Asked.ToHashSet();
        var asked = from file in Directory.EnumerateFiles(source, "*.cs", SearchOption.AllDirectories)
                    from key in Key.Matches(File.ReadAllText(file)).Select(it => it.Groups["key"].Value)
                    where !listed.Contains(key)
                    select $"{Path.GetFileName(file)} asks for {key}, which {nameof(TextRules)} doesn't list.";
        Assert.Empty(asked);
    }

    // Keys with a number go through many hands; others are known by where they are looked up.
    [GeneratedRegex("""
        "(?<key>[A-Z]\w*_\d+)"|GetValue\("(?<key>\w+)"\)|GetFormatValue\("(?<key>\w+)"
        """)]
    private static partial Regex Key { get; }

    private static string Folder([CallerFilePath] string here = "") => Path.GetDirectoryName(here)!;
}
