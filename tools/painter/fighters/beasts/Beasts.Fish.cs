/*
 * Builds four sea beasts as puppets. Each method gives a SwimRig its measures and a dictionary of
 * painters keyed by limb name, and the rig's Make returns the finished puppet. A painter draws
 * around its own zero point, with the head towards negative x and up towards negative y. Within a
 * painter the order of calls is the order of layers: back fins first, then skin, belly, eye and
 * teeth. Colours are held in arrays that several painters of one beast share.
 */
using Cangming.Painter.People;

namespace Cangming.Painter.Fighters;

/// <summary>What comes out of the sea to fight.</summary>
public static partial class Beasts
{
    /// <summary>It steals the lamps of fishermen and wears them on its brow.</summary>
    public static Puppet LampThief()
    {
        // Skin serves the tail, body and jaw, so that the pieces pass for one animal; fin serves
        // all three fins. A change here recolours them together.
        string[] skin = ["#6C8FA8", "#3F5F80", "#263E5C"], fin = ["#8FC0C4", "#4A8298"];
        // Lure and the "lure" painter belong together: the other beasts in this group set neither.
        return new SwimRig(36, 30, new(28, 2), 14, new(6, 10), new(-12, 8)) { Lure = new(-6, -24) }.Make(new()
        {
            ["lure"] = canvas =>
            {
                // The rod rises, bends forward and comes down at (-35, -16), where the lamp hangs.
                // Everything below is centred on x = -35, so to move the lamp, shift the rod's end
                // and all those points alike.
                canvas.DrawLine("#263E5C", 5, new(0, 4), new(-2, -16), new(-16, -30), new(-32, -26), new(-35, -16));
                // The glow comes before the lamp so that it shines around the paper and does not
                // wash it out.
                canvas.DrawGlow(new(-35, -4), 30, 30, SKColor.Parse("#FFC050").Fade(0.8f));
                canvas.DrawForm(["#FFE39A", "#E8602F", "#B8382A"], new(-44, -4), new(-41, -13), new(-29, -13), new(-26, -4), new(-29, 5), new(-41, 5));
                // Three ribs make the paper look round: the middle one is straight, and the outer
                // two bow by 2 to either side, to -41 and -29.
                canvas.DrawLine("#8F2A20", 1.3f, new(-35, -13), new(-35, -4), new(-35, 5));
                canvas.DrawLine("#8F2A20", 1.3f, new(-39, -12), new(-41, -4), new(-39, 5));
                canvas.DrawLine("#8F2A20", 1.3f, new(-31, -12), new(-29, -4), new(-31, 5));
                canvas.DrawLine("#E3B850", 4, new(-39, -14), new(-35, -14.6f), new(-31, -14));
                canvas.DrawLine("#E3B850", 2.4f, new(-35, 5), new(-36, 11), new(-34, 16));
            },
            ["tail"] = canvas => canvas.DrawForm(skin, new(-12, -13), new(4, -8), new(17, -5), new(17, 5), new(4, 8), new(-12, 12)),
            ["tailFin"] = canvas => canvas.DrawFin(fin, new(-3, 0), new(14, -19), new(22, -11), new(25, 0), new(22, 11), new(14, 18)),
            ["body"] = canvas =>
            {
                // The fin goes first, so that the skin covers its foot at (6, -20), which lies
                // inside the back.
                canvas.DrawFin(fin, new(6, -20), new(-4, -36), new(8, -41), new(20, -37), new(29, -26));
                canvas.DrawForm(skin, new(-38, -2), new(-30, -20), new(-10, -30), new(14, -27), new(30, -12), new(32, 6), new(20, 20), new(-4, 24), new(-18, 16), new(-26, 6));
                canvas.DrawSpots("#8FB4C4", (8, -16, 2.4f), (16, -10, 2), (20, 0, 2.2f), (6, -6, 1.8f), (14, 8, 2), (24, -6, 1.4f));
                // Each pair is the root of an upper tooth, and the roots sink from 0 to 12 along
                // the edge of the mouth. The first tooth runs from (-36, -2) down to its tip at
                // (-34.6, 11).
                foreach (var (x, y) in new[] { (-36f, 0f), (-30f, 3f), (-24f, 7f), (-18f, 12f) })
                {
                    canvas.DrawForm(["#FFFDF2", "#D8D8C4"], new(x, y - 2), new(x + 1.4f, y + 11), new(x + 5.4f, y + 1));
                }

                canvas.DrawEye(new(-14, -11), 7, "#F0D860");
                canvas.DrawLine("#16263C", 3, new(-24, -17), new(-14, -21), new(-5, -18));
            },
            ["jaw"] = canvas =>
            {
                // Dark gullet first, then the lip over its lower half, then the teeth on the lip.
                // In another order the gullet would cover them.
                canvas.DrawForm(["#7A2F44", "#4A1C30"], new(-24, 0), new(-8, -4), new(10, 4), new(0, 14), new(-18, 10));
                canvas.DrawForm(skin, new(-30, 4), new(-24, 12), new(-8, 14), new(12, 8), new(14, 20), new(-2, 25), new(-20, 21), new(-31, 12));
                foreach (var x in new[] { -28f, -21f, -13f, -5f })
                {
                    // Lower teeth point up: from roots at 11 and 13 to a tip at -3, leaning back
                    // by 2.
                    canvas.DrawForm(["#FFFDF2", "#D8D8C4"], new(x, 11), new(x + 2, -3), new(x + 5, 13));
                }
            },
            ["nearFin"] = canvas => canvas.DrawFin(fin, new(0, 0), new(14, -8), new(19, 2), new(18, 12), new(9, 17)),
        });
    }

