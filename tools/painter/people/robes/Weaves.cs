/*
 * Tiles one line motif over a piece of cloth. The public factories choose a motif and a grid step
 * and hand them to Scatter, which returns a closure; the motif and colour are parsed only when
 * that closure runs with a canvas and a path. Scatter reads nothing but the bounds of the path, so
 * it relies on the caller having clipped the canvas to the cloth. Linen already has the closure's
 * signature and is passed as a method, not called.
 */
namespace Cangming.Painter.People;

/// <summary>Patterns woven into cloth. Each covers the path it is given, which the canvas is clipped to.</summary>
public static class Weaves
{
    private const string Cloud = "M-10,3 C-13,-2 -8,-7 -4,-4 C-2,-9 6,-9 6,-3 C11,-5 13,2 8,4 C3,6 -6,6 -10,3Z M-4,-1 C-2,-4 3,-3 2,0 C1,2 -2,1 -1,-1";
    private const string Roundel = "M0,-10 A10,10 0 1 1 -0.1,-10Z M0,-6 C3,-3 3,-3 6,0 C3,3 3,3 0,6 C-3,3 -3,3 -6,0 C-3,-3 -3,-3 0,-6Z";
    private const string Bamboo = "M0,0 C-6,-2 -10,2 -13,7 M0,0 C-3,3 -3,8 -4,12 M0,0 C4,2 7,6 9,10 M0,0 C2,-5 3,-9 7,-12";
    private const string Plum = "M0,-2 C-3,-8 3,-8 0,-2 C5,-6 8,0 2,0 C8,3 3,8 0,2 C-3,8 -8,3 -2,0 C-8,0 -5,-6 0,-2Z";
    private const string Diamond = "M0,-12 L8,0 L0,12 L-8,0Z M0,-5 L3.4,0 L0,5 L-3.4,0Z";
    private const string Crane = "M-12,2 C-6,-1 -3,-1 0,0 C-3,-8 3,-11 8,-12 C6,-7 6,-3 4,1 C8,2 10,4 13,7 C7,6 2,6 -2,4 C-6,4 -9,3 -12,2Z";
    private const string Wave = "M-14,6 A14,14 0 0 1 14,6 M-9,6 A9,9 0 0 1 9,6 M-4.5,6 A4.5,4.5 0 0 1 4.5,6";

    public static Action<SKCanvas, SKPath> Clouds(string colour, float size = 1) => Scatter(Cloud, colour, 40 * size, 30 * size, size);
    public static Action<SKCanvas, SKPath> Roundels(string colour, float size = 1) => Scatter(Roundel, colour, 34 * size, 28 * size, size);
    public static Action<SKCanvas, SKPath> Leaves(string colour, float size = 1) => Scatter(Bamboo, colour, 42 * size, 32 * size, size);
    public static Action<SKCanvas, SKPath> Blossoms(string colour, float size = 1) => Scatter(Plum, colour, 34 * size, 26 * size, size);
    public static Action<SKCanvas, SKPath> Diamonds(string colour, float size = 1) => Scatter(Diamond, colour, 18 * size, 13.5f * size, size);
    public static Action<SKCanvas, SKPath> Cranes(string colour, float size = 1) => Scatter(Crane, colour, 54 * size, 36 * size, size);
    public static Action<SKCanvas, SKPath> Billows(string colour, float size = 1) => Scatter(Wave, colour, 28 * size, 8 * size, size);

    /// <summary>Threads of coarse linen.</summary>
    public static void Linen(SKCanvas canvas, SKPath cloth) => canvas.Roughen(cloth, Texture.Silk, 0.4f, 1.4f);

    private static Action<SKCanvas, SKPath> Scatter(string motif, string colour, float across, float down, float size) => (canvas, cloth) =>
    {
        using var shape = Shapes.Svg(motif);
        // The canvas is scaled by size when the motif is drawn, so the pen is divided by it to
        // stay 1.3 wide on the cloth: at size 0.7 it is about 1.86 here.
        using var line = SKColor.Parse(colour).Line(1.3f / size);
        var area = cloth.Bounds;
        var row = 0;
        for (var y = area.Top; y < area.Bottom + down; y += down, row++)
        {
            // Odd rows start half a step further left, like bricks: with a step of 40, row 1
            // begins 20 before the cloth. Both loops run a step past the far edge, so a motif
            // centred outside can still reach in.
            for (var x = area.Left - across * (row % 2) / 2; x < area.Right + across; x += across)
            {
                canvas.Save();
                canvas.Translate(x, y);
                canvas.Scale(size);
                canvas.DrawPath(shape, line);
                canvas.Restore();
            }
        }
    };
}
