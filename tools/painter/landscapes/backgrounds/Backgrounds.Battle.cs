/*
 * Paints a fighting ground before clouds and mountains, in two stages. DrawBattle lays down the
 * sky and the far scenery under a shifted canvas, then takes the shift back and calls DrawPlateau,
 * which covers the lower part with ground, cracks, plants and stones. Both work from the same edge
 * height, but the stones and pines have fixed places and do not follow it.
 */
namespace Cangming.Painter.Landscapes;

public sealed partial class Backgrounds
{
    /// <summary>A plateau above the clouds at dusk. Its ground is quiet and even, so that fighters and their lights stand out.</summary>
    private static void DrawBattle(SKCanvas canvas)
    {
        const float Edge = 610;
        using var all = Shapes.Svg($"M0,0 H{Width} V{Edge + 500} H0Z");
        canvas.FillPlain(all, Colours("#2F5F7A", "#5F959A", "#B9C4A0", "#EBC98C", "#E8A878"));
        canvas.Roughen(all, Texture.Wash, 0.1f, 5);
        canvas.Save();
        // The scenery is written for an edge at 800; the shift of 610 - 800 = -190 puts the mists
        // at 815 to 625, just behind the rim.
        canvas.Translate(0, Edge - 800);
        DrawSun(canvas, new(1280, 560), 120, SKColor.Parse("#F3D9A0"));
        canvas.DrawRange(new(0, 330, Width, 860), 0.8f, 61, SKColor.Parse("#7FA8A0"));
        canvas.DrawMist(new(1280, 780), 2900, 100, 5, 0.9f);
        new Mountain(new(300, 900), 820, 560, 71) { Folds = 15, Steepness = 2.6f }.Draw(canvas);
        new Mountain(new(2290, 900), 820, 590, 83) { Folds = 15, Steepness = 2.6f }.Draw(canvas);
        foreach (var (x, width) in new[] { (300f, 1200f), (1280f, 1500f), (2290f, 1200f), (800f, 1300f), (1780f, 1300f) })
        {
            canvas.DrawMist(new(x, 815), width, 90, (int)x, 0.95f);
        }

        foreach (var (x, y, width) in new[] { (900f, 770f, 360f), (1700f, 780f, 400f), (1300f, 800f, 260f) })
        {
            canvas.DrawCloud(new(x, y), width, (int)x);
        }

        canvas.Restore();
        DrawPlateau(canvas, Edge);
        DrawSilk(canvas);
    }

    private static void DrawPlateau(SKCanvas canvas, float edge)
    {
        // 81 points, 32 apart, reach both sides of the picture exactly. The cubic term is 0 in the
        // middle, 7.5 a quarter of the way in and 60 at the sides, so the rim sinks outwards.
        var rim = Enumerable.Range(0, 81).Select(i => i * Width / 80f).Select(x => new SKPoint(
            x, edge + 30 * Noise.Layered(x / 340, 0.5f, 3, 7) + 60 * MathF.Pow(MathF.Abs(x / Width * 2 - 1), 3))).ToArray();
        using var ground = Shapes.Straight(true, [.. rim, new(Width, Height), new(0, Height)]);
        canvas.FillPlain(ground, Colours("#B4B084", "#A8A274", "#8C8E66", "#66765A"));
        canvas.Save();
        // Keeps the wide glows from spilling over the rim into the sky. The clip ends with
        // Restore, since the bushes and pines may rise above the rim.
        canvas.ClipPath(ground, SKClipOperation.Intersect, true);
        var random = new Random(8);
        foreach (var colour in new[] { SKColor.Parse("#648C6C"), SKColor.Parse("#B8AC7C") })
        {
            for (var i = 0; i < 26; i++)
            {
                var y = edge + MathF.Pow(random.NextSingle(), 1.4f) * 830;
                canvas.DrawGlow(new(random.NextSingle() * Width, y), random.Next(160, 420), 26 + (y - edge) * 0.09f, colour.Fade(0.5f));
            }
        }

        canvas.Restore();
        using var ink = new Ink();
        for (var i = 0; i < 90; i++)
        {
            // Cracks lie flat, and are longer near the viewer.
            var y = edge + 30 + MathF.Pow(random.NextSingle(), 1.3f) * 790;
            var length = (30 + (y - edge) * 0.3f) * random.Next(0.5f, 1.5f);
            var x = random.NextSingle() * Width;
            ink.Stroke(new(x, y), new(x + length, y + random.Around(length * 0.2f)), random.Around(0.14f), 2 + (y - edge) * 0.005f, Pressure.Falling);
        }

        ink.Draw(canvas, Palette.Earth.Fade(0.45f));
        using var line = Shapes.Straight(false, rim);
        canvas.DrawGold(line, 4);
        // The places come lazily, one random number before each bush and not all at once, so a
        // ToArray here would change the picture.
        foreach (var x in Enumerable.Range(0, 46).Select(_ => random.NextSingle() * Width))
        {
            var y = edge + 60 * MathF.Pow(MathF.Abs(x / Width * 2 - 1), 3) + random.Next(15, 50);
            // Beyond 560 from the middle each bush is drawn, nearer only about one in three, which
            // keeps the centre open.
            if (MathF.Abs(x - 1280) > 560 || random.Next(3) == 0)
            {
                canvas.DrawBush(new(x, y), random.Next(18, 34), random.Next());
            }
        }

        foreach (var (x, y, size) in new[] { (90f, 760f, 170f), (220f, 730f, 100f), (2480f, 770f, 180f), (2345f, 735f, 110f), (30f, 1490f, 220f), (2540f, 1500f, 230f) })
        {
            canvas.DrawStone(new(x, y), size, (int)x, Rock.Teal);
        }

        canvas.DrawPine(new(80, 720), 380, 5);
        canvas.DrawPine(new(2490, 730), 410, 9);
    }
}