    /// <summary>A shark whose tail cuts ropes, nets and, once, a treaty.</summary>
    public static Puppet ScissorShark()
    {
        // Steel is kept for the tail's blades. Belly is used by both body and jaw, so the pale
        // underside runs on when the mouth moves.
        string[] skin = ["#8FA9B8", "#5A7890", "#3F5A72"], steel = ["#F2F6F4", "#B4C4CA", "#7A909C"], belly = ["#F4F2E4", "#D4DAD4"];
        return new SwimRig(32, 24, new(48, -2), 24, new(-8, 12), new(-34, 7)).Make(new()
        {
            ["tail"] = canvas => canvas.DrawForm(skin, new(-16, -14), new(10, -7), new(26, -4), new(26, 4), new(8, 8), new(-16, 11)),
            ["tailFin"] = canvas =>
            {
                // The two blades cross at their roots, as scissors do: the upper one ends at y = 6
                // and the lower one at -5. The gem is drawn after both and sits on the crossing
                // like a rivet.
                canvas.DrawForm(steel, new(-2, 0), new(8, -14), new(30, -42), new(34, -46), new(26, -20), new(14, -2), new(4, 6));
                canvas.DrawForm(steel, new(-2, 0), new(8, 12), new(28, 34), new(33, 38), new(26, 16), new(14, 0), new(4, -5));
                canvas.DrawGem(new(4, 0), 3.4f, Palette.DeepGold);
                canvas.DrawLine("#FFFFFF", 1.6f, new(12, -14), new(22, -28), new(31, -42));
            },
            ["body"] = canvas =>
            {
                // The back fin's foot, at -18 and -16, lies under the back's edge at about -23, so
                // the skin drawn next hides the seam.
                canvas.DrawForm(skin, new(-4, -18), new(6, -42), new(16, -44), new(20, -16));
                canvas.DrawForm(skin, new(-66, -2), new(-48, -16), new(-18, -24), new(16, -22), new(46, -12), new(52, 2), new(36, 12), new(4, 19), new(-24, 18), new(-36, 10), new(-58, 6));
                // The belly follows the skin's lower outline and shares points with it, such as
                // (-24, 18) and (-36, 10). When one shape changes, change the other, or the belly
                // will stick out or leave a dark rim.
                canvas.Melt(new(0, 0), new(0, 9), () => canvas.DrawForm(belly, new(-62, 2), new(-36, 4), new(0, 6), new(44, 4), new(30, 13), new(0, 19), new(-24, 18), new(-36, 10), new(-56, 6)));
                for (var i = 0; i < 4; i++)
                {
                    // Four gill slits at x = -20, -14, -8 and -2, each bowed 3 towards the tail.
                    canvas.DrawLine("#2F4456", 2, new(-20 + i * 6, -8), new(-17 + i * 6, 0), new(-20 + i * 6, 8));
                }

                canvas.DrawEye(new(-44, -7), 3.4f, "#D8DCA0", true);
                canvas.DrawLine("#2F4456", 2.4f, new(-50, -12), new(-43, -12.6f), new(-37, -9));
                foreach (var x in new[] { -58f, -52f, -46f, -40f })
                {
                    // Teeth are 5 wide and stand 6 apart, which leaves a gap of 1. They hang from
                    // 4 to 11.
                    canvas.DrawForm(["#FFFDF2", "#D8D8C4"], new(x, 4), new(x + 2.4f, 11), new(x + 5, 5));
                }
            },
            ["jaw"] = canvas =>
            {
                // The gullet lies under the lip and is a little shorter in front, so it shows only
                // above it.
                canvas.DrawForm(["#8A3A44", "#5A2430"], new(-22, -2), new(-6, -4), new(8, 2), new(-4, 8), new(-18, 6));
                canvas.DrawForm(belly, new(-24, 1), new(-8, 4), new(10, 2), new(10, 11), new(-8, 12), new(-22, 7));
            },
            ["nearFin"] = canvas => canvas.DrawForm(skin, new(-8, -4), new(8, -4), new(16, 12), new(25, 29), new(8, 22), new(-4, 10)),
        });
    }

