/*
 * Offers one painting twice, as an icon file and as a large picture. Both go through Paint, which
 * knows nothing of pixels and works in a square of 64 units, so whoever calls it must scale the
 * canvas first.
 */
namespace Cangming.Painter.Desktop;

/// <summary>What the player double-clicks: an island in the sea at sunrise. The game keeps a copy as src/game/cangming.ico.</summary>
public sealed class GameIcon : ISubject
{
    public IEnumerable<Work> Works =>
    [
        new IconFile("samples/cangming.ico", Paint),
        new Picture("samples/cangming.png", 512, 512, canvas =>
        {
            // 64 units times 8 fill the 512 pixels.
            canvas.Scale(8);
            Paint(canvas);
        }),
    ];

    private static void Paint(SKCanvas canvas)
    {
        using var disc = Shapes.Svg("M2,32 A30,30 0 1 1 62,32 A30,30 0 1 1 2,32Z");
        // Hills and waves run past the disc, and the clip trims them. It must be lifted before the
        // rim is drawn, or the outer half of that line would be lost.
        canvas.Save();
        canvas.ClipPath(disc, antialias: true);
        canvas.FillPlain(disc, SKColor.Parse("#F7D9A0"), Palette.Parchment, Palette.Foam);
        using var sun = Shapes.Svg("M33,19 A9.5,9.5 0 1 1 52,19 A9.5,9.5 0 1 1 33,19Z");
        canvas.FillPlain(sun, SKColor.Parse("#D9482B"), SKColor.Parse("#C23A22"));

        Draw("M26,52 C34,40 38,28 44,28 C50,28 52,42 62,52Z", Palette.Malachite, Palette.LightMalachite, Palette.Meadow);
        Draw("M4,52 C12,42 17,11 25,11 C33,11 35,36 48,52Z", Palette.DeepAzurite, Palette.Azurite, Palette.Malachite, Palette.Meadow);

        Draw("M0,47 Q8,40 16,46 Q24,52 32,46 Q40,40 48,46 Q56,52 64,46 V64 H0Z", Palette.Sea, Palette.DeepSea);
        Draw("M0,56 Q8,61 16,55 Q24,49 32,55 Q40,61 48,55 Q56,49 64,55 V64 H0Z", Palette.DeepSea, Palette.Jade);
        canvas.Restore();

        // The narrower line on the same path leaves 0.7 of dark gold on either side. The rim
        // reaches 1.7 beyond the disc, to 0.3 from the picture's edge.
        using var rim = Palette.DeepGold.Line(3.4f);
        using var shine = Palette.Gold.Line(2);
        canvas.DrawPath(disc, rim);
        canvas.DrawPath(disc, shine);

        void Draw(string outline, params SKColor[] colours)
        {
            using var shape = Shapes.Svg(outline);
            canvas.FillPlain(shape, colours);
            using var edge = Palette.Foam.Line(1.6f);
            canvas.DrawPath(shape, edge);
        }
    }
}
