/*
 * Adds two more sea beasts to the same class, an eel and a winged giant, made in the same way: a
 * SwimRig takes the measures and its Make takes painters keyed by limb name. The giant's body
 * painter also calls DrawSky, which fills the skin with stars and relies on the caller's clip to
 * keep them inside. Painters run again whenever the puppet is drawn, so anything scattered must
 * come out the same each time.
 */
using Cangming.Painter.People;

namespace Cangming.Painter.Fighters;

public static partial class Beasts
{
    /// <summary>An eel with lightning in its whiskers.</summary>
    public static Puppet ThunderEel()
    {
        string[] skin = ["#7A78B0", "#4A4A8C", "#2C2E62"], fin = ["#F4E08A", "#C8A04A"], belly = ["#F0E8C4", "#C9BC94"];
        // The lure joint serves here as the root of the whiskers, so they move as one limb, apart
        // from the head.
        return new SwimRig(30, 17, new(40, -4), 42, new(-20, 8), new(-36, 4)) { Lure = new(-50, -2) }.Make(new()
        {
            ["tail"] = canvas =>
            {
                canvas.DrawFin(fin, new(4, 0), new(-8, -19), new(12, -25), new(30, -17), new(44, -8));
                // The two Melt points lie along x, just behind the tail's front edge at -18,
                // because the seam with the body is there. For the bellies they lie along y, at
                // the upper edge of the pale part.
                canvas.Melt(new(-16, 0), new(-4, 0), () => canvas.DrawForm(skin, new(-18, -14), new(10, -15), new(34, -8), new(50, 0), new(34, 8), new(8, 12), new(-18, 14)));
            },
            ["tailFin"] = canvas =>
            {
                // Skin first and fin over it, the other way round from the tail, so the fin's edge
                // stays whole.
                canvas.DrawForm(skin, new(-10, -7), new(8, -4), new(26, -14), new(36, -26), new(35, -12), new(22, 4), new(2, 8), new(-10, 7));
                canvas.DrawFin(fin, new(2, 0), new(20, -20), new(34, -32), new(42, -24), new(38, -8), new(24, 8));
            },
            ["lure"] = canvas =>
            {
                // Each whisker ends in a spark.
                foreach (var (x, y, bend) in new[] { (-40f, 12f, 16f), (-34f, -24f, -12f), (-24f, 30f, 20f) })
                {
                    // The middle point sits at half the length but takes its height from bend. The
                    // first whisker passes (-20, 4.8) on its way to (-40, 12).
                    canvas.DrawLine("#F4E08A", 3, new(0, 0), new(x * 0.5f, bend * 0.3f), new(x, y));
                    canvas.DrawGlow(new(x, y), 11, 11, SKColor.Parse("#C8B4FF").Fade(0.85f));
                    // A zigzag 12 wide around the whisker's end, drawn last so that its white lies
                    // on the glow.
                    canvas.DrawLine("#FFFFFF", 2, new(x - 6, y - 5), new(x - 1, y - 1), new(x + 1, y - 4), new(x + 6, y + 4));
                }
            },
            ["body"] = canvas =>
            {
                canvas.DrawFin(fin, new(6, -8), new(-20, -28), new(2, -34), new(24, -30), new(44, -20));
                canvas.DrawForm(skin, new(-62, -2), new(-54, -14), new(-36, -20), new(-8, -19), new(20, -18), new(46, -17), new(48, 9), new(20, 14), new(-10, 16), new(-34, 12), new(-50, 6));
                // Shares the points (20, 14), (-10, 16) and (-34, 12) with the skin above, so both
                // outlines must change together.
                canvas.Melt(new(0, 2), new(0, 10), () => canvas.DrawForm(belly, new(-58, 2), new(-30, 5), new(46, 4), new(46, 10), new(20, 14), new(-10, 16), new(-34, 12)));
                foreach (var x in new[] { -6f, 10f, 26f })
                {
                    // Marks of lightning 16 apart. They reach from -12 down to 5, across the upper
                    // edge of the belly, and so must follow it.
                    canvas.DrawLine("#C8B4FF", 2.4f, new(x, -12), new(x + 4, -5), new(x, -3), new(x + 6, 5));
                }

                canvas.DrawEye(new(-42, -8), 4.4f, "#FFF08A", true);
                canvas.DrawLine("#1E2048", 2.4f, new(-50, -11), new(-42, -14.4f), new(-35, -11));
            },
            ["jaw"] = canvas =>
            {
                // Gullet, lip, then teeth, each over the last. The teeth rise from the lip to -5.
                canvas.DrawForm(["#8A3A5A", "#5A2040"], new(-20, -2), new(-4, -4), new(8, 2), new(-4, 7), new(-18, 4));
                canvas.DrawForm(belly, new(-22, 0), new(-6, 4), new(8, 2), new(8, 9), new(-8, 11), new(-21, 6));
                foreach (var x in new[] { -18f, -12f, -6f })
                {
                    canvas.DrawForm(["#FFFDF2", "#D8D8C4"], new(x, 2), new(x + 1.6f, -5), new(x + 4, 3));
                }
            },
            ["nearFin"] = canvas => canvas.DrawFin(fin, new(0, 0), new(14, -4), new(20, 6), new(14, 16)),
        });
    }

