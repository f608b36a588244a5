/*
 * Builds two whales on a SwimRig, one of bone under a sail and one that carries a mountain. Both
 * fill the same five named parts: tail, tailFin, body, jaw and nearFin. The name ties a painter to
 * its part, so a misspelt one would still compile. The body painters work from back to front, and
 * DrawTrees plants the row of pines on the second whale.
 */
namespace Cangming.Painter.Fighters;

public static partial class Beasts
{
    /// <summary>A skeleton under sail. It looks for the ship of long ago.</summary>
    public static Puppet BoneWhale()
    {
        string[] bone = ["#FFFBEC", "#E4DCC0", "#A89C7C"], cloth = ["#A89C8C", "#6F6A6A", "#4A4A54"];
        return new SwimRig(50, 34, new(58, -2), 40, new(-14, 16), new(-34, 12)) { Spring = 0.6f }.Make(new()
        {
            ["tail"] = canvas =>
            {
                // Counts down so that the larger bones near the body are painted last and overlap
                // the smaller ones behind them.
                for (var i = 5; i >= 0; i--)
                {
                    // Bones are 12 long but stand 10 apart, so they overlap by 2. The height
                    // shrinks along the tail: from y -8 to 8 at i 0, and from -3 to 3 at i 5.
                    canvas.DrawForm(bone, new(-14 + i * 10, -8 + i), new(-4 + i * 10, -8 + i), new(-2 + i * 10, 0), new(-6 + i * 10, 8 - i), new(-14 + i * 10, 7 - i));
                }
            },
            ["tailFin"] = canvas =>
            {
                canvas.DrawForm(bone, new(-2, -2), new(10, -8), new(28, -26), new(33, -24), new(22, -6), new(8, 4));
                canvas.DrawForm(bone, new(-2, 2), new(10, 4), new(28, 16), new(31, 12), new(20, 1), new(6, -3));
            },
            ["body"] = canvas =>
            {
                // Mast and torn sail between the ribs.
                canvas.DrawForm(["#8A6A48", "#5A4230"], new(6, -20), new(12, -20), new(10, -115), new(7, -115));
                // Covers most of the mast and leaves its foot bare. The lower edge jumps between y
                // -46 and -34, which makes it look torn.
                canvas.DrawForm(cloth, new(10, -116), new(-14, -104), new(-28, -78), new(-32, -42), new(-16, -46), new(-8, -36), new(8, -42), new(22, -34), new(38, -40), new(36, -78), new(26, -102));
                foreach (var y in new[] { -98f, -80f, -62f })
                {
                    canvas.DrawLine("#3A3A42", 1.8f, new(-28, y + 12), new(8, y), new(36, y + 8));
                }

                canvas.DrawForm(["#2E3240", "#1A1C28"], new(-8, -74), new(0, -80), new(4, -70), new(-4, -64));
                // The light goes before the ribs, so that it seems to shine from inside them.
                canvas.DrawGlow(new(14, 2), 54, 30, SKColor.Parse("#6FE0D0").Fade(0.5f));
                for (var i = 0; i < 7; i++)
                {
                    // The rib at i 2 is the deepest, at 32, and each step away from it takes off
                    // 4: 24 at i 0 and 16 at i 6.
                    var (x, deep) = (-10 + i * 10.5f, 32 - MathF.Abs(i - 2) * 4);
                    canvas.DrawForm(bone, new(x - 2.4f, -18), new(x + 3, -18), new(x + 10, 2), new(x + 4, deep), new(x + 0.6f, deep - 2), new(x + 5, 2));
                }

                for (var i = 0; i < 9; i++)
                {
                    // The spine follows the ribs and hides their upper ends at y -18. The bones
                    // stand 10 apart and are a little narrower, so thin gaps remain.
                    canvas.DrawForm(bone, new(-22 + i * 10, -24), new(-14 + i * 10, -25), new(-13 + i * 10, -16), new(-21 + i * 10, -15));
                }

                canvas.DrawForm(bone, new(-84, 8), new(-74, -4), new(-52, -16), new(-40, -30), new(-22, -30), new(-12, -16), new(-16, 4), new(-28, 12), new(-52, 8));
                canvas.DrawForm(["#2A2E3A", "#14161E"], new(-42, -14), new(-34, -22), new(-24, -16), new(-28, -5), new(-38, -5));
                // Lies in the middle of the dark socket and has to be painted after it.
                canvas.DrawGlow(new(-33, -13), 9, 8, SKColor.Parse("#8FF4E0"));
                canvas.DrawLine("#8A8064", 1.8f, new(-74, 2), new(-56, -4), new(-46, -8));
            },
            ["jaw"] = canvas => canvas.DrawForm(bone, new(-48, 0), new(-26, 4), new(4, -2), new(12, -8), new(16, 0), new(2, 12), new(-26, 14), new(-47, 6)),
            ["nearFin"] = canvas =>
            {
                foreach (var (x, y) in new[] { (18f, 30f), (25f, 25f), (30f, 18f) })
                {
                    // The fingers share one root, and their ends lie about 35 from it, so they
                    // open like a fan.
                    canvas.DrawForm(bone, new(-2, 0), new(4, -2), new(x, y - 3), new(x + 1, y), new(x - 3, y + 1));
                }
            },
        });
    }

