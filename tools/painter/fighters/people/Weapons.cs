using Cangming.Painter.People;

namespace Cangming.Painter.Fighters;

/// <summary>Weapons that point downwards from the hand that holds them.</summary>
public static class Weapons
{
    /// <summary>A straight two-edged sword with a tassel.</summary>
    public static Action<SKCanvas> Sword(Metal metal, string blade = "#C9D8DC", float length = 58) => canvas =>
    {
        canvas.DrawRibbon(Palette.Cinnabar, 2.2f, new(0, -8), new(4, -14), new(3, -22), new(7, -27));
        using var steel = Shapes.Straight(true, new(-2.4f, 5), new(-2, length - 7), new(0, length), new(2, length - 7), new(2.4f, 5));
        var colour = SKColor.Parse(blade);
        canvas.FillPlain(steel, colour.Light(0.5f), colour);
        canvas.DrawInk(steel, 0.8f, colour.Dark(0.75f));
        using var ridge = new Ink();
        ridge.Stroke(new(0, 6), new(0, length - 4), 0, 0.7f, Pressure.Even).Draw(canvas, colour.Dark(0.45f));
        using var grip = Shapes.Svg("M-1.6,-8 H1.6 V5 H-1.6Z");
        Metal.Wood.Fill(canvas, grip, 0.7f);
        using var guard = Shapes.Svg("M-6.5,3 C-3,1 3,1 6.5,3 C5,7 2,6 0,7.5 C-2,6 -5,7 -6.5,3Z M-2.4,-8 C-2.4,-12 2.4,-12 2.4,-8Z");
        metal.Fill(canvas, guard, 0.8f);
    };

    public static void Staff(SKCanvas canvas)
    {
        using var wood = Shapes.Svg("M-1.8,-44 H1.8 L2,48 H-2Z");
        Metal.Wood.Fill(canvas, wood, 0.8f);
    }
}
