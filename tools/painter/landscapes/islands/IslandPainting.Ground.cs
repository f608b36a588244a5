/*
 * Paints the flat ground, the sand first and the grass over it. Both methods join contour lines
 * into one path with Region, fill it plainly, blend a noisy colour over it inside a clip and ink
 * the edge last. DrawGrass also hands its outline to AddRim, which queues trees in the shared
 * sights list, so it must run before DrawSights.
 */
namespace Cangming.Painter.Landscapes;

public sealed partial class IslandPainting
{
    private void DrawBeach(Contours dry)
    {
        using var beach = Region(dry.At(0));
        using var wet = Region(dry.At(-7 * near));
        // The wet sand goes down first, so that it shows only where it reaches past the beach.
        canvas.FillPlain(wet, climate.Sand[2].Mix(Palette.Shallows, 0.35f));
        canvas.FillPlain(beach, climate.Sand[2]);
        canvas.Save();
        canvas.ClipPath(beach, SKClipOperation.Intersect, true);
        canvas.DrawBlend(Panel, 16, (x, y) =>
        {
            var depth = coast.Dry(x, y) / 70 + 0.4f * Noise.Layered(x / 80, y / 50, 2, 12);
            return climate.Sand[1].Mix(depth > 0.5f ? climate.Sand[0] : climate.Sand[2], Math.Clamp(MathF.Abs(depth - 0.5f) * 1.3f, 0, 1));
        });
        canvas.Restore();
        canvas.DrawInk(beach, 3.2f * near, Palette.Earth.Dark(0.3f).Fade(0.8f));
    }

    private void DrawGrass()
    {
        var lines = new Contours(layout.Width, layout.Height, 8, coast.Grass).At(0);
        using var grass = Region(lines);
        canvas.Save();
        // Shifted down, the same outline in earth colours shows below the front edge as a low bank
        // once the grass covers the rest.
        canvas.Translate(0, 9 * near);
        canvas.FillPlain(grass, Palette.Earth.Mix(climate.Sand[2], 0.3f));
        canvas.DrawInk(grass, 2.4f * near, Palette.Earth.Dark(0.45f).Fade(0.7f));
        canvas.Restore();
        canvas.FillPlain(grass, climate.Grass[1]);
        canvas.Save();
        canvas.ClipPath(grass, SKClipOperation.Intersect, true);
        canvas.DrawBlend(Panel, 16, ColourOfGrass);
        canvas.Restore();
        canvas.DrawInk(grass, 2.2f * near, climate.Grass[0].Dark(0.35f).Fade(0.9f));
        AddRim(lines);
    }

    private SKColor ColourOfGrass(float x, float y)
    {
        var middle = Math.Clamp(coast.Grass(x, y) / 330, 0, 1);
        // Without noise, the rim gives -0.45 and takes 0.63 of Grass[0]; a Grass value of 330
        // gives 0.55 and takes 0.77 of Grass[2].
        var patches = Noise.Layered(x / 210, y / 110, 3, 20) + middle - 0.45f;
        var colour = climate.Grass[1].Mix(patches > 0 ? climate.Grass[2] : climate.Grass[0], Math.Clamp(MathF.Abs(patches) * 1.4f, 0, 1));
        // Where a warm spring steams, the snow is gone.
        return climate.IsCold ? colour.Mix(Palette.Meadow, Math.Clamp(1.2f - coast.ToWater(x, y) / 150, 0, 1)) : colour;
    }

    /// <summary>
    /// The caller owns the path and must dispose it.
    /// </summary>
    private static SKPath Region(List<SKPoint[]> lines)
    {
        using var region = new SKPathBuilder();
        foreach (var line in lines)
        {
            using var part = Shapes.Soft(true, line);
            region.AddPath(part);
        }

        return region.Detach();
    }
}
