namespace Cangming.Painter.Interface;

/// <summary>What calls the player's eye to a place.</summary>
public sealed class Hints : ISubject
{
    public IEnumerable<Work> Works =>
    [
        new Picture("ui/warning.120.png", 320, 320, DrawWarning),
        new Picture("ui/finger.png", 96, 96, DrawFinger),
    ];

    /// <summary>Fire light that reaches in from the edge of the window.</summary>
    private static void DrawWarning(SKCanvas canvas)
    {
        var area = SKRect.Create(320, 320);
        canvas.DrawBlend(area, 4, (x, y) =>
        {
            // No hotter in the corners: there lie buttons that must still be read.
            var heat = 1 - Math.Clamp(Math.Min(Math.Min(x, 320 - x), Math.Min(y, 320 - y)) / 90, 0, 1);
            return SKColor.Parse("#C23A1E").Fade(0.75f * heat * heat * heat);
        });
        canvas.DrawRim(area, 6, Palette.Cinnabar);
        canvas.DrawRim(area.Inset(6), 2, Palette.Gold);
    }

    /// <summary>A hand from a jade sleeve. It is drawn pointing up, and turned.</summary>
    private static void DrawFinger(SKCanvas canvas)
    {
        canvas.Translate(4, 4);
        canvas.RotateDegrees(-40);
        canvas.Scale(0.94f);
        using var hand = Shapes.Svg("M-6,5 C-6,-2 6,-2 6,5 L7,34 C10,31 17,32 18,37 C22,34 28,36 28,41 C33,40 37,44 37,49 L36,66 C35,74 31,78 29,84 H4 C1,78 -6,72 -11,66 L-20,55 C-24,49 -17,45 -12,49 L-7,54Z");
        using var sleeve = Shapes.Svg("M0,80 Q16,76 33,80 L38,98 Q16,92 -4,98Z");
        using var cuff = Shapes.Svg("M0,80 Q16,76 33,80 L34.5,86 Q16,81 -1.5,86Z");
        canvas.FillPlain(hand, SKColor.Parse("#FDEBD0"), SKColor.Parse("#F3CFA6"), SKColor.Parse("#E3AE80"));
        using var folds = new Ink();
        folds.Stroke(new(7, 34), new(7, 52), 0, 2.4f).Stroke(new(18, 38), new(18, 52), 0, 2.4f).Stroke(new(28, 42), new(28, 53), 0, 2.4f)
            .Stroke(new(-7, 54), new(4, 64), 0.2f, 2.2f).Draw(canvas, SKColor.Parse("#8A4F32"));
        canvas.DrawInk(hand, 3.2f, Palette.Ink);
        canvas.FillPlain(sleeve, Palette.LightMalachite, Palette.Malachite);
        canvas.FillPlain(cuff, Palette.Gold);
        canvas.DrawInk(sleeve, 3.2f, Palette.Ink);
    }
}