    /// <summary>It flies on blades. What it meets in the air, it meets once.</summary>
    public static Puppet BladeFish()
    {
        // Blade colours the tail fin, back fin and wings, which sets everything that cuts apart
        // from the skin.
        string[] skin = ["#BFE0E4", "#5FA4BC", "#2F6C94"], blade = ["#FFFFFF", "#C4DCE4", "#7FA4B8"], belly = ["#FBF8EC", "#DCE4E0"];
        return new SwimRig(70, 13, new(34, 0), 14, new(-8, -2), new(-32, 3)) { Spring = 1.3f }.Make(new()
        {
            ["tail"] = canvas => canvas.DrawForm(skin, new(-10, -8), new(8, -4), new(16, -3), new(16, 3), new(8, 4), new(-10, 7)),
            ["tailFin"] = canvas =>
            {
                canvas.DrawForm(blade, new(-2, -2), new(12, -12), new(25, -28), new(20, -8), new(8, 2));
                canvas.DrawForm(blade, new(-2, 2), new(12, 10), new(22, 22), new(18, 5), new(8, -2));
            },
            ["body"] = canvas =>
            {
                canvas.DrawForm(blade, new(4, -10), new(14, -26), new(28, -30), new(22, -8));
                // The outline is kept as a path because both the skin and the scales need it;
                // drawn from one path, they cannot drift apart. It is released when the painter
                // ends.
                using var body = Spline.Through(true, new(-50, 0), new(-40, -9), new(-16, -14), new(14, -12), new(34, -6), new(36, 4), new(16, 10), new(-14, 12), new(-38, 7));
                canvas.DrawForm(body, skin);
                canvas.DrawScales(body, 5, "#2F6C94", 0.6f);
                canvas.Melt(new(0, 0), new(0, 6), () => canvas.DrawForm(belly, new(-46, 2), new(-16, 4), new(32, 2), new(14, 10), new(-14, 12), new(-38, 7)));
                canvas.DrawEye(new(-34, -2), 4.4f, "#E8D47A");
            },
            ["jaw"] = canvas => canvas.DrawForm(belly, new(-16, -2), new(-2, -1), new(6, 2), new(-2, 5), new(-14, 2)),
            ["nearFin"] = canvas =>
            {
                // Wings of steel that spread backwards.
                foreach (var (turn, length) in new[] { (-64f, 62f), (-46f, 56f), (-28f, 46f) })
                {
                    // Save and Restore keep the turns from adding up; without them the second
                    // blade would stand at -110 degrees and not at -46.
                    canvas.Save();
                    // A blade is drawn along positive x and a negative turn lifts it. The first,
                    // 62 long at -64 degrees, has its tip roughly 25 back and 57 up.
                    canvas.RotateDegrees(turn);
                    // Points are shares of the length, so all three blades keep one shape. The
                    // longest comes first and the shorter ones lie over it.
                    canvas.DrawForm(blade, new(-4, 3), new(length * 0.4f, -6), new(length, -3), new(length * 0.6f, 4), new(4, 7));
                    canvas.DrawLine("#FFFFFF", 1.4f, new(length * 0.2f, 0), new(length * 0.9f, -2));
                    canvas.Restore();
                }
            },
        });
    }

