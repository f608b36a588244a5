/*
 * Builds three drifting sea creatures on a FloatRig. The points given to the rig are where the
 * tentacles hang, and Make takes a body painter, two painters for the upper and lower piece of a
 * tentacle, and one for the ground. The tentacle painters also receive a number i, which some use
 * to vary the length. Colours are local arrays that the painters of one creature share.
 */
using Cangming.Painter.People;

namespace Cangming.Painter.Fighters;

public static partial class Beasts
{
    /// <summary>A jellyfish under a paper umbrella: it does not like to get wet.</summary>
    public static Puppet UmbrellaJelly()
    {
        string[] paper = ["#F4B8A0", "#D8604C", "#A83A34"], flesh = ["#E8F0F4", "#A8CCD8", "#6FA0BC"];
        // The hanging points follow the underside of the body, from y 0 at the ends to 4 in the
        // middle. In the lower piece, i % 2 sets the tip at y 30 for even i and 23 for odd i, so
        // neighbours do not end level.
        return new FloatRig(86, new(-24, 0), new(-14, 3), new(-4, 4), new(6, 4), new(16, 3), new(26, 0)) { Half = 22, Spread = 8 }.Make(
            canvas =>
            {
                canvas.DrawForm(flesh, new(-26, -4), new(-20, -16), new(20, -16), new(27, -4), new(16, 6), new(-15, 6));
                // The tip of the umbrella; the paper is painted over its foot, and only the part
                // above y -50 sticks out.
                canvas.DrawForm(["#8A5A34", "#5F3E24"], new(-1, -46), new(3, -46), new(2.4f, -58), new(-0.4f, -58));
                // The rim swings between y -10 and -14, which gives the scallops. It covers the
                // top of the body but ends above the eyes, whose highest edge is at y -8.6.
                canvas.DrawFin(paper, new(1, -50), new(-46, -10), new(-30, -14), new(-14, -10), new(2, -14), new(18, -10), new(33, -14), new(48, -10));
                canvas.DrawLine("#FFF0D8", 3, new(-38, -17), new(-14, -22), new(2, -24), new(18, -22), new(40, -17));
                canvas.DrawFlower(new(-14, -29), 5, Palette.Blossom.Light(0.4f));
                canvas.DrawFlower(new(17, -32), 4.4f, Palette.Blossom.Light(0.4f));
                canvas.DrawEye(new(-12, -4), 4, "#3F6E8C");
                canvas.DrawEye(new(4, -4), 4.6f, "#3F6E8C");
                canvas.DrawLine("#4F7C94", 1.6f, new(-8, 2.4f), new(-5, 3.6f), new(-2, 2.4f));
            },
            (canvas, i) => canvas.DrawForm(flesh, new(-4, -4), new(4, -4), new(3.4f, 12), new(2.4f, 24), new(-2.4f, 24), new(-3.4f, 12)),
            (canvas, i) => canvas.DrawForm(flesh, new(-2.6f, -2), new(2.6f, -2), new(4, 10), new(-1, 22), new(2, 30 - i % 2 * 7), new(-3, 22), new(-1, 10)),
            canvas => canvas.DrawShadow(new(-28, -4, 30, 4), 3, 0.3f));
    }

