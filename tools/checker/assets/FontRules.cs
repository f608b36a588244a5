using System.Text;

namespace Cangming.Checker.Assets;

/// <summary>The font has every character that the game can show.</summary>
static class FontRules
{
    private const string NeverShown = "texts/textFilter.txt";

    public static void Check(Content content, PackedContent packed)
    {
        foreach (var (file, bytes) in content.Files.Where(file => file.Key != NeverShown && !file.Key.StartsWith("audio/", StringComparison.Ordinal)))
        {
            var line = 1;
            foreach (var text in Encoding.UTF8.GetString(bytes).Split('\n'))
            {
                var missing = text.EnumerateRunes().Where(rune => !Rune.IsControl(rune) && !packed.HasGlyph(rune)).Distinct().ToList();
                if (missing.Count > 0)
                {
                    content.Report(file, line, $"the game's font lacks {string.Join(' ', missing)}");
                }

                line++;
            }
        }
    }
}
