/*
 * Builds three scaled pets, two turtles and a toad, by giving a rig painters keyed by part name.
 * Both turtles go through one shared builder, which paints the animal and its shell and then calls
 * back for what that turtle carries. Coordinates count from a part's own joint with y growing
 * downwards, so negative y lies above it. Later strokes cover earlier ones, so the order of calls
 * within a painter matters.
 */
namespace Cangming.Painter.Fighters;

public static partial class Pets
{
    private static readonly string[] green = ["#A9C48A", "#7A9C66", "#55764E"], pale = ["#F0EBC8", "#D8CFA0"];

    /// <summary>A young turtle in a shell of bronze. It rings when it rains.</summary>
    public static Puppet BronzeTurtle() => Turtle(["#F0CC8A", "#B8863F", "#7A5426"], "#D9A95A", canvas =>
    {
        // These strokes use the body's coordinates, where the dome of 52 by 26 spans about -26 to
        // 26 across and rises to -26; they must stay inside it to lie on the bronze.
        canvas.DrawLine("#5F9C84", 3, new(-14, -10), new(-10, -14), new(-4, -13));
        canvas.DrawLine("#5F9C84", 2.4f, new(10, -16), new(15, -12), new(17, -7));
    });

    /// <summary>A turtle that lights the way home.</summary>
    public static Puppet LanternTurtle() => Turtle(["#8FB8A0", "#4F8A78", "#2F5F58"], "#A9C48A", canvas =>
    {
        canvas.DrawGlow(new(2, -42), 34, 32, SKColor.Parse("#FFC860").Fade(0.75f));
        canvas.DrawForm(["#8A5A34", "#5F3E24"], new(-1, -20), new(5, -20), new(4, -28), new(0, -28));
        canvas.DrawForm(["#FFE9A0", "#F4A848", "#D8682F"], new(-8, -30), new(-10, -40), new(-6, -50), new(10, -50), new(14, -40), new(12, -30));
        foreach (var x in new[] { -3f, 2f, 7f })
        {
            // The ribs bulge with the lantern: the middles of -3, 2 and 7 become -4, 2 and 8, so
            // the outer two bow out by 1 and the central one stays straight.
            canvas.DrawLine("#A84A28", 1.5f, new(x, -30), new(x * 1.2f - 0.4f, -40), new(x, -50));
        }

        canvas.DrawForm(["#A84A28", "#7A2F20"], new(-7, -50), new(11, -50), new(7, -55), new(-3, -55));
    });

    /// <summary>A toad that spits out the moon at night, and swallows it again before anybody counts.</summary>
    public static Puppet Toad()
    {
        // The legs repeat the rig's first and last numbers, 22 and 8, just as the turtles repeat
        // 26 and 9; change them in pairs.
        return new BeastRig(22, 12, 14, new(-8, -6), new(16, 2), 8) { Spring = 1.2f }.Make(Legs.Of(green, green, 9, 22, 8).With(
            ("body", canvas =>
            {
                canvas.DrawForm(green, new(-16, -12), new(0, -17), new(16, -10), new(25, 4), new(16, 13), new(-6, 14), new(-18, 8));
                canvas.DrawSpots("#4F7048", (2, -10, 2.6f), (10, -6, 3), (16, 1, 2.2f), (4, -2, 1.8f));
            }
        ),
            ("head", canvas =>
            {
                canvas.DrawForm(green, new(8, 0), new(8, -14), new(-2, -20), new(-18, -19), new(-27, -10), new(-26, 0), new(-14, 6), new(0, 6));
                canvas.DrawForm(pale, new(-26, -2), new(-14, 2), new(4, 0), new(-2, 8), new(-14, 10), new(-24, 5));
                canvas.DrawLine("#3F5A3C", 2, new(-27, -4), new(-14, 0), new(5, -3));
                foreach (var x in new[] { -18f, -1f })
                {
                    canvas.DrawForm(green, new(x - 7, -16), new(x - 5, -25), new(x + 4, -25), new(x + 7, -16), new(x, -12));
                    canvas.DrawEye(new(x - 1, -19), 4.4f, "#E8B840");
                }

                canvas.DrawGlow(new(-32, -3), 17, 17, SKColor.Parse("#FFF0B8").Fade(0.7f));
                // The moon shares its centre with the glow above and is painted after the mouth,
                // whose corner at -27 it covers, since it spans about -40 to -24.
                using var moon = Shapes.Blob(new(-32, -3), 8, 8, 0.02f, 2, 16);
                canvas.DrawForm(moon, "#FFFDEC", "#F4E4A8", "#E0C878");
                canvas.DrawGlow(new(2, -4), 5, 3.4f, SKColor.Parse("#E88A78").Fade(0.5f));
            }
        )));
    }

    /// <summary>
    /// Calls load last in the body's painter, on the same canvas, so what it draws covers the shell
    /// and moves with the body.
    /// </summary>
    private static Puppet Turtle(string[] shell, string rim, Action<SKCanvas> load)
    {
        return new BeastRig(26, 16, 15, new(-20, -2), new(22, 6), 9) { Spring = 0.55f }.Make(Legs.Of(green, green, 12, 26, 9).With(
            ("tail", canvas => canvas.DrawForm(green, new(-4, -4), new(10, 0), new(16, 6), new(4, 5), new(-4, 4))),
            ("body", canvas =>
            {
                // The belly goes first: the shell's rim hangs to 0.3 * 26 = 7.8 and covers its
                // top, leaving pale skin visible down to 12.
                canvas.DrawForm(pale, new(-22, 2), new(0, 6), new(22, 2), new(18, 12), new(-18, 12));
                canvas.DrawShell(shell, rim, 52, 26);
                load(canvas);
            }
        ),
            ("head", canvas =>
            {
                canvas.DrawForm(green, new(8, 6), new(6, -6), new(2, -20), new(-10, -26), new(-23, -20), new(-26, -9), new(-19, 0), new(-8, 3), new(-2, 10));
                canvas.DrawGlow(new(-4, -6), 5, 3.6f, SKColor.Parse("#E88A78").Fade(0.5f));
                canvas.DrawLine("#3F5A3C", 1.7f, new(-26, -8), new(-18, -5), new(-10, -8));
                canvas.DrawSpots("#3F5A3C", (-25, -13, 0.8f), (-22, -14, 0.8f));
                canvas.DrawEye(new(-20, -15), 3, "#4A3220");
                canvas.DrawEye(new(-7, -15), 4, "#4A3220");
                canvas.DrawSpots("#55764E", (-4, -22, 1.6f), (-9, -24, 1.4f), (0, -17, 1.4f));
            }
        )));
    }
}
