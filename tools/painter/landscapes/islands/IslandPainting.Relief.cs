/*
 * Gives the meadow its relief before anything stands on it. DrawWilds darkens and roughens the
 * ground under woods, rocks and dunes, and DrawSwells scatters low rises over the open grass. Both
 * paint straight to the canvas and test or clip against coast.Grass, so that their marks keep to
 * the meadow.
 */
namespace Cangming.Painter.Landscapes;

public sealed partial class IslandPainting
{
    /// <summary>Dark, rough ground under woods and stones: only the open meadow is for building.</summary>
    private void DrawWilds()
    {
        using var meadow = Region(new Contours(layout.Width, layout.Height, 8, coast.Grass).At(0));
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 12);
        using var ink = new Ink();
        canvas.Save();
        // The blurred washes and the strokes reach past their ovals; the clip keeps them off the
        // beach and the sea.
        canvas.ClipPath(meadow, SKClipOperation.Intersect, true);
        foreach (var place in layout.Blocked.Where(place => TallnessOf(place.Kind) > 0 || place.Kind is "rocks" or "dunes"))
        {
            var oval = layout.OvalOf(place.Area);
            var colour = place.Kind == "dunes" ? climate.Sand[1] : climate.Grass[0].Mix(Palette.Moss, 0.5f);
            // The seed comes from the position, so the patch keeps its outline however many values
            // random has given before.
            using var ground = Shapes.Blob(oval.Centre, oval.RadiusX * 1.08f, oval.RadiusY * 1.08f, 0.2f, (int)oval.X, 24);
            using var wash = colour.Fade(0.75f).Fill();
            wash.MaskFilter = soft;
            canvas.DrawPath(ground, wash);
            // The number of strokes follows the area: radii of 140 and 100 with near at 1 give
            // 200.
            for (var i = 0; i < oval.RadiusX * oval.RadiusY / (70 * near * near); i++)
            {
                var foot = oval.Within(random, 1.05f);
                // Dunes get long flat strokes that run to the right, other ground short blades
                // that point upwards.
                if (place.Kind == "dunes")
                {
                    ink.Stroke(foot, new(foot.X + random.Next(14f, 34f), foot.Y), 0.12f, 1.4f);
                }
                else
                {
                    ink.Stroke(foot, new(foot.X + random.Around(8), foot.Y - random.Next(8f, 18f)), random.Around(0.2f), 2.4f * near, Pressure.Falling);
                }
            }

            // Drawn once per place, because the colour differs between dunes and the rest.
            ink.Draw(canvas, colour.Dark(0.3f).Fade(0.6f));
        }

        canvas.Restore();
    }

    /// <summary>Low swells in the meadow, in the manner of the hills: deep below a line of ink, pale at the foot.</summary>
    private void DrawSwells()
    {
        var deep = climate.Grass[0].Mix(climate.Rocks[0] == Rock.Red ? Palette.Earth : Palette.Malachite, 0.4f);
        using var ink = new Ink();
        // One try per cell of 300 by 84, moved about at random. Rows go from top to bottom, so a
        // nearer swell paints over the one behind it.
        for (var y = 0f; y < layout.Height; y += 84)
        {
            for (var x = 0f; x < layout.Width; x += 300)
            {
                var (top, half) = (new SKPoint(x + random.Next(0f, 300f), y + random.Around(36)), random.Next(90f, 190f));
                // Drops one try in four, and each swell whose shoulders or top come too near the
                // edge of the grass.
                if (random.Next(4) == 0 || coast.Grass(top.X - half, top.Y + 30) < 24 || coast.Grass(top.X + half, top.Y + 30) < 24 || coast.Grass(top.X, top.Y) < 50)
                {
                    continue;
                }

                // 33 points with t from -1 to 1. The cosine lets the shoulders sink by about 0.15
                // of half: with half at 100 they lie some 15 below the top, before noise.
                SKPoint[] crest = [.. Enumerable.Range(-16, 33).Select(i => i / 16f).Select(t => new SKPoint(
                    top.X + t * half, top.Y + half * (0.08f * (1 - MathF.Cos(t * 2.7f)) + 0.05f * Noise.At(t * 1.8f, 0.5f, (int)top.X))))];
                using var slope = Shapes.Straight(true, [.. crest, new(top.X + half, top.Y + 90), new(top.X - half, top.Y + 90)]);
                // The pale glow is painted before the clip and may spill over the crest; the deep
                // one after it is held below the crest by the slope.
                canvas.DrawGlow(top - new SKPoint(0, 6), half, 26, climate.Grass[2].Light(0.3f).Fade(0.4f));
                canvas.Save();
                canvas.ClipPath(slope, SKClipOperation.Intersect, true);
                canvas.DrawGlow(top + new SKPoint(0, 8), half, half * 0.34f, deep.Fade(0.6f));
                canvas.Restore();
                // Leaves out two points at each end, so the ink stops short of the shoulders.
                ink.Stroke(crest.AsSpan(2, 29), 2);
                for (var moss = 0; moss < 7; moss++)
                {
                    // Index 16 is the middle of the crest, so the dots gather around the top and
                    // stay clear of its ends.
                    ink.Dot(crest[16 + (int)random.Around(12)] + new SKPoint(random.Around(6), random.Around(4)), random.Next(2f, 4f), 1.6f);
                }

                ink.Draw(canvas, deep.Dark(0.35f).Fade(0.45f));
            }
        }
    }
}
