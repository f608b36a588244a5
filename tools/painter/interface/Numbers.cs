/*
 * Makes the pictures of digits and short words in several colour sets. Works hands text and
 * colours to Write, directly or through Digits and Hints, and Write measures the glyphs at once
 * because a picture must know its width beforehand. The painting itself waits in an action until
 * the picture is written.
 */
namespace Cangming.Painter.Interface;

/// <summary>Numbers that fly up over the fighters, written with a broad brush.</summary>
public sealed class Numbers : ISubject
{
    private const int Height = 96;
    /// <summary>
    /// Width of the dark outline. Half of it, 7, falls outside the glyph on either side, so a
    /// picture is wider than its glyphs by just this much.
    /// </summary>
    private const float Edge = 14;

    /// <summary>
    /// Shared by all the pictures and loaded when Works is first read, since measuring already
    /// needs it.
    /// </summary>
    private static readonly Lazy<SKTypeface> Brush = new(() => SKTypeface.FromFile(Path.Combine(Folders.Content, "fonts", "LXGWWenKai-Regular.ttf")));

    public IEnumerable<string> Sources => ["fonts"];

    public IEnumerable<Work> Works =>
    [
        .. Digits("damage", SKColor.Parse("#FFF8E4"), SKColor.Parse("#F0C49A"), SKColor.Parse("#6A2418")),
        .. Digits("crit", SKColor.Parse("#FFE27A"), SKColor.Parse("#F0662F"), SKColor.Parse("#5A1410")),
        .. Digits("heal", SKColor.Parse("#E8FFD0"), SKColor.Parse("#6FD08A"), SKColor.Parse("#12483C")),
        .. Digits("own", SKColor.Parse("#FFE4DC"), SKColor.Parse("#F07A66"), SKColor.Parse("#561418")),
        .. Digits("owncrit", SKColor.Parse("#FFC8E0"), SKColor.Parse("#D83868"), SKColor.Parse("#420C28")),
        .. Digits("exp", SKColor.Parse("#E4F4FF"), SKColor.Parse("#74B4F0"), SKColor.Parse("#182C5C")),
        Write("exp", "修为+", 66, SKColor.Parse("#E4F4FF"), SKColor.Parse("#74B4F0"), SKColor.Parse("#182C5C")),
        .. Hints("", SKColor.Parse("#F0F6F8"), SKColor.Parse("#A9C4D0"), SKColor.Parse("#24404E")),
        .. Hints("own-", SKColor.Parse("#FFF8DC"), SKColor.Parse("#E3C067"), SKColor.Parse("#4A3812")),
    ];

    /// <summary>
    /// The side goes before the name, so "own-" and "parry" give numbers/own-parry.png.
    /// </summary>
    private static IEnumerable<Picture> Hints(string side, SKColor upper, SKColor lower, SKColor edge) =>
        from hint in new[] { ("miss", "闪避"), ("parry", "招架"), ("magicmiss", "避法"), ("poisonmiss", "避毒"), ("absorb", "吸收"), ("immunity", "免疫") }
        select Write(side + hint.Item1, hint.Item2, 72, upper, lower, edge);

    private static IEnumerable<Picture> Digits(string set, SKColor upper, SKColor lower, SKColor edge) =>
        Enumerable.Range(0, 10).Select(digit => Write($"{set}-{digit}", digit.ToString(), 93, upper, lower, edge));

    private static Picture Write(string name, string text, float size, SKColor upper, SKColor lower, SKColor edge)
    {
        using var font = new SKFont(Brush.Value, size);
        using var glyphs = font.GetTextPath(text);
        var box = glyphs.TightBounds;
        return new($"numbers/{name}.png", (int)MathF.Ceiling(box.Width + Edge), Height, canvas =>
        {
            // A font of its own, as the one used for measuring is disposed before this action
            // runs.
            using var written = new SKFont(Brush.Value, size);
            // Digits share a line, so that a number does not dance.
            var foot = text.Length == 1 ? Height - Edge - 3 : (Height - box.Height) / 2 - box.Top;
            // Taking off box.Left puts the ink 7 from the left edge. A digit stands on 96 - 14 - 3
            // = 79; a word is centred by its box: height 60 and top -50 give 18 + 50 = 68.
            using var shape = written.GetTextPath(text, new SKPoint(Edge / 2 - box.Left, foot));
            using var outside = edge.Line(Edge);
            canvas.DrawPath(shape, outside);
            using var shader = new SKRect(0, Height * 0.2f, 0, Height * 0.85f).Downwards(upper, lower);
            // Thickens the glyph by 2.2 on each side in the colours of the fill, which leaves 4.8
            // of the outline to be seen.
            using var stroke = new SKPaint { Shader = shader, IsAntialias = true, IsStroke = true, StrokeWidth = 4.4f, StrokeJoin = SKStrokeJoin.Round };
            using var fill = new SKPaint { Shader = shader, IsAntialias = true };
            canvas.DrawPath(shape, stroke);
            canvas.DrawPath(shape, fill);
        });
    }
}
