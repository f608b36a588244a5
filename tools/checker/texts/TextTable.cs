using System.Text;

namespace Cangming.Checker.Texts;

/// <summary>The texts that the game shows: those of the package, and those built in for the start screen.</summary>
public sealed class TextTable
{
    public const string Package = "texts/textConfig.txt";
    public const string BuiltIn = "texts/resource/textConfig.txt";

    private readonly Dictionary<string, TextLine> byKey = [];

    public TextTable(IReadOnlyDictionary<string, byte[]> files)
    {
        Lines = [.. Read(files, BuiltIn), .. Read(files, Package)];
        IsRead = files.ContainsKey(Package);
        foreach (var line in Lines)
        {
            byKey[line.Key] = line;
        }
    }

    /// <summary>Every line of both files; one without a colon has the key "".</summary>
    public IReadOnlyList<TextLine> Lines { get; }

    public bool IsRead { get; }

    public TextLine? Find(string key) => byKey.GetValueOrDefault(key);

    /// <summary>Whether there is such a text; true as well while there is no file of texts.</summary>
    public bool Has(string key) => !IsRead || byKey.ContainsKey(key);

    private static IEnumerable<TextLine> Read(IReadOnlyDictionary<string, byte[]> files, string file)
    {
        if (!files.TryGetValue(file, out var content))
        {
            yield break;
        }

        var lines = Encoding.UTF8.GetString(content).Split(["\r\n", "\n", "\r"], StringSplitOptions.None);
        foreach (var (index, line) in lines.Index())
        {
            if (string.IsNullOrWhiteSpace(line))
            {
                continue;
            }

            var colon = line.IndexOf(':');
            yield return new TextLine(file, index + 1, line[..Math.Max(colon, 0)], line[(colon + 1)..]);
        }
    }
}