    /// <summary>When it turns over in its sleep, three islands change places.</summary>
    public static Puppet MountainWhale()
    {
        string[] skin = ["#5F8CA8", "#356488", "#204464"], belly = ["#EEF0E0", "#B9CCCC"];
        return new SwimRig(50, 44, new(74, -4), 34, new(-18, 22), new(-52, 14)) { Spring = 0.45f }.Make(new()
        {
            ["tail"] = canvas => canvas.Melt(new(-26, 0), new(-8, 0), () => canvas.DrawForm(skin, new(-30, -30), new(4, -18), new(38, -8), new(38, 7), new(4, 16), new(-30, 32))),
            ["tailFin"] = canvas =>
            {
                canvas.DrawForm(skin, new(-4, 0), new(14, -8), new(30, -34), new(46, -42), new(40, -14), new(14, 6));
                canvas.DrawForm(skin, new(-4, 2), new(14, 6), new(34, 12), new(44, 24), new(24, 20), new(6, 9));
            },
            ["body"] = canvas =>
            {
                // Its point (16, -30) lies inside the body, whose back runs near y -42 there. The
                // skin painted next covers the foot, and the mountain seems to rise from the
                // whale.
                new Mountain(new(16, -30), 130, 96, 12) { Steepness = 3 }.Draw(canvas);
                canvas.DrawForm(skin, new(-98, 0), new(-88, -24), new(-56, -40), new(-8, -44), new(40, -40), new(78, -28), new(84, 10), new(50, 34), new(0, 44), new(-50, 38), new(-74, 20));
                // The lower points (0, 44), (-50, 38) and (-74, 20) repeat those of the body.
                // Change them in both places, or the belly leaves the outline.
                canvas.Melt(new(0, 8), new(0, 22), () => canvas.DrawForm(belly, new(-94, 6), new(-40, 14), new(70, 14), new(46, 35), new(0, 44), new(-50, 38), new(-74, 20)));
                for (var i = 0; i < 6; i++)
                {
                    // Folds of the throat. The middle drops 4 per line and the ends only 3, so the
                    // lower lines sag more.
                    canvas.DrawLine("#7F9CA4", 1.8f, new(-72 + i * 4, 18 + i * 3), new(-30 + i * 4, 22 + i * 4), new(20 + i * 4, 20 + i * 3));
                }

                canvas.DrawTrees(-60, 76);
                canvas.DrawEye(new(-62, -2), 5, "#E8D8A0");
                canvas.DrawForm(skin, new(-70, -2), new(-66, -9), new(-58, -9), new(-53, -2), new(-62, -3.4f));
            },
            ["jaw"] = canvas => canvas.DrawForm(belly, new(-46, -10), new(-20, -2), new(20, -4), new(30, 8), new(6, 22), new(-20, 18), new(-42, 4)),
            ["nearFin"] = canvas => canvas.DrawForm(skin, new(-10, -6), new(14, -6), new(34, 14), new(40, 32), new(20, 26), new(0, 12)),
        }).Scale(1.15f);
    }

    /// <summary>
    /// Plants seven pines at even distances, with the first on from and the last on to.
    /// </summary>
    private static void DrawTrees(this SKCanvas canvas, float from, float to)
    {
        for (var i = 0; i < 7; i++)
        {
            // From -60 to 76 the step is about 22.7, and the fourth tree stands at x 8.
            var x = from + (to - from) * i / 6;
            // The feet follow the curve of the back, y -36 at both ends and -44 in the middle; 6f
            // keeps i / 6f from being cut to a whole number. The sizes, 20, 24, 28, 23, 27, 22 and
            // 26, look irregular but are the same on every run.
            canvas.DrawPine(new(x, -36 - 8 * MathF.Sin(i / 6f * MathF.PI)), 20 + i * 13 % 9, i);
        }
    }
}
