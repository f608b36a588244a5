/*
 * Paints empty holders for an item, a face and a token, as slot, frame and disc. Works pairs a
 * file name and size with a method that gets the canvas. The methods share no state and paint from
 * back to front, so the order of the calls decides what stays visible.
 */
namespace Cangming.Painter.Interface;

/// <summary>Where something is put: an item, a face, a finger.</summary>
public sealed class Places : ISubject
{
    public IEnumerable<Work> Works =>
    [
        new Picture("ui/slot.24.png", 128, 128, DrawSlot),
        new Picture("ui/portrait.40.png", 160, 200, DrawPortrait),
        new Picture("ui/medal.png", 128, 128, DrawMedal),
    ];

    /// <summary>A shallow tray in the paper.</summary>
    private static void DrawSlot(SKCanvas canvas)
    {
        using var tray = new SKPathBuilder();
        tray.AddRoundRect(new SKRoundRect(new(1, 1, 127, 127), 10));
        using var shape = tray.Detach();
        canvas.FillPlain(shape, SKColor.Parse("#DFCFA4"), SKColor.Parse("#EBE0C2"));
        canvas.Deepen(shape, 22, Palette.Earth.Fade(0.3f));
        using var edge = Palette.DeepGold.Line(2);
        canvas.DrawPath(shape, edge);
        using var line = Palette.Parchment.Fade(0.7f).Line(2);
        using var notched = Scrollwork.Notched(new(7, 7, 121, 121), 8);
        canvas.DrawPath(notched, line);
    }

    /// <summary>Gilded wood with a bracket on each corner.</summary>
    private static void DrawPortrait(SKCanvas canvas)
    {
        var area = SKRect.Create(160, 200);
        canvas.DrawRim(area, 10, Scrollwork.Wood);
        canvas.DrawRim(area.Inset(2), 6, Palette.DeepGold, Palette.Gold);
        canvas.DrawRim(area.Inset(4), 2, Palette.Gold, SKColor.Parse("#F3DFA2"));
        // The canvas is mirrored for one pass and restored when the loop asks for the next corner,
        // so leaving the loop early would keep it turned.
        foreach (var _ in canvas.EachCorner(area))
        {
            canvas.DrawBracket(34, 14);
        }
    }

    private static void DrawMedal(SKCanvas canvas)
    {
        canvas.DrawShadow(new(7, 12, 121, 123), 2.5f, 0.5f);
        var centre = new SKPoint(64, 61);
        // Largest first, as a later disc covers the middle of the one before: radii 60, 58, 51 and
        // 49 leave rings 2, 7 and 2 wide.
        foreach (var (radius, upper, lower) in new[]
        {
            (60f, Scrollwork.Wood, SKColor.Parse("#5A3C14")),
            (58f, SKColor.Parse("#F0D68C"), Palette.DeepGold),
            (51f, Palette.DeepGold.Dark(0.2f), Palette.Gold),
            (49f, Palette.Parchment.Light(0.4f), SKColor.Parse("#E9DCB8")),
        })
        {
            using var shader = SKRect.Create(centre.X - radius, centre.Y - radius, radius * 2, radius * 2).Downwards(upper, lower);
            using var paint = new SKPaint { Shader = shader, IsAntialias = true };
            canvas.DrawCircle(centre, radius, paint);
        }

        using var line = Palette.Ochre.Line(2);
        canvas.DrawCircle(centre, 44, line);
    }
}