    /// <summary>An octopus that collects ships, whole ones and others.</summary>
    public static Puppet InkOctopus()
    {
        string[] skin = ["#A06A8C", "#6A3E66", "#3F2448"], sucker = ["#F0D0CC", "#C89AA0"];
        // Sets a row of suckers down a piece of arm, from y 3 in steps of 6.4 while y is below
        // length. A length of 26 gives four, at y 3, 9.4, 15.8 and 22.2; a length of 3 or less
        // gives none.
        void Suckers(SKCanvas canvas, float length)
        {
            for (var y = 3f; y < length; y += 6.4f)
            {
                // Suckers shrink and drift inwards on the way down: the radius is 2.21 at y 3 and
                // about 1.63 at y 22.2.
                canvas.DrawSpots("#E8C0C0", (-4.4f + y * 0.04f, y, 2.3f - y * 0.03f));
            }
        }

        return new FloatRig(62, new(-40, 2), new(-28, 8), new(-14, 11), new(0, 12), new(14, 11), new(28, 8), new(40, 2)) { Half = 26, Spread = 26 }.Make(
            canvas =>
            {
                canvas.DrawForm(skin, new(-46, 4), new(-42, -16), new(-30, -30), new(-36, -62), new(-14, -90), new(18, -90), new(42, -64), new(34, -30), new(44, -14), new(46, 6), new(20, 18), new(-20, 18));
                canvas.DrawSpots("#C88FA8", (6, -74, 5), (20, -62, 4), (-8, -80, 3.4f), (28, -50, 3), (8, -56, 3), (-20, -68, 3));
                // The heavy lid is painted after its eye, whose top is at y -24, and hides the
                // upper part of it.
                foreach (var x in new[] { -24f, 6f })
                {
                    canvas.DrawEye(new(x, -16), 8, "#F0C850");
                    canvas.DrawForm(skin, new(x - 11, -18), new(x - 8, -28), new(x + 8, -27), new(x + 11, -17), new(x, -20));
                }

                canvas.DrawBoat(new(30, -84), 30, false, SKColor.Parse("#E0B878"));
            },
            (canvas, i) => canvas.Melt(new(0, -8), new(0, 2), () =>
            {
                // Skin and suckers are painted in the same Melt call, so both get the same
                // treatment at the upper end, between y -8 and 2.
                canvas.DrawForm(skin, new(-10, -8), new(10, -8), new(8, 12), new(6, 28), new(-6, 28), new(-8, 12));
                Suckers(canvas, 26);
            }),
            (canvas, i) =>
            {
                canvas.DrawForm(skin, new(-6.4f, -3), new(6.4f, -3), new(5, 12), new(8, 26), new(18, 32), new(12, 37), new(1, 32), new(-4, 14));
                // Shorter than the upper piece, so only three suckers: the arm curls to the right,
                // and a fourth at y 22.2 would lie beyond its left edge.
                Suckers(canvas, 20);
            },
            canvas =>
            {
                for (var i = 0; i < 7; i++)
                {
                    // Seven pools of ink from x -60 to 60, with y -4 for even i and 0 for odd i.
                    // They stand 20 apart and overlap into one uneven stain.
                    canvas.DrawGlow(new(-60 + i * 20, -4 + i % 2 * 4), 30, 11, SKColor.Parse("#241A34").Fade(0.7f));
                }
            }).Scale(1.15f);
    }

    /// <summary>Where she drifts the sea turns red, and forgets what it was doing.</summary>
    public static Puppet RedTide()
    {
        string[] bell = ["#FFD8C0", "#E86A54", "#9C2434"], veil = ["#F8B49C", "#D04A48"];
        // Points and bell are centred on x 2, not 0: the points run from -40 to 44, the bell from
        // -61 to 65. The lower tips end at y 48, 56 or 64 by i % 3.
        return new FloatRig(120, new(-40, 4), new(-26, 8), new(-12, 10), new(2, 11), new(16, 10), new(30, 8), new(44, 4)) { Half = 42, Spread = 9 }.Make(
            canvas =>
            {
                canvas.DrawGlow(new(2, -28), 96, 80, SKColor.Parse("#F07860").Fade(0.45f));
                // The frill goes under the bell, so only its wavy hem, between y 6 and 14, shows
                // below the edge.
                canvas.DrawFin(bell, new(2, -78), new(-60, 2), new(-46, 12), new(-28, 6), new(-12, 14), new(4, 7), new(20, 14), new(36, 6), new(52, 12), new(64, 2));
                canvas.DrawForm(bell, new(-61, 0), new(-54, -36), new(-28, -68), new(4, -80), new(36, -67), new(58, -36), new(65, 0), new(34, -8), new(2, -10), new(-30, -8));
                canvas.DrawForm(["#FFF4DC", "#F4A888"], new(-24, -40), new(-10, -62), new(14, -62), new(30, -40), new(16, -24), new(-10, -24));
                // The face of somebody who has slept for a very long time.
                canvas.DrawLine("#7A1C2C", 3, new(-14, -42), new(-8, -38), new(-1, -41));
                // Like the other eye, it sags in the middle, which makes it read as closed.
                canvas.DrawLine("#7A1C2C", 3, new(9, -41), new(15, -38), new(21, -42));
                canvas.DrawLine("#7A1C2C", 2, new(-1, -31), new(4, -29), new(8, -31));
                canvas.DrawForm(["#E3C067", "#B8862F"], new(2, -56), new(6, -50), new(3, -46), new(0, -50));
            },
            (canvas, i) => canvas.DrawForm(veil, new(-7, -6), new(7, -6), new(10, 12), new(4, 26), new(7, 44), new(-5, 44), new(-3, 28), new(-9, 12)),
            (canvas, i) => canvas.DrawForm(veil, new(-5, -3), new(6, -3), new(9, 16), new(1, 32), new(8, 48 + i % 3 * 8), new(-3, 40), new(-5, 18)),
            canvas => canvas.DrawGlow(new(0, 0), 96, 16, SKColor.Parse("#B83038").Fade(0.6f))).Scale(1.08f);
    }
}
