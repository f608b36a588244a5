/*
 * Draws stones, grains and logs out of Icon's solid forms, flat sides and lines, from back to
 * front, so the order of the statements is part of the picture. Rock and Crystal are drawn around
 * their own origin inside Put, which places, sizes and turns them; Cluster repeats Crystal on one
 * ground line. Heap takes its grains from the seeded Random, so a change in how often it draws
 * also changes whatever uses that Random afterwards.
 */
namespace Cangming.Painter.Items;

/// <summary>What is dug from the ground.</summary>
public sealed partial class Icon
{
    /// <summary>A broken lump with sides in light and shadow, some 100 wide at scale 1.</summary>
    public void Rock(float x, float y, float scale, SKColor colour, float gloss = 0.4f) => Put(x, y, scale, 0, () =>
    {
        // The facets below share corners with this outline and with each other, such as (-18,-8);
        // a corner that moves has to move in each string that names it.
        Form("M-48,26 L-52,2 L-34,-26 L-4,-38 L26,-32 L48,-6 L50,24 L24,42 L-26,42Z", colour, gloss);
        Side("M-34,-26 L-4,-38 L26,-32 L12,-10 L-18,-8Z", colour.Light(0.5f).Fade(0.75f));
        Side("M-52,2 L-34,-26 L-18,-8 L-26,16 L-48,26Z", colour.Light(0.22f).Fade(0.6f));
        Side("M26,-32 L48,-6 L50,24 L20,14 L12,-10Z", colour.Dark(0.45f).Fade(0.6f));
        Side("M-26,42 L-26,16 L20,14 L24,42Z", colour.Dark(0.3f).Fade(0.45f));
        Line("M-34,-26 L-18,-8 L12,-10 L26,-32 M-18,-8 L-26,16 L20,14 L12,-10 M-26,16 L-48,26 M20,14 L50,24", 1.5f, InkOf(colour).Fade(0.55f));
        // The facets have covered the inner half of the ink that Form drew, so the same outline is
        // inked again on top.
        using var edge = Shapes.Svg("M-48,26 L-52,2 L-34,-26 L-4,-38 L26,-32 L48,-6 L50,24 L24,42 L-26,42Z");
        Outline(edge, colour);
    });

    /// <summary>A pointed crystal that grows out of a point.</summary>
    public void Crystal(float x, float y, float height, float width, float degrees, SKColor colour) => Put(x, y, 1, degrees, () =>
    {
        // The shoulder is where the point begins: height 64 and width 26 give 64 - 19.5 = 44.5.
        // The height must exceed 0.75 of the width, or the shoulder falls below the foot.
        var (half, shoulder) = (width / 2, height - width * 0.75f);
        using var body = Shape($"M{-half},0 V{-shoulder} L{-half * 0.1f},{-height} L{half},{-shoulder * 0.93f} V0 L{half * 0.2f},{half * 0.4f}Z");
        Form(body, colour, 0.9f);
        // The light and the dark face both run up to the body's tip at (-half * 0.1, -height), so
        // all three paths have to agree on it.
        using var lit = Shape($"M{-half},0 V{-shoulder} L{-half * 0.1f},{-height} L{-half * 0.25f},{-shoulder * 0.9f} V{half * 0.2f}Z");
        using var dark = Shape($"M{half},0 V{-shoulder * 0.93f} L{-half * 0.1f},{-height} L{half * 0.4f},{-shoulder * 0.86f} V{half * 0.3f}Z");
        Canvas.FillPlain(lit, colour.Light(0.8f).Fade(0.7f), colour.Light(0.4f).Fade(0.2f));
        Canvas.FillPlain(dark, colour.Dark(0.4f).Fade(0.3f), colour.Dark(0.5f).Fade(0.65f));
        Outline(body, colour);
    });

    /// <summary>Crystals that lean away from each other; the last stands in front.</summary>
    public void Cluster(SKColor colour, params ReadOnlySpan<(float X, float Height, float Width, float Turn)> crystals)
    {
        // Each crystal stands on y = 44 and turns about its foot; later ones cover earlier ones.
        foreach (var (x, height, width, turn) in crystals)
        {
            Crystal(x, 44, height, width, turn, colour);
        }
    }

    /// <summary>A heap of grains on the ground.</summary>
    public void Heap(SKColor colour, float gloss = 0.4f)
    {
        Form("M-54,44 C-40,30 -22,-2 0,-12 C20,-6 40,30 54,44 C36,54 -36,54 -54,44Z", colour, gloss);
        for (var grain = 0; grain < 70; grain++)
        {
            // The product of two draws is mostly small, 0.25 on average, so grains gather at the
            // foot. The spread shrinks with the height: up = 0.5 halves it and gives y = 48 - 27 =
            // 21.
            var up = Random.NextSingle() * Random.NextSingle();
            var (x, y) = (Random.Around(48) * (1 - up), 48 - up * 54);
            using var paint = (Random.Next(3) == 0 ? colour.Light(0.8f) : colour.Dark(0.4f)).Fade(0.8f).Fill();
            Canvas.DrawCircle(x, y, Random.Next(1, 2.1f), paint);
        }
    }

    /// <summary>A polished stone.</summary>
    public void Pebble(SKColor colour, SKColor? heart = null)
    {
        Form("M-50,10 C-52,-20 -26,-36 4,-34 C36,-34 54,-14 50,12 C46,36 20,42 -8,40 C-34,40 -48,32 -50,10Z", colour, 0.9f);
        if (heart is { } inner)
        {
            Canvas.DrawGlow(new(10, 10), 36, 24, inner.Fade(0.9f));
        }

        Shine(-22, -16, 13, 6);
    }

    /// <summary>A sawn trunk that lies, its end towards us.</summary>
    public void Log(float x, float y, float length, float radius, SKColor bark, SKColor? wood = null)
    {
        var cut = wood ?? SKColor.Parse("#E4C48C");
        // The trunk runs to the right and rises by 0.28 of its length: a length of 80 lifts the
        // far end by 22.4. The arc rounds that end, and the near one stays straight.
        using var trunk = Shape($"M{x},{y - radius} L{x + length},{y - radius - length * 0.28f} A{radius * 0.7f},{radius} 0 0 1 {x + length},{y + radius - length * 0.28f} L{x},{y + radius}Z");
        Form(trunk, bark);
        // Runs for -0.5, 0 and 0.5, which gives three lines.
        for (var line = -0.5f; line <= 0.6f; line += 0.5f)
        {
            using var grain = Shape($"M{x + radius},{y + radius * line - radius * 0.3f} L{x + length * 0.9f},{y + radius * line - length * 0.26f}");
            Canvas.DrawInk(grain, 2, InkOf(bark).Fade(0.55f));
        }

        // The sawn end hides the trunk's straight near edge; the grain starts at x + radius, clear
        // of it.
        Ball(x, y, radius * 0.74f, radius, cut, 0);
        using var ring = cut.Dark(0.35f).Line(1.6f);
        Canvas.DrawOval(x, y, radius * 0.46f, radius * 0.64f, ring);
        Canvas.DrawOval(x, y, radius * 0.2f, radius * 0.28f, ring);
    }
}
