namespace Cangming.Game.Client;

/// <summary>The words that no name may hold.</summary>
public static class ChatFilterConfig
{
    public static WordFilter chatWordFilter { get; } = new();

    /// <summary>Adds the words of a text, one a line.</summary>
    public static void LoadFromFile(string? content)
    {
        foreach (var word in (content ?? "").Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            chatWordFilter.AddWord(word);
        }
    }

    public static short[] FilterToUnicode(string content) => chatWordFilter.FilterToUnicode(content, '*');

    public static bool IsClean(string text) => chatWordFilter.Filter(text, '*') == text;
}
