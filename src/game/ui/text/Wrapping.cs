namespace Cangming.Game.UI;

/// <summary>Where the lines of a text may end.</summary>
public static class Wrapping
{
    private const char Joiner = '\u2060';

    /// <summary>For a thing and its number: the line ends before or after them.</summary>
    public static string Unbroken(string text) => string.Join(Joiner, text.AsEnumerable());
}
