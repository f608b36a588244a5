/*
 * Holds ready-made skins for men and women, together with the marks some of them bear. Man and
 * Woman supply the common build for a tone, and each entry then overrides what differs. Marks are
 * stored as methods and called at the end of Skin.Draw, on top of the finished face. They use
 * fixed canvas positions, so they do not follow Jaw, Cheek or Chin.
 */
namespace Cangming.Painter.People;

public static class Skins
{
    private static readonly SKColor Line = SKColor.Parse("#8A4A34");

    /// <summary>
    /// Values here win over those in Man: the first entry has Blush 0.16, while the fifth keeps
    /// 0.08 and Neck 30. Drop needs a colour besides the canvas, hence the lambda.
    /// </summary>
    public static readonly Skin[] Men =
    [
        Man("#E4B88E") with { Jaw = 7, Chin = 2, Cheek = 2, Neck = 34, Blush = 0.16f },
        Man("#E9C4A1") with { Jaw = 1, Chin = 8, Cheek = -1.5f, Neck = 30, Blush = 0.1f },
        Man("#E9BE98") with { Jaw = 9, Chin = -1, Cheek = 5, Neck = 35, Blush = 0.22f },
        Man("#DFB085") with { Jaw = 3, Chin = 6, Cheek = -1, Neck = 30, Blush = 0.2f, Marks = Age },
        Man("#E8C19C") with { Jaw = 6, Chin = 6 },
        Man("#DDA97D") with { Jaw = 8, Chin = 5, Neck = 33, Marks = Scar },
        Man("#EAC7A6") with { Jaw = 3, Chin = 7, Neck = 31 },
        Man("#EBC9AA") with { Jaw = 5, Chin = 7, Neck = 32, Marks = canvas => Drop(canvas, "#3F74A8") },
        Man("#E5BA91") with { Jaw = 4, Chin = 7, Neck = 31, Marks = Flame },
    ];

    /// <summary>
    /// Negative values are meant to be used: Jaw -2 draws the jaw in and Chin -3 shortens the face.
    /// </summary>
    public static readonly Skin[] Women =
    [
        Woman("#F8DCC2") with { Cheek = 3, Jaw = 1, Marks = Freckles },
        Woman("#F6DDC8") with { Chin = 2, Jaw = -2, Marks = canvas => Mole(canvas, new(166, 236)) },
        Woman("#F8D8C0") with { Cheek = 4.5f, Jaw = 3, Chin = -3, Blush = 0.48f },
        Woman("#F6DEC8") with { Chin = 3, Jaw = 2, Blush = 0.25f, Marks = Years },
        Woman("#FAE5D4"),
        Woman("#F9E0CC") with { Jaw = -2, Chin = -1, Marks = canvas => Mole(canvas, new(181, 199)) },
        Woman("#F5D5B8") with { Jaw = 2, Chin = 1, Blush = 0.4f },
        Woman("#FCEADB") with { Jaw = -1, Chin = 2, Marks = Blossom },
        Woman("#FBE9DE") with { Jaw = -2, Chin = 3, Blush = 0.28f, Marks = Lotus },
    ];

    /// <summary>
    /// Bones 0.7 gives the hollows an opacity of 0.49, and Square 0.55 moves the right corner of
    /// the jaw out by almost 5 pixels.
    /// </summary>
    private static Skin Man(string tone) => new(tone) { Neck = 30, Blush = 0.08f, Bones = 0.7f, Square = 0.55f };

    /// <summary>
    /// Bones and Square stay 0, so Skin skips the hollows and the jaw keeps its round corners.
    /// </summary>
    private static Skin Woman(string tone) => new(tone) { Neck = 22, Blush = 0.46f };

    /// <summary>
    /// Drawn in two passes because a pass has one colour: forehead and eyes first, then the
    /// slightly fainter folds beside nose, mouth and cheek.
    /// </summary>
    private static void Age(SKCanvas canvas)
    {
        using var ink = new Ink();
        ink.Flow(1.2f, new(118, 142), new(140, 139), new(166, 141), new(186, 145)).Flow(1.1f, new(124, 151), new(142, 149), new(172, 151))
            .Flow(1.3f, new(190, 196), new(184, 200), new(172, 202)).Flow(1.1f, new(113, 201), new(118, 203), new(126, 203))
            .Draw(canvas, Line.Fade(0.6f));
        ink.Flow(1.5f, new(156, 218), new(165, 228), new(167, 240)).Flow(1.3f, new(129, 220), new(123, 230), new(124, 240))
            .Flow(1.2f, new(188, 214), new(190, 228), new(182, 240)).Draw(canvas, Line.Fade(0.55f));
    }

