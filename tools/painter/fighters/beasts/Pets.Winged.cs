/*
 * Builds two birds, a crane and a kite's chick, by handing a bird rig painters keyed by part name.
 * The wings and tails of both go through DrawFeathers, which fans feathers out from the part's
 * joint. On the wings the feathers are laid down first and a smooth form then covers their roots.
 * The heads are layered in the same way, so moving a call changes what hides what.
 */
using Cangming.Painter.People;

namespace Cangming.Painter.Fighters;

public static partial class Pets
{
    /// <summary>A crane with feathers of snow, which do not melt.</summary>
    public static Puppet Crane()
    {
        string[] white = ["#FFFFFF", "#F0F3F0", "#C9D8DE"], ink = ["#4A5260", "#23262F"];
        return new BirdRig(62, new(-14, -6), new(2, -8), new(20, -2), 46).Make(new()
        {
            ["shadow"] = canvas => canvas.DrawShadow(new(-26, -4, 28, 4), 2.4f),
            ["nearLeg"] = canvas =>
            {
                // The toes end at y 46, the same as the rig's last number, and the kite's end at
                // 13 likewise; alter a leg's length in both places.
                canvas.DrawLine("#23262F", 6.4f, new(0, 0), new(2, 22), new(-1, 45));
                canvas.DrawLine("#23262F", 4.4f, new(-12, 46), new(-4, 45), new(6, 46));
            },
            ["tail"] = canvas => canvas.DrawFeathers(ink, 5, 30, 60, 108),
            ["body"] = canvas => canvas.DrawForm(white, new(-22, -4), new(-12, -13), new(6, -14), new(22, -6), new(26, 2), new(12, 12), new(-8, 13), new(-20, 6)),
            ["nearWing"] = canvas =>
            {
                canvas.DrawFeathers(ink, 7, 66, 10, 66);
                // The white fan is shorter, 48 against 66, and lies over the dark one, so the dark
                // feathers show mainly as tips.
                canvas.DrawFeathers(white, 7, 48, 4, 70);
                canvas.DrawForm(white, new(-6, -4), new(6, -10), new(26, -10), new(34, -2), new(22, 8), new(4, 10));
            },
            ["head"] = canvas =>
            {
                canvas.Melt(new(6, 8), new(-4, -6), () =>
                {
                    // One Ink serves three strokes in turn. The dark stroke of 13 under the light
                    // one of 10 leaves a rim along the neck, which works because each Draw uses up
                    // what was stroked before it.
                    using var neck = new Ink();
                    SKPoint[] bend = [new(4, 4), new(-8, -8), new(-6, -26), new(-12, -42), new(-20, -46)];
                    neck.Stroke(Spline.Trace(bend, 30), 13, Pressure.Even).Draw(canvas, SKColor.Parse("#23262F"));
                    neck.Stroke(Spline.Trace(bend, 30), 10, Pressure.Even).Draw(canvas, SKColor.Parse("#F4F6F2"));
                    neck.Stroke(Spline.Trace([new(-1, -14), new(-3, -26), new(-9, -38)], 20), 6).Draw(canvas, SKColor.Parse("#2E323E"));
                });
                // The beak is painted before the head so that the white form, which reaches x -30,
                // hides its root at -28; the red crown comes afterwards and lies on top.
                canvas.DrawForm(["#E8C878", "#B8863F"], new(-28, -50), new(-48, -44), new(-28, -44));
                canvas.DrawForm(white, new(-12, -40), new(-12, -50), new(-20, -55), new(-29, -51), new(-30, -45), new(-22, -40));
                canvas.DrawForm(["#D8503A", "#A5402A"], new(-14, -52), new(-20, -57), new(-28, -53), new(-20, -51));
                canvas.DrawEye(new(-22, -47.6f), 2.4f, "#3A2A20");
            },
        });
    }

    /// <summary>A kite's chick: all beak, down and appetite.</summary>
    public static Puppet Kite()
    {
        string[] down = ["#C9A882", "#96704C", "#6A4A34"], light = ["#F6EAD0", "#DCC6A0"];
        return new BirdRig(26, new(-6, -10), new(6, -4), new(18, 2), 13).Make(new()
        {
            ["shadow"] = canvas => canvas.DrawShadow(new(-22, -4, 24, 4), 2),
            ["nearLeg"] = canvas =>
            {
                canvas.DrawLine("#D89A3C", 7, new(0, -4), new(0, 12));
                canvas.DrawLine("#D89A3C", 5, new(-9, 13), new(-2, 11), new(6, 13));
            },
            ["tail"] = canvas => canvas.DrawFeathers(down, 4, 20, 50, 110),
            ["body"] = canvas =>
            {
                canvas.DrawForm(down, new(-16, -8), new(0, -17), new(16, -9), new(21, 4), new(10, 15), new(-8, 15), new(-18, 6));
                canvas.Melt(new(4, 0), new(-6, 2), () => canvas.DrawForm(light, new(-15, -4), new(-4, -6), new(2, 8), new(-8, 14), new(-16, 5)));
            },
            ["nearWing"] = canvas =>
            {
                canvas.DrawFeathers(down, 6, 36, 14, 76);
                canvas.DrawForm(down, new(-5, -3), new(6, -7), new(18, -4), new(18, 5), new(6, 8));
            },
            ["head"] = canvas =>
            {
                canvas.DrawForm(down, new(12, 2), new(13, -12), new(4, -25), new(-12, -26), new(-23, -16), new(-22, -3), new(-10, 5), new(4, 6));
                canvas.DrawTufts("#C9A882", 9, 180, new(-8, -25), new(0, -26), new(6, -23));
                // Unlike the crane's, this beak follows the head, so its root at x -16 sits on top
                // of the down.
                canvas.DrawForm(["#F07A58", "#D0432E", "#8F2A20"], new(-17, -14), new(-26, -13), new(-34, -4), new(-31, 2), new(-26, -3), new(-16, -2));
                canvas.DrawLine("#6A1F1A", 1.7f, new(-29, -5), new(-22, -6), new(-15, -5));
                canvas.DrawEye(new(-17, -15), 3.2f, "#E8B840");
                canvas.DrawEye(new(-3, -14), 4.6f, "#E8B840");
                canvas.DrawGlow(new(2, -5), 5, 4, SKColor.Parse("#E88A78").Fade(0.5f));
            },
        });
    }

    /// <summary>Feathers side by side that spread from the origin, so many and so long, between two angles from the right downwards.</summary>
    private static void DrawFeathers(this SKCanvas canvas, string[] colours, int count, float length, float from, float to)
    {
        // Counts down so that the first feather, the longest, is painted last and lies on top. At
        // least two feathers are needed, because the angle is divided by count - 1.
        for (var i = count - 1; i >= 0; i--)
        {
            canvas.Save();
            // The angles passed in are shrunk to 0.8 of their size: 10 to 66 for the crane's dark
            // feathers really runs from 8 to 52.8 degrees.
            canvas.RotateDegrees((from + (to - from) * i / (count - 1)) * 0.8f);
            // With length 66 and count 7, feather 0 is 66 long and feather 6 is 66 * (1 - 2.4 /
            // 7), about 43.
            var reach = length * (1 - 0.4f * i / count);
            // The breadth follows length and not reach, so short feathers are as wide as long
            // ones.
            canvas.DrawForm(colours, new(0, -3), new(reach * 0.5f, -length * 0.085f), new(reach, 0), new(reach * 0.5f, length * 0.085f), new(0, 3));
            canvas.DrawLine(colours[^1], 1, new(reach * 0.2f, 0), new(reach * 0.9f, 0));
            canvas.Restore();
        }
    }
}
