/*
 * Draws facial hair as many fine strokes at fixed canvas positions, so the face beneath has to
 * keep to the same coordinates. Each style gathers strokes in an Ink and lays them down in a faded
 * hair colour. Goatee and Full start with Moustache, while Goatee and Long hang their chin hair
 * through Fall. The random seeds are constants, so a style scatters its hairs the same way on each
 * call.
 */
namespace Cangming.Painter.People;

/// <summary>Beards of single fine hairs, so that the skin shows through.</summary>
public static class Beards
{
    public static void Moustache(SKCanvas canvas)
    {
        using var ink = new Ink();
        var random = new Random(3);
        // The sign of side mirrors the hairs and its size narrows the far half: the last roots lie
        // at 144 - 12 = 132 and 144 + 15 = 159.
        foreach (var side in new[] { -0.8f, 1 })
        {
            for (var i = 0; i < 26; i++)
            {
                var t = i / 25f;
                var root = new SKPoint(144 + side * (2 + 13 * t), 229.5f + 2.4f * t + random.Around(2.2f));
                ink.Stroke(root, new(root.X + side * (8 + 9 * t), root.Y + 3 + 8 * t), side * -0.12f, 2.2f, Pressure.Falling);
            }
        }

        ink.Draw(canvas, HairColours.Top.Fade(0.8f));
    }

    public static void Goatee(SKCanvas canvas)
    {
        Moustache(canvas);
        Fall(canvas, new(146, 256), 13, 36, 60, 5);
    }

    /// <summary>Three long strands that reach the collar.</summary>
    public static void Long(SKCanvas canvas)
    {
        Fall(canvas, new(146, 257), 12, 62, 56, 7);
        using var ink = new Ink();
        foreach (var side in new[] { -0.8f, 1 })
        {
            for (var i = 0; i < 14; i++)
            {
                var t = i / 13f;
                SKPoint root = new(144 + side * (3 + 11 * t), 230 + 2 * t);
                // The hairs of a strand start spread out but end at one x, 128.2 or 166, and at
                // heights from 290 up to 276, which gives a pointed tip.
                ink.Flow(1.5f, root, new(root.X + side * (7 + 4 * t), root.Y + 8), new(145 + side * (22 + 2 * t), 254), new(145 + side * 21, 290 - 14 * t));
            }
        }

        ink.Draw(canvas, HairColours.Top.Fade(0.75f));
    }

    /// <summary>From ear to ear.</summary>
    public static void Full(SKCanvas canvas)
    {
        Moustache(canvas);
        var random = new Random(9);
        using var ink = new Ink();
        for (var i = 0; i < 620; i++)
        {
            var t = random.NextSingle();
            var root = Spline.At([new(102, 212), new(114, 244), new(146, 260), new(190, 246), new(210, 204)], t) + new SKPoint(random.Around(6), random.Around(7));
            // The sine makes hairs longest at the chin: it adds 10 at t = 0.5 and nothing at the
            // ears.
            ink.Stroke(root, new(root.X + (0.5f - t) * 6, root.Y + random.Next(8f, 12f) + 10 * MathF.Sin(t * MathF.PI)), random.Around(0.1f), 1.6f, Pressure.Falling);
        }

        ink.Draw(canvas, HairColours.Top.Fade(0.88f));
    }

    public static void Stubble(SKCanvas canvas)
    {
        var random = new Random(5);
        using var ink = new Ink();
        for (var i = 0; i < 1300; i++)
        {
            // Along the jaw from ear to chin to ear, and over the lip.
            var t = random.NextSingle();
            var jaw = Spline.At([new(109, 214), new(120, 240), new(147, 259), new(182, 240), new(204, 214)], t);
            // Every fifth hair goes over the lip. The rest move from the jaw line towards x = 146
            // by less than 30 percent, and the power of 1.5 favours small shifts, so the growth is
            // densest at the jaw.
            var place = i % 5 == 0 ? new SKPoint(143 + random.Around(18), 230 + random.Around(2)) : new SKPoint(jaw.X + (146 - jaw.X) * MathF.Pow(random.NextSingle(), 1.5f) * 0.3f, jaw.Y - random.Next(-1, 11));
            ink.Stroke(place, new(place.X + random.Around(1), place.Y + random.Next(1, 2.4f)), 0, 0.9f, Pressure.Falling);
        }

        ink.Draw(canvas, HairColours.Top.Fade(0.42f));
    }

    /// <summary>
    /// Hangs a tuft from the chin. It needs at least two hairs, because side is spread from -1 to 1
    /// by dividing by hairs - 1.
    /// </summary>
    private static void Fall(SKCanvas canvas, SKPoint chin, float width, float length, int hairs, int seed)
    {
        var random = new Random(seed);
        using var ink = new Ink();
        for (var i = 0; i < hairs; i++)
        {
            var side = i / (hairs - 1f) * 2 - 1;
            var root = new SKPoint(chin.X + side * width, chin.Y - side * side * 3 + random.Around(2));
            // Hairs at the edge get 55 percent of the length of those in the middle, which rounds
            // the tuft off below.
            var reach = length * (1 - 0.45f * side * side) * random.Next(0.8f, 1.05f);
            ink.Flow(1.5f, root, new(root.X + side * 1.5f, root.Y + reach * 0.4f), new(chin.X + side * width * 0.45f + 2, root.Y + reach));
        }

        ink.Draw(canvas, HairColours.Top.Fade(0.8f));
    }
}
