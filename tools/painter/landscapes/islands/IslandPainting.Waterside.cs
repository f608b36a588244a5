/*
 * Furnishes lakes and bays by adding to the shared sights list. An islet is a single sight whose
 * parts are painted in a fixed order, while a harbour is split into separate reefs and boats, so
 * that each is sorted by its own y among everything else.
 */
namespace Cangming.Painter.Landscapes;

public sealed partial class IslandPainting
{
    /// <summary>A pavilion on an islet in the middle of a lake.</summary>
    private void AddIslet(Oval lake) => sights.Add((lake.Y, () =>
    {
        var (width, height) = (120 * near, 46 * near);
        using var sand = Shapes.Blob(lake.Centre, width, height, 0.25f, 4, 20);
        // Takes the same last three arguments as the sand, so both outlines match and the smaller,
        // raised grass leaves a rim of beach.
        using var grass = Shapes.Blob(new(lake.X, lake.Y - 5 * near), width * 0.86f, height * 0.8f, 0.25f, 4, 20);
        canvas.FillPlain(sand, climate.Sand);
        canvas.DrawInk(sand, 2.4f * near, Palette.Earth.Dark(0.3f));
        canvas.FillPlain(grass, climate.Grass[2], climate.Grass[0]);
        canvas.DrawPine(new(lake.X - width * 0.5f, lake.Y - height * 0.1f), 92 * near, 3);
        canvas.DrawPavilion(new(lake.X + width * 0.1f, lake.Y + height * 0.2f), 104 * near, 2, SKColor.Parse("#2F7A68"));
        canvas.DrawBush(new(lake.X + width * 0.62f, lake.Y + height * 0.25f), 22 * near, 5);
    }
    ));

    /// <summary>Reefs with lanterns at the mouth, and boats at anchor.</summary>
    private void AddHarbour(Oval bay)
    {
        foreach (var (side, size) in new[] { (-0.34f, 90f), (0.3f, 104f), (-0.2f, 56f), (0.42f, 60f) })
        {
            // The two sizes above 80 are the reefs with lanterns. The small ones lie further
            // forward and so are painted over them.
            var reef = new SKPoint(bay.X + side * bay.RadiusX, bay.Y + bay.RadiusY * (size > 80 ? 0.9f : 1.02f));
            sights.Add((reef.Y, () =>
            {
                canvas.DrawStone(reef, size * near, (int)size, Rock.Teal);
                if (size < 80)
                {
                    return;
                }

                // The light hangs at 0.62 of the size: 55.8 above the foot for a reef of 90, with
                // near at 1. The pavilion is placed from this point, so both move together.
                var lamp = new SKPoint(reef.X, reef.Y - size * 0.62f * near);
                canvas.DrawPavilion(new(lamp.X, lamp.Y + 26 * near), 44 * near, 1, Palette.Cinnabar);
                // Painted last, so that the glow lies over the pavilion and the stone.
                canvas.DrawGlow(lamp, 66 * near, 56 * near, SKColor.Parse("#FFC36A").Fade(0.8f));
            }
            ));
        }

        foreach (var (x, y, left) in new[] { (-0.35f, -0.2f, true), (0.3f, 0.1f, false), (0.1f, -0.5f, true) })
        {
            // The sort key repeats the y of the boat; change both together, or the boat will
            // overlap its neighbours wrongly.
            sights.Add((bay.Y + y * bay.RadiusY, () => canvas.DrawBoat(new(bay.X + x * bay.RadiusX, bay.Y + y * bay.RadiusY), 96 * near, left)));
        }
    }
}
