/*
 * Paints a domed turtle shell in layers: the dome, six plates clipped to it, then the rim over the
 * lower edge. Points are given as shares of the shell's size, so the outline follows any width and
 * height. Colours need at least one entry and should run from light to dark, as the first fills
 * the plates and the last outlines them.
 */
namespace Cangming.Painter.Fighters;

/// <summary>Shells of turtles, painted around the middle of the back.</summary>
public static class Shells
{
    /// <summary>A domed shell of plates with a rim.</summary>
    public static void DrawShell(this SKCanvas canvas, string[] colours, string rim, float width, float height)
    {
        // x runs from -1 to 1 over the width and y from 0 up to -1 over the height: with 52 by 26,
        // At(-0.5, -1) is (-13, -26).
        SKPoint At(float x, float y) => new(x * width / 2, y * height);
        using var dome = Cangming.Painter.People.Spline.Through(true, At(-1, 0.05f), At(-0.9f, -0.42f), At(-0.5f, -0.86f), At(0, -1), At(0.5f, -0.88f), At(0.92f, -0.44f), At(1.02f, 0.05f), At(0.5f, 0.2f), At(-0.5f, 0.2f));
        canvas.DrawForm(dome, colours);
        canvas.Save();
        // Keeps the outer plates from poking out of the dome; it must be lifted before the rim,
        // which reaches beyond the dome.
        canvas.ClipPath(dome, SKClipOperation.Intersect, true);
        foreach (var (x, y, size) in new[] { (-0.62f, -0.36f, 0.3f), (-0.16f, -0.62f, 0.32f), (0.34f, -0.58f, 0.31f), (0.74f, -0.3f, 0.26f), (-0.3f, -0.1f, 0.26f), (0.24f, -0.1f, 0.28f) })
        {
            // Steps of 1.047 radians, about 60 degrees, give the six corners.
            var corners = Enumerable.Range(0, 6).Select(i => At(x + size * MathF.Cos(i * 1.047f) * 0.86f, y + size * MathF.Sin(i * 1.047f) * 0.9f)).ToArray();
            using var plate = Shapes.Straight(true, corners);
            canvas.FillMineral(plate, SKColor.Parse(colours[0]).Light(0.3f).Fade(0.7f), SKColor.Parse(colours[^1]).Fade(0.6f));
            canvas.Bind(plate, SKColor.Parse(colours[^1]));
            using var inner = Shapes.Straight(true, [.. corners.Select(corner => Shapes.Middle(corner, At(x, y)))]);
            canvas.DrawInk(inner, canvas.Thin(1.1f), SKColor.Parse(colours[^1]).Dark(0.5f).Fade(0.7f));
        }

        canvas.Restore();
        canvas.DrawForm([rim, rim], At(-1.08f, 0.02f), At(-0.6f, 0.1f), At(0, 0.13f), At(0.6f, 0.1f), At(1.1f, 0), At(1.02f, 0.2f), At(0.5f, 0.3f), At(-0.5f, 0.3f), At(-1.02f, 0.2f));
    }
}