    private static void Years(SKCanvas canvas)
    {
        using var ink = new Ink();
        ink.Flow(1.2f, new(157, 220), new(164, 228), new(166, 237)).Flow(1.1f, new(128, 221), new(123, 229), new(123, 236))
            .Flow(1.1f, new(187, 196), new(181, 199), new(172, 200)).Flow(0.9f, new(192, 184), new(198, 182)).Flow(0.9f, new(192, 188), new(198, 189))
            .Draw(canvas, Line.Fade(0.5f));
    }

    private static void Scar(SKCanvas canvas)
    {
        using var ink = new Ink();
        // The broad pale band has to come first. The thin dark line lies one pixel left and below
        // its middle, so the band still shows on both sides.
        ink.Flow(3.4f, new(172, 204), new(180, 214), new(194, 224)).Draw(canvas, SKColor.Parse("#F3C8AC"));
        ink.Flow(1.2f, new(171, 205), new(179, 215), new(193, 225)).Stroke(new(176, 214), new(181, 209), 0, 1).Stroke(new(184, 220), new(188, 215), 0, 1)
            .Draw(canvas, SKColor.Parse("#A8543C").Fade(0.8f));
    }

    private static void Freckles(SKCanvas canvas)
    {
        var random = new Random(4);
        using var ink = new Ink();
        for (var i = 0; i < 26; i++)
        {
            // Every third freckle goes to the far cheek, 9 of the 26, and with a smaller spread,
            // since that cheek is seen narrower.
            ink.Dot(new((i % 3 == 0 ? 112 : 176) + random.Around(i % 3 == 0 ? 9 : 20), 207 + random.Around(8)), 0.9f, 0.8f);
        }

        ink.Draw(canvas, SKColor.Parse("#A8643C").Fade(0.55f));
    }

    private static void Mole(SKCanvas canvas, SKPoint place)
    {
        using var ink = new Ink();
        ink.Dot(place, 1.5f, 1.4f).Draw(canvas, SKColor.Parse("#4A2820"));
    }

    private static void Drop(SKCanvas canvas, string colour) => Paint(canvas, "M0,-10 C3,-3 5,0 5,4 C5,9 -5,9 -5,4 C-5,0 -3,-3 0,-10Z", colour);

    private static void Flame(SKCanvas canvas) =>
        Paint(canvas, "M0,-13 C1,-6 7,-3 6,4 C5,9 -5,9 -6,4 C-6,1 -4,0 -3,-4 C-1,-3 0,-8 0,-13Z", "#B23A26");

    private static void Blossom(SKCanvas canvas) =>
        Paint(canvas, "M0,-1 C-4,-8 -1,-12 0,-13 C1,-12 4,-8 0,-1Z M-1,0 C-8,0 -9,-5 -9,-7 C-6,-7 -2,-5 -1,0Z M1,0 C8,0 9,-5 9,-7 C6,-7 2,-5 1,0Z M0,3 C-2,4 -2,7 0,9 C2,7 2,4 0,3Z", "#C23A30");

    private static void Lotus(SKCanvas canvas)
    {
        Paint(canvas, "M0,4 C-5,-1 -4,-8 0,-13 C4,-8 5,-1 0,4Z M-2,4 C-8,3 -10,-3 -10,-7 C-6,-6 -3,-2 -2,4Z M2,4 C8,3 10,-3 10,-7 C6,-6 3,-2 2,4Z", "#C9962F");
        using var pearl = new Ink();
        // Paint has restored the canvas by now, so this dot is in canvas coordinates. At y = 153
        // it sits below the petals, which end at 146 + 4 * 0.85 = 149.4.
        pearl.Dot(new(142, 153), 1.6f, 1.6f).Draw(canvas, SKColor.Parse("#C9962F"));
    }

    /// <summary>
    /// Paints an SVG shape on the forehead. The path is written around its own origin, which lands
    /// at (142, 146).
    /// </summary>
    private static void Paint(SKCanvas canvas, string shape, string colour)
    {
        using var path = Shapes.Svg(shape);
        using var paint = SKColor.Parse(colour).Fade(0.9f).Fill();
        canvas.Save();
        // Translate must come before Scale, so that the shape is scaled about its own origin: a
        // tip at -13 lands at 146 - 11.05 = 134.95. The other way round, the position itself would
        // shrink and 142 become 113.6.
        canvas.Translate(142, 146);
        canvas.Scale(0.8f, 0.85f);
        canvas.DrawPath(path, paint);
        canvas.Restore();
    }
}
