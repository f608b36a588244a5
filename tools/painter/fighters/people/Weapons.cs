/*
 * Paints what a fighter holds, with the hand at (0, 0) and the business end towards growing y.
 * Sword is called with its metal, colour and length and returns a painter that remembers them;
 * Cutlass, Halberd and Net are painters themselves and are handed over without a call.
 * Costume.Weapon takes either kind, and the Tailor passes it on as the part "weapon".
 */
using Cangming.Painter.People;

namespace Cangming.Painter.Fighters;

/// <summary>Weapons that point downwards from the hand that holds them.</summary>
public static class Weapons
{
    /// <summary>A straight two-edged sword with a tassel.</summary>
    public static Action<SKCanvas> Sword(Metal metal, string blade = "#C9D8DC", float length = 58) => canvas =>
    {
        // The tassel goes first, so the pommel covers the end where it is tied.
        canvas.DrawRibbon(Palette.Cinnabar, 2.2f, new(0, -8), new(4, -14), new(3, -22), new(7, -27));
        // The edges run straight until 7 before the tip: at 58 they turn in at 51. The length must
        // stay well above 12, or the blade would fold back into the guard.
        using var steel = Shapes.Straight(true, new(-2.4f, 5), new(-2, length - 7), new(0, length), new(2, length - 7), new(2.4f, 5));
        var colour = SKColor.Parse(blade);
        canvas.FillPlain(steel, colour.Light(0.5f), colour);
        canvas.DrawInk(steel, 0.8f, colour.Dark(0.75f));
        using var ridge = new Ink();
        ridge.Stroke(new(0, 6), new(0, length - 4), 0, 0.7f, Pressure.Even).Draw(canvas, colour.Dark(0.45f));
        using var grip = Shapes.Svg("M-1.6,-8 H1.6 V5 H-1.6Z");
        Metal.Wood.Fill(canvas, grip, 0.7f);
        // Guard and pommel come last, since the guard hides the seam at y 5 where grip and blade
        // meet.
        using var guard = Shapes.Svg("M-6.5,3 C-3,1 3,1 6.5,3 C5,7 2,6 0,7.5 C-2,6 -5,7 -6.5,3Z M-2.4,-8 C-2.4,-12 2.4,-12 2.4,-8Z");
        metal.Fill(canvas, guard, 0.8f);
    };

    /// <summary>Broad, curved, notched, and proud of it.</summary>
    public static void Cutlass(SKCanvas canvas)
    {
        using var blade = Shapes.Svg("M-2.5,5 C-3,20 -7,34 -15,46 C-4,44 8,30 6,5Z");
        canvas.FillPlain(blade, SKColor.Parse("#EEF2EE"), SKColor.Parse("#9FB0B4"));
        canvas.DrawInk(blade, 0.9f, SKColor.Parse("#2F3C42"));
        using var grip = Shapes.Svg("M-2,-9 H2.4 V5 H-2Z");
        Metal.Wood.Fill(canvas, grip, 0.8f);
        using var guard = Shapes.Svg("M-6,3 C-2,1 4,1 8,4 C9,-4 7,-9 1,-11 C5,-7 5,-2 5,2 C2,1 -3,6 -6,3Z");
        Metal.Bronze.Fill(canvas, guard, 0.8f);
    }

    /// <summary>A long pole with a blade and a crescent.</summary>
    public static void Halberd(SKCanvas canvas)
    {
        using var pole = Shapes.Svg("M-1.6,-44 H1.6 V50 H-1.6Z");
        Metal.Wood.Fill(canvas, pole, 0.8f);
        canvas.DrawRibbon(Palette.Cinnabar, 3, new(0, 46), new(6, 42), new(9, 48), new(14, 44));
        // The blade begins at 48 and the pole ends at 50, so they overlap. The ribbon is painted
        // between the two and its knot disappears under the metal.
        using var blade = Shapes.Svg("M-3,48 C-4,58 -3,68 0,78 C3,68 4,58 3,48Z M3,52 C9,50 12,56 12,64 C16,56 14,46 3,47Z");
        Metal.Gold.Fill(canvas, blade, 0.9f);
    }

    /// <summary>A bone needle, and the net that hangs from it.</summary>
    public static void Net(SKCanvas canvas)
    {
        using var needle = Shapes.Svg("M-1.6,-10 C-2,8 -1,24 0,36 C1,24 2,8 1.6,-10Z");
        Metal.WhiteJade.Fill(canvas, needle, 0.8f);
        using var cords = new Ink();
        for (var i = 0; i < 6; i++)
        {
            // Each round adds a cord from the needle and one that crosses it. The first kind
            // starts at y 30, 26 and so on to 10, always on the needle, and ends further out and
            // higher each time, from (18, 4) to (48, -16).
            cords.Flow(0.9f, new(0, 30 - i * 4), new(10 + i * 4, 24 - i), new(18 + i * 6, 4 - i * 4)).Flow(0.8f, new(4 + i * 6, 30 - i * 7), new(8 + i * 5, 14 - i * 5), new(6 + i * 4, -4 - i * 3));
        }

        cords.Draw(canvas, SKColor.Parse("#E9EEE8"));
    }
}