    /// <summary>It was a fish before there was a sea. When it remembers its wings, winds begin.</summary>
    public static Puppet AncientKun()
    {
        // Night colours the tail and body, belly the underside and jaw, and wing the tail fin,
        // back fin and feathers.
        string[] night = ["#4F78B0", "#24447E", "#141F4A"], belly = ["#F4E2A8", "#C8A050"], wing = ["#F4DFA0", "#8FC4C8", "#2F5E96"];
        return new SwimRig(66, 48, new(76, -4), 36, new(-4, 2), new(-56, 16)) { Spring = 0.6f }.Make(new()
        {
            ["tail"] = canvas => canvas.Melt(new(-26, 0), new(-8, 0), () => canvas.DrawForm(night, new(-30, -32), new(4, -18), new(40, -9), new(40, 8), new(4, 16), new(-30, 34))),
            ["tailFin"] = canvas =>
            {
                canvas.DrawFin(wing, new(-2, 0), new(20, -52), new(40, -56), new(50, -36), new(40, -12), new(46, 8), new(40, 28), new(22, 34));
            },
            ["body"] = canvas =>
            {
                canvas.DrawFin(wing, new(10, -30), new(-30, -66), new(-4, -78), new(24, -74), new(48, -60), new(68, -40));
                // One path serves as the skin's shape and as the clip for the sky, so the stars
                // end exactly where the skin does.
                using var body = Spline.Through(true, new(-100, -2), new(-90, -26), new(-56, -44), new(-6, -50), new(44, -44), new(80, -30), new(86, 12), new(50, 38), new(0, 48), new(-50, 42), new(-78, 20));
                canvas.DrawForm(body, night);
                // The clip holds only for the sky. It must be gone before the whisker below, which
                // runs out to (-114, 46) and would be cut off.
                canvas.Save();
                canvas.ClipPath(body, SKClipOperation.Intersect, true);
                DrawSky(canvas);
                canvas.Restore();
                // Comes after the sky so that it covers stars low on the body.
                canvas.Melt(new(0, 14), new(0, 28), () => canvas.DrawForm(belly, new(-94, 6), new(-40, 16), new(70, 16), new(46, 39), new(0, 48), new(-50, 42), new(-78, 20)));
                canvas.DrawEye(new(-64, -8), 7, "#FFE9A0");
                canvas.DrawLine("#F4DFA0", 3, new(-76, -18), new(-64, -23), new(-52, -18));
                canvas.DrawLine("#F4DFA0", 4, new(-94, 4), new(-106, 16), new(-102, 34), new(-114, 46));
            },
            ["jaw"] = canvas => canvas.DrawForm(belly, new(-44, -12), new(-20, -2), new(20, -4), new(30, 8), new(6, 24), new(-20, 20), new(-40, 4)),
            ["nearFin"] = canvas =>
            {
                // Five feathers fan out from one root, from 112 long at -66 degrees to 62 at -6.
                // The longest go first and lie underneath. Each turn is undone before the next.
                foreach (var (turn, length) in new[] { (-66f, 112f), (-50f, 104f), (-35f, 92f), (-20f, 78f), (-6f, 62f) })
                {
                    canvas.Save();
                    canvas.RotateDegrees(turn);
                    canvas.DrawForm(wing, new(-6, 6), new(length * 0.3f, -9), new(length * 0.8f, -8), new(length, 0), new(length * 0.7f, 8), new(4, 12));
                    canvas.DrawLine("#F4DFA0", 1.8f, new(length * 0.15f, 0), new(length * 0.92f, -1));
                    canvas.Restore();
                }
            },
        }).Scale(1.1f);
    }

    /// <summary>Stars and clouds, as they were on the first night.</summary>
    private static void DrawSky(SKCanvas canvas)
    {
        // A new generator with a fixed seed on every call puts the stars in the same places each
        // time. A shared one would make them jump from frame to frame.
        var random = new Random(8);
        using var stars = new Ink();
        for (var i = 0; i < 70; i++)
        {
            var size = random.Next(0.5f, 1.6f);
            // The box spans about the body's width, but only from its back down to 16, near the
            // top of the belly. Size, x and y are drawn in that order; changing it moves every
            // star.
            stars.Dot(new(random.Next(-90, 84), random.Next(-48, 16)), size, size);
        }

        stars.Draw(canvas, Palette.Mist.Fade(0.9f));
        foreach (var (x, y, width) in new[] { (-10f, -8f, 62f), (52f, 4f, 54f), (24f, -28f, 44f) })
        {
            // The width, cut to a whole number, is passed a second time: 62, 54 and 44. Each cloud
            // thus gets the same values in every frame.
            canvas.DrawCloud(new(x, y), width, (int)width, SKColor.Parse("#8FB4D8"));
        }
    }
}
