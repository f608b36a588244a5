/*
 * Splits a tagged text in one pass, within the constructor, into plain characters, styled runs and
 * indents, which RichTextLayout then reads. Starts and lengths count characters of Text, not of
 * the source with its tags. Each color, size or link tag ends the current run and then changes its
 * own stack; a run takes the top of all three. Indents keep no stack.
 */
using System.Globalization;
using System.Text;
using Avalonia.Media;

namespace Cangming.Engine.Platform;

/// <summary>
/// Reads texts with the tags color, size, indent and link. Tags left open end with the text; anything else between
/// angle brackets is text.
/// </summary>
internal sealed class RichTextParser
{
    /// <summary>The named colours stand on water, so they are lighter than their names.</summary>
    private static readonly Dictionary<string, Color> namedColours = new()
    {
        ["white"] = Colors.White,
        ["yellow"] = Avalonia.Media.Color.Parse("#F8E08E"),
        ["green"] = Avalonia.Media.Color.Parse("#B5F0A0"),
        ["red"] = Avalonia.Media.Color.Parse("#FF9C7A"),
        ["grey"] = Avalonia.Media.Color.Parse("#C8C8C0"),
    };

    private readonly StringBuilder plain = new();
    private readonly Stack<Color?> colours = [];
    private readonly Stack<double?> sizes = [];
    private readonly Stack<string?> links = [];
    private int runStart;

    public RichTextParser(string text, double fontSize)
    {
        var position = 0;
        while (position < text.Length)
        {
            // For an unknown name ReadTag returns false before it changes anything, and only the
            // opening bracket is taken as text. Reading goes on right behind it, so a stray
            // bracket does not swallow a real tag that follows.
            if (text[position] == '<' && text.IndexOf('>', position) is var end and > 0 && ReadTag(text.AsSpan(position + 1, end - position - 1), fontSize))
            {
                position = end + 1;
            }
            else
            {
                position += ReadCharacter(text, position);
            }
        }

        EndRun();
    }

    /// <summary>What is left without the tags.</summary>
    public string Text => plain.ToString();

    public List<RichTextRun> Runs { get; } = [];

    /// <summary>From which character on the text is set in by so many units.</summary>
    public List<(int Start, double Units)> Indents { get; } = [(0, 0)];

    private int ReadCharacter(string text, int position)
    {
        foreach (var (escape, character) in RichText.Escapes)
        {
            if (string.CompareOrdinal(text, position, escape, 0, escape.Length) == 0)
            {
                // This goes straight to the plain text and is not read again, so "&amp;lt;" comes
                // out as "&lt;" and a decoded bracket opens no tag.
                plain.Append(character);
                return escape.Length;
            }
        }

        plain.Append(text[position]);
        return 1;
    }

    private bool ReadTag(ReadOnlySpan<char> tag, double fontSize)
    {
        var isClosing = tag.StartsWith("/");
        tag = tag.Trim('/').Trim();
        var equals = tag.IndexOf('=');
        var name = equals < 0 ? tag : tag[..equals];
        var value = equals < 0 ? "" : tag[(equals + 1)..].Trim().Trim('"').ToString();
        switch (name)
        {
            case "color":
                return Change(colours, isClosing, ToColour(value));
            case "size":
                return Change(sizes, isClosing, ToSize(value, fontSize));
            case "link":
                return Change(links, isClosing, value);
            case "indent":
                // A closing tag returns to 0, not to an outer indent. The run goes on, as
                // RichTextLayout itself cuts runs where an indent starts.
                Indents.Add((plain.Length, isClosing ? 0 : ToSize(value, fontSize) ?? 0));
                return true;
            default:
                return false;
        }
    }

    private bool Change<T>(Stack<T> open, bool isClosing, T value)
    {
        // Must come before the stack changes, since the characters so far belong to the old style.
        // A plain "a" followed by a red "b" gives one run, from 1 with length 1.
        EndRun();
        if (!isClosing)
        {
            // An unreadable colour or size is pushed as null, so that its closing tag does not
            // take away the outer one.
            open.Push(value);
        }
        else
        {
            open.TryPop(out _);
        }

        return true;
    }

    private void EndRun()
    {
        if (plain.Length > runStart && (colours.Count > 0 || sizes.Count > 0 || links.Count > 0))
        {
            colours.TryPeek(out var colour);
            sizes.TryPeek(out var size);
            links.TryPeek(out var link);
            Runs.Add(new RichTextRun(runStart, plain.Length - runStart, colour, size, link));
        }

        runStart = plain.Length;
    }

    /// <summary>
    /// The named colours come first, because Color.TryParse knows names such as "red" too.
    /// </summary>
    private static Color? ToColour(string value) =>
        namedColours.TryGetValue(value, out var named) ? named : Color.TryParse(value, out var colour) ? colour : null;

    private static double? ToSize(string value, double fontSize)
    {
        var isPercent = value.EndsWith('%');
        // The limits apply to the number as written, before the percentage is worked out: at font
        // size 20, "150%" gives 30, while "0" and "1000" give null.
        return double.TryParse(value.TrimEnd('%'), NumberStyles.Float, CultureInfo.InvariantCulture, out var size) && size is > 0 and < 1000
            ? isPercent ? size / 100 * fontSize : size
            : null;
    }
}
