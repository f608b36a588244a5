/*
 * Holds the larger drawings of `Treasures`, apart from its list. Three private methods each paint
 * a whole picture and stand in `Items` by name as its delegates. `Mirror` is different: it paints
 * a frame and then calls back for the face, and both `Treasures` and `Curios` use it.
 */
namespace Cangming.Painter.Items;

public sealed partial class Treasures
{
    /// <summary>An open box whose strings play by themselves.</summary>
    private static void DrawMusicBox(Icon icon)
    {
        var lacquer = SKColor.Parse("#8A3F4F");
        icon.Form("M-44,-4 L-34,-44 H34 L44,-4Z", lacquer.Dark(0.2f));
        icon.Line("M-24,-34 L-28,-8 M-12,-34 L-14,-8 M0,-34 V-8 M12,-34 L14,-8 M24,-34 L28,-8", 2.4f, Palette.Gold);
        icon.Form("M-50,-4 H50 L42,42 H-42Z", lacquer, 0.8f);
        icon.Line("M-42,6 H42 L36,34 H-36Z", 3, Palette.Gold);
        icon.Sign(Signs.Lotus, 0, 20, 11, Palette.Gold, 3);
        icon.Sparks((-46, -34, 10), (48, -30, 9));
    }

    /// <summary>Eight waves that turn around a sun.</summary>
    private static void DrawTideWheel(Icon icon)
    {
        for (var blade = 0; blade < 8; blade++)
        {
            // The lambda reads the loop variable itself, not a copy, so `Put` has to run it before
            // the next pass for the colours to alternate.
            icon.Put(0, 0, 1, blade * 45, () => icon.Form("M-8,-30 C-14,-44 0,-60 20,-54 C12,-50 12,-44 16,-38 C10,-40 6,-36 8,-28Z", blade % 2 == 0 ? SKColor.Parse("#2F8FB0") : SKColor.Parse("#A9DCE0"), 0.9f));
        }

        // The ring has radius 32 and width 8, so it covers about 28 to 36 from the middle. That
        // hides the feet of the waves, and the spokes below end at 28 to meet it.
        icon.Rod("M32,0 A32,32 0 1 1 -32,0 A32,32 0 1 1 32,0", 8, Palette.Gold);
        icon.Line("M-28,0 H28 M0,-28 V28", 4, Palette.Gold);
        icon.Ball(0, 0, 15, SKColor.Parse("#E8703C"), 0.9f);
    }

    private static void DrawStarDisc(Icon icon)
    {
        icon.Ball(0, 0, 54, SKColor.Parse("#B98A3A"), 0);
        icon.Ball(0, 0, 44, SKColor.Parse("#24345F"), 0.3f);
        for (var mark = 0; mark < 24; mark++)
        {
            // Twenty-four steps of 15 degrees close the circle. The marks reach from 47 to 52,
            // inside the bronze rim left between the radii 44 and 54.
            icon.Put(0, 0, 1, mark * 15, () => icon.Line("M0,-52 V-47", 2, SKColor.Parse("#5A3A14")));
        }

        using var ring = SKColor.Parse("#8FB0E0").Fade(0.6f).Line(1.6f);
        icon.Canvas.DrawCircle(0, 0, 30, ring);
        icon.Canvas.DrawCircle(0, 0, 16, ring);
        icon.Line("M-24,18 L-12,8 L-2,12 L6,2 L22,-2 L28,-16 L12,-20 L6,2", 2, SKColor.Parse("#F0D890"));
        // The first seven sparks stand on the corners of the line above, so a star and its corner
        // must move together. The last two belong to no line.
        icon.Sparks((-24, 18, 7), (-12, 8, 7), (-2, 12, 7), (6, 2, 8), (22, -2, 7), (28, -16, 8), (12, -20, 7), (-20, -20, 9), (14, 28, 6));
    }

    /// <summary>A round bronze mirror on a stand of waves.</summary>
    public static void Mirror(Icon icon, SKColor bronze, Action face)
    {
        icon.Rod("M-30,50 C-16,40 16,40 30,50", 8, bronze.Dark(0.25f));
        icon.Ball(0, -8, 48, bronze, 0);
        for (var knob = 0; knob < 16; knob++)
        {
            // Knob 0 is at the top and knob 4, a quarter turn on, at (42, -8), since the mirror's
            // middle lies at y -8.
            var angle = knob * MathF.Tau / 16;
            icon.Ball(MathF.Sin(angle) * 42, -8 - MathF.Cos(angle) * 42, 3, Palette.Gold, 0);
        }

        // The face is painted last, around (0, -8). The knobs begin 39 from that middle, so a face
        // with a larger radius would cover them.
        face();
    }
}
