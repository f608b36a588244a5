using Cangming.Painter.People;

namespace Cangming.Painter.Fighters;

/// <summary>What floats behind those who have come far. Painted around the heart.</summary>
public static class Auras
{
    /// <summary>A scarf that no wind moves and that never lies still.</summary>
    public static void DrawScarf(this SKCanvas canvas, string silk)
    {
        var colour = SKColor.Parse(silk);
        canvas.DrawRibbon(colour, 7, new(-14, 6), new(-30, -8), new(-26, -40), new(2, -58), new(32, -44), new(36, -6), new(28, 26), new(42, 52));
        canvas.DrawRibbon(colour.Light(0.2f), 6, new(12, 8), new(34, 16), new(46, 4), new(58, 20), new(72, 16));
    }

    /// <summary>A disc of light with three blades of light in it.</summary>
    public static void DrawHalo(SKCanvas canvas)
    {
        canvas.DrawGlow(new(2, -20), 62, 62, Palette.Gold.Fade(0.5f));
        using var ring = new Ink();
        foreach (var (radius, width) in new[] { (44f, 2.2f), (38f, 1f) })
        {
            using var circle = Shapes.Blob(new(2, -20), radius, radius, 0, 1, 24);
            ring.Stroke(circle, width, Pressure.Even);
        }

        ring.Draw(canvas, Palette.Gold.Light(0.4f).Fade(0.9f));
        foreach (var turn in new[] { -38, 0, 38 })
        {
            canvas.Save();
            canvas.Translate(2, -20);
            canvas.RotateDegrees(turn);
            using var blade = Shapes.Svg("M-2.6,-30 L-2.2,-66 L0,-74 L2.2,-66 L2.6,-30 L6,-28 L0,-24 L-6,-28Z");
            canvas.FillPlain(blade, SKColor.Parse("#FFF7DC"), Palette.Gold);
            canvas.DrawInk(blade, 0.8f, Palette.DeepGold);
            canvas.Restore();
        }
    }
}
