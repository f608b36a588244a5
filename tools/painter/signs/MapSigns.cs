/*
 * Paints the small signs of the map and the tiles of an island's ground. Each entry of Works joins
 * a path and a pixel size to a delegate, and the coordinates in that delegate are fixed for that
 * size, so the two have to change together. The two cells share DrawCell and differ only in
 * colour.
 */
namespace Cangming.Painter.Signs;

/// <summary>Small signs on the map and on an island's ground.</summary>
public sealed class MapSigns : ISubject
{
    public IEnumerable<Work> Works =>
    [
        new Picture("map/war.png", 96, 96, DrawWar),
        new Picture("map/actor.png", 64, 64, canvas => canvas.DrawBoat(new(32, 57), 52, true, Palette.Parchment)),
        new Picture("cells/0.png", 128, 64, canvas => DrawCell(canvas, SKColor.Parse("#D8573A"))),
        new Picture("cells/1.png", 128, 64, canvas => DrawCell(canvas, SKColor.Parse("#6FD8A0"))),
    ];

    /// <summary>Two crossed blades on a burning shield.</summary>
    private static void DrawWar(SKCanvas canvas)
    {
        canvas.DrawGlow(new(48, 50), 47, 46, SKColor.Parse("#F0662F").Fade(0.75f));
        using var shield = Shapes.Svg("M48,14 C60,22 72,22 80,20 C82,52 70,74 48,86 C26,74 14,52 16,20 C24,22 36,22 48,14Z");
        canvas.FillMineral(shield, Palette.Cinnabar.Light(0.2f), Palette.Cinnabar, Palette.Cinnabar.Dark(0.35f));
        canvas.DrawGold(shield, 3);
        // One upright blade is drawn twice, turned 42 degrees to either side about 48,50, where
        // the two cross. Save and Restore keep the second turn from adding to the first.
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Save();
            canvas.Translate(48, 50);
            canvas.RotateDegrees(side * 42);
            using var blade = Shapes.Svg("M-3.4,14 L-2.8,-30 L0,-37 L2.8,-30 L3.4,14Z");
            canvas.FillPlain(blade, Palette.Snow, SKColor.Parse("#A9C0C8"));
            canvas.DrawInk(blade, 1.6f, Palette.Ink);
            using var guard = Palette.Gold.Line(5);
            using var grip = Palette.Ink.Line(5);
            canvas.DrawLine(-8, 15, 8, 15, guard);
            canvas.DrawLine(0, 18, 0, 26, grip);
            // A single point is as wide as its paint's line, so the guard's paint makes a knob of
            // 5 just below the grip, which ends at 26.
            canvas.DrawPoint(0, 29, guard);
            canvas.Restore();
        }
    }

    private static void DrawCell(SKCanvas canvas, SKColor colour)
    {
        // A diamond twice as wide as high, kept 3 inside the 128 by 64 picture so that the outer
        // half of the 2.4 line is not cut off.
        using var cell = Shapes.Straight(true, new(64, 3), new(125, 32), new(64, 61), new(3, 32));
        canvas.FillPlain(cell, colour.Light(0.3f).Fade(0.34f), colour.Fade(0.4f));
        using var line = colour.Light(0.65f).Fade(0.85f).Line(2.4f);
        canvas.DrawPath(cell, line);
    }
}
