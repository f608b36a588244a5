/*
 * Paints a gold bird around a given centre, wings first and body last, so the body covers the
 * roots of the feathers. It uses Metal for the gold and Pins for the gems.
 */
namespace Cangming.Painter.People;

public static class Phoenix
{
    /// <summary>A golden bird with open wings, to be worn over the brow.</summary>
    public static void DrawPhoenix(this SKCanvas canvas, SKPoint centre)
    {
        canvas.Save();
        canvas.Translate(centre.X, centre.Y);
        foreach (var side in new[] { -1, 1 })
        {
            for (var feather = 0; feather < 4; feather++)
            {
                canvas.Save();
                // Mirroring before turning lets both wings share the same path and angles: -14,
                // -35, -56 and -77 degrees, each swung upwards on its own side.
                canvas.Scale(side, 1);
                canvas.RotateDegrees(-14 - feather * 21);
                using var plume = Shapes.Svg("M4,2 C14,-8 32,-8 44,-2 C34,4 16,8 4,2Z");
                Metal.Gold.Fill(canvas, plume, 1.2f);
                canvas.DrawGem(new(36, -2), 1.8f, feather % 2 == 0 ? Palette.Cinnabar : Palette.Malachite);
                canvas.Restore();
            }
        }

        using var bird = Shapes.Svg("M-9,8 C-13,-4 -7,-14 -3,-22 C-5,-28 -1,-32 3,-30 C5,-32 8,-28 5,-26 C4,-18 12,-6 9,8 C4,13 -4,13 -9,8Z");
        Metal.Gold.Fill(canvas, bird, 1.5f);
        canvas.DrawGem(new(0, 1), 4, Palette.Cinnabar);
        canvas.Restore();
    }
}