    /// <summary>A carp that swallows boats. People say there is a street in its belly, with shops.</summary>
    public static Puppet BoatCarp()
    {
        // Gold is used for the tail, the body and the face, belly for the underside and the lower
        // lip.
        string[] gold = ["#F8C878", "#E0843C", "#B8482A"], fin = ["#F4A860", "#C8502F"], belly = ["#FFF4DC", "#F0D8A8"];
        return new SwimRig(52, 44, new(58, 0), 22, new(-6, 26), new(-46, 16)) { Spring = 0.7f }.Make(new()
        {
            ["tail"] = canvas => canvas.DrawForm(gold, new(-20, -26), new(8, -14), new(26, -9), new(26, 9), new(8, 14), new(-20, 24)),
            ["tailFin"] = canvas => canvas.DrawFin(fin, new(-4, 0), new(20, -40), new(36, -36), new(38, -18), new(30, 0), new(40, 16), new(36, 34), new(18, 38)),
            ["body"] = canvas =>
            {
                // Starts at (4, -34), well inside the back's edge at -46, so the body covers the
                // fin's foot.
                canvas.DrawFin(fin, new(4, -34), new(-26, -56), new(-8, -66), new(14, -64), new(34, -54), new(52, -36));
                using var body = Spline.Through(true, new(-76, -4), new(-66, -24), new(-34, -42), new(6, -46), new(44, -32), new(64, -12), new(64, 14), new(36, 34), new(-4, 42), new(-36, 34), new(-50, 16));
                canvas.DrawForm(body, gold);
                canvas.DrawScales(body, 14, "#A8442A", 0.75f);
                // The last three points are the body's own, so the belly ends exactly on its
                // outline. Move them together.
                canvas.Melt(new(0, 16), new(0, 30), () => canvas.DrawForm(belly, new(-48, 18), new(0, 24), new(58, 16), new(36, 34), new(-4, 42), new(-36, 34)));
                // The face is laid over scales and belly, which leaves it smooth. It begins with
                // the body's first two points, so that the snout's edge stays the same.
                canvas.DrawForm(gold, new(-76, -4), new(-66, -24), new(-38, -40), new(-26, -24), new(-24, 4), new(-32, 28), new(-46, 18), new(-56, 6));
                canvas.DrawEye(new(-50, -16), 7, "#FFF0B0");
                canvas.DrawLine("#7A2C1C", 3, new(-28, -28), new(-23, -6), new(-30, 20));
                canvas.DrawLine("#B8482A", 4, new(-70, -4), new(-82, 6), new(-80, 20), new(-88, 30));
            },
            ["jaw"] = canvas =>
            {
                // Gullet, boat and lip are three layers: the boat lies on the dark mouth and the
                // lip comes last, in front of whatever part of the hull reaches down to it.
                canvas.DrawForm(["#8A2F2C", "#4F1A1E"], new(-26, -12), new(-6, -14), new(12, 2), new(-4, 16), new(-22, 10));
                // A boat that has not noticed yet.
                canvas.DrawBoat(new(-16, -3), 24, false);
                canvas.DrawForm(belly, new(-32, 2), new(-22, 6), new(0, 4), new(18, 0), new(20, 18), new(2, 24), new(-20, 18), new(-32, 10));
            },
            ["nearFin"] = canvas => canvas.DrawFin(fin, new(-2, -4), new(26, -8), new(36, 6), new(34, 20), new(20, 28)),
        });
    }
}
