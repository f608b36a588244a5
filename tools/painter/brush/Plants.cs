/*
 * Draws small plants by one scheme: a Random made from the seed decides what varies, and the parts
 * are scaled by the height and placed upwards from the foot. Strokes gather in an Ink until Draw
 * paints them in one colour, so what is drawn later covers what came before. The order of the
 * random calls is part of the look: an added or moved call changes plants that keep their seed.
 */
namespace Cangming.Painter.Brush;

/// <summary>What grows beside the great trees, on a point and as high as told.</summary>
public static class Plants
{
    /// <summary>A dark pointed tree.</summary>
    public static void DrawFir(this SKCanvas canvas, SKPoint foot, float height, int seed)
    {
        var random = new Random(seed);
        using var ink = new Ink();
        ink.Stroke(foot, new(foot.X, foot.Y - height * 0.4f), 0, height * 0.07f, Pressure.Even).Draw(canvas, SKColor.Parse("#4A3420"));
        // The seed decides only the green; firs of equal height share one outline.
        var green = random.Pick(SKColor.Parse("#1F5B46"), SKColor.Parse("#2A6A50"), SKColor.Parse("#1D5048"));
        for (var layer = 0; layer < 4; layer++)
        {
            // For a height of 100 the skirts start 12, 32, 52 and 72 above the foot, with half
            // widths of 25, 20, 15 and 10. Going upwards, each covers the tip of the one below.
            var (level, half) = (foot.Y - height * (0.12f + 0.2f * layer), height * (0.25f - 0.05f * layer));
            using var skirt = Shapes.Soft(true, new(foot.X - half, level), new(foot.X - half * 0.3f, level - height * 0.14f), new(foot.X, level - height * 0.42f),
                new(foot.X + half * 0.3f, level - height * 0.14f), new(foot.X + half, level), new(foot.X, level + height * 0.05f));
            canvas.FillPlain(skirt, green.Light(0.25f), green, green.Dark(0.3f));
        }
    }

    /// <summary>A leaning trunk with a crown of feathers.</summary>
    public static void DrawPalm(this SKCanvas canvas, SKPoint foot, float height, int seed)
    {
        var random = new Random(seed);
        var crown = new SKPoint(foot.X + height * random.Next(0.1f, 0.4f), foot.Y - height * 0.8f);
        using var ink = new Ink();
        ink.Stroke(foot, crown, 0.13f, height * 0.07f, Pressure.Falling).Draw(canvas, SKColor.Parse("#7A5C38"));
        // The dark leaves go first and the light ones over them; the random tilt runs on, so the
        // two sets do not coincide.
        foreach (var colour in new[] { Palette.Moss, SKColor.Parse("#4F9A68") })
        {
            for (var leaf = 0; leaf < 6; leaf++)
            {
                // Before the tilt, the angles go from 0.92π to 1.995π. As Y grows downwards, that
                // sweeps from the left over the top to the right.
                var angle = MathF.PI * (0.92f + leaf * 0.215f) + random.Around(0.15f);
                var tip = new SKPoint(crown.X + MathF.Cos(angle) * height * 0.36f, crown.Y + MathF.Sin(angle) * height * 0.2f + height * 0.08f);
                // The bend changes sign with the side, so left and right leaves curve as mirror
                // images.
                ink.Stroke(crown, tip, tip.X < crown.X ? 0.28f : -0.28f, height * 0.085f);
            }

            ink.Draw(canvas, colour);
        }
    }

    /// <summary>Thin blades in a tuft, some with brown heads.</summary>
    public static void DrawReeds(this SKCanvas canvas, SKPoint foot, float height, int seed)
    {
        var random = new Random(seed);
        using var blades = new Ink();
        using var heads = new Ink();
        for (var i = 0; i < 6; i++)
        {
            var tip = new SKPoint(foot.X + random.Around(0.5f) * height, foot.Y - height * random.Next(0.6f, 1));
            blades.Stroke(new(foot.X + random.Around(0.14f) * height, foot.Y), tip, random.Around(0.12f), height * 0.07f, Pressure.Falling);
            // Blades 0, 2 and 4 carry heads, kept in a second Ink because they need another colour
            // and must lie over the blades.
            if (i % 2 == 0)
            {
                heads.Stroke(tip, new(tip.X, tip.Y + height * 0.2f), 0, height * 0.09f, Pressure.Even);
            }
        }

        blades.Draw(canvas, SKColor.Parse("#5E9560"));
        heads.Draw(canvas, SKColor.Parse("#9A6F3F"));
    }

    /// <summary>A low round bush, some in flower.</summary>
    public static void DrawBush(this SKCanvas canvas, SKPoint foot, float height, int seed)
    {
        var random = new Random(seed);
        var green = random.Pick(SKColor.Parse("#3F8A63"), SKColor.Parse("#5A9560"), SKColor.Parse("#2F7A5A"));
        for (var i = 0; i < 3; i++)
        {
            var centre = new SKPoint(foot.X + (i - 1) * height * 0.5f, foot.Y - height * (i == 1 ? 0.55f : 0.36f));
            using var clump = Shapes.Blob(centre, height * 0.5f, height * 0.42f, 0.3f, random.Next(), 9);
            canvas.FillPlain(clump, green.Light(0.3f), green, green.Dark(0.25f));
        }

        // Next(4) gives 0 to 3 and only 0 goes on, so about one bush in four flowers.
        if (random.Next(4) > 0)
        {
            return;
        }

        using var flowers = new Ink();
        for (var i = 0; i < 7; i++)
        {
            flowers.Dot(new(foot.X + random.Around(0.9f) * height, foot.Y - height * random.Next(0.3f, 0.9f)), height * 0.08f, height * 0.08f);
        }

        flowers.Draw(canvas, random.Pick(Palette.Blossom, Palette.Gold, Palette.Snow));
    }
}
