using System.Runtime.InteropServices;

namespace tovu.CoreModule;

/// <summary>
/// Masks banned words, character by character and exactly as they are written. Fill it first; then any thread may read it.
/// </summary>
public sealed partial class WordFilter
{
    private readonly Dictionary<char, TreeItem> items = [];

    public WordFilter()
    {
        // A player's name must not change the size of the text around it.
        AddWord("<size=");
    }

    public void AddWord(string? word)
    {
        if (string.IsNullOrEmpty(word))
        {
            return;
        }

        if (items.TryGetValue(word[0], out var root))
        {
            root.TryAddChild(word, 1);
        }
        else
        {
            items.Add(word[0], new TreeItem(word));
        }
    }

    /// <summary>Length of the shortest word that starts at the position, or 0.</summary>
    public int TestHit(string content, int pos)
    {
        if (!items.TryGetValue(content[pos], out var root))
        {
            return 0;
        }

        var end = root.isEnd ? root : root.HitChild(content, pos + 1);
        return end is null ? 0 : end.depth + 1;
    }

    /// <summary>The text with every character of every word found replaced.</summary>
    public string Filter(string content, char replaceChar) =>
        string.Create(content.Length, (this, content, replaceChar), static (result, state) =>
        {
            var (filter, content, replaceChar) = state;
            filter.Mask(content, replaceChar, result);
        });

    /// <summary>The same as character codes.</summary>
    public short[] FilterToUnicode(string content, char replaceChar)
    {
        var codes = new short[content.Length];
        Mask(content, replaceChar, MemoryMarshal.Cast<short, char>(codes.AsSpan()));
        return codes;
    }

    public override string ToString() =>
        string.Concat(items.Select(item => $"{item.Key}={item.Value.ToFormatString("\t")}\r\n"));

    private void Mask(string content, char replaceChar, Span<char> result)
    {
        content.CopyTo(result);
        for (var pos = 0; pos < content.Length;)
        {
            var length = TestHit(content, pos);
            result.Slice(pos, length).Fill(replaceChar);
            pos += Math.Max(length, 1);
        }
    }
}
