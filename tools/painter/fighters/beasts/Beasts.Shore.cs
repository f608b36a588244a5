/*
 * Builds a crab, a frog and a turtle. The crab gives CrabRig its painters by position, while the
 * other two give BeastRig a set of named parts, starting from Legs.Of and adding tail, body or
 * head through With. Shapes are laid down from back to front inside a painter, and that order is
 * what hides stalks, roots and trunks behind skin or shell.
 */
using Cangming.Painter.People;

namespace Cangming.Painter.Fighters;

public static partial class Beasts
{
    /// <summary>It walks sideways on the crests of waves, and pinches whoever stands in the way.</summary>
    public static Puppet TideCrab()
    {
        string[] shell = ["#F4A070", "#D8583A", "#963428"], pale = ["#FBE4C4", "#EBB890"];
        // The five painters have the same shape of lambda, so only their position tells the rig
        // which part is which. Swapping two of them would still compile.
        return CrabRig.Make(
            canvas =>
            {
                // Stalks go first: their feet at y -14 lie below the shell's upper edge at y -20,
                // so the shell hides them and the eyes stand clear at y -28.
                foreach (var x in new[] { -10f, 10f })
                {
                    canvas.DrawForm(shell, new(x - 3, -14), new(x + 3, -14), new(x + 2.4f, -26), new(x - 2.4f, -26));
                    canvas.DrawEye(new(x, -28), 5.4f, "#FFE9A8");
                }

                // Mirrored about x 0; move a point on one side and its partner must move too.
                canvas.DrawForm(shell, new(-37, -4), new(-32, -14), new(-14, -20), new(14, -20), new(32, -14), new(37, -4), new(28, 10), new(12, 17), new(-12, 17), new(-28, 10));
                canvas.DrawForm(pale, new(-24, 6), new(0, 2), new(24, 6), new(11, 16), new(-11, 16));
                canvas.DrawLine("#7A2A22", 2.4f, new(-9, 7), new(-3, 10), new(3, 10), new(9, 7));
                // The sea has drawn its waves on the shell.
                foreach (var (x, y) in new[] { (-20f, -9f), (0f, -13f), (20f, -9f), (-10f, -4f), (10f, -4f) })
                {
                    // A wave rises from the left, passes its crest and turns back under it. For
                    // (-20, -9) it starts at (-27, -6), reaches x -17 and ends at (-21, -8).
                    canvas.DrawLine("#FFD8A8", 2, new(x - 7, y + 3), new(x - 3, y - 2), new(x + 3, y - 2), new(x + 2, y + 2), new(x - 1, y + 1));
                }
            },
            canvas => canvas.DrawForm(shell, new(-5, -5), new(5, -5), new(6, 10), new(4, 22), new(-4, 22), new(-6, 10)),
            canvas =>
            {
                canvas.DrawForm(shell, new(-6, -4), new(6, -4), new(16, 10), new(15, 26), new(4, 42), new(1, 40), new(3, 26), new(-4, 14));
                canvas.DrawForm(pale, new(4, 26), new(7, 22), new(6, 30));
            },
            canvas => canvas.DrawForm(pale, new(-6, 2), new(3, 4), new(0, 18), new(-1, 34), new(-10, 28), new(-12, 12)),
            canvas => canvas.DrawForm(shell, new(2, -4), new(4, 3), new(-14, 2), new(-22, 16), new(-27, 29), new(-30, 28), new(-27, 12), new(-17, -5)));
    }

    /// <summary>A frog that has sat still until corals grew on it.</summary>
    public static Puppet ReefFrog()
    {
        string[] skin = ["#9CB8A4", "#5F8A84", "#3A5F66"], belly = ["#F0E4C4", "#CDBE94"], coral = ["#F4B09C", "#D8604C"];
        // Paints one coral with its root at (x, y), reaching 2.3 times size above it. For the
        // coral at (14, -18) with size 9 the highest tip is at y -38.7.
        void Coral(SKCanvas canvas, float x, float y, float size)
        {
            using var twigs = new Ink();
            // Three twigs: a trunk that bends left, a branch that leaves it at 0.8 of size and
            // goes right, and a thinner one that starts near the bend. All measures are shares of
            // size, so the coral keeps its form when it grows.
            twigs.Flow(size * 0.42f, new(x, y), new(x, y - size), new(x - size * 0.6f, y - size * 1.9f)).Flow(size * 0.38f, new(x, y - size * 0.8f), new(x + size * 0.7f, y - size * 1.3f), new(x + size * 0.7f, y - size * 2.1f)).Flow(size * 0.3f, new(x - size * 0.3f, y - size * 1.3f), new(x + size * 0.1f, y - size * 2.3f));
            twigs.Draw(canvas, SKColor.Parse(coral[1]));
        }

        // The rig's first and last numbers, 34 and 13, come back as the last two of Legs.Of.
        // Change them together, so that legs and rig keep the same measures.
        return new BeastRig(34, 22, 24, new(-16, -8), new(26, 4), 13) { Spring = 1.2f }.Make(Legs.Of(skin, skin, 14, 34, 13).With(
            ("body", canvas =>
            {
                // Both roots lie inside the outline of the body, which is painted next and covers
                // them, so the corals seem to grow out of the back.
                Coral(canvas, 14, -18, 9);
                Coral(canvas, 28, -8, 7);
                canvas.DrawForm(skin, new(-26, -20), new(0, -28), new(26, -16), new(41, 8), new(26, 20), new(-10, 22), new(-30, 12));
                canvas.DrawSpots("#F0E4C4", (0, -18, 3), (8, -14, 2), (20, -6, 3.4f), (30, 4, 2.4f), (6, -4, 2));
            }
        ),
            ("head", canvas =>
            {
                canvas.DrawForm(skin, new(14, 2), new(14, -18), new(-2, -30), new(-28, -30), new(-43, -16), new(-42, 0), new(-22, 9), new(2, 10));
                canvas.DrawForm(belly, new(-42, -3), new(-22, 4), new(8, 1), new(-2, 14), new(-22, 17), new(-39, 9));
                canvas.DrawLine("#26444A", 2.6f, new(-44, -7), new(-22, 0), new(10, -5));
                foreach (var x in new[] { -29f, -2f })
                {
                    canvas.DrawForm(skin, new(x - 11, -26), new(x - 8, -39), new(x + 7, -39), new(x + 11, -26), new(x, -20));
                    canvas.DrawEye(new(x - 1, -30), 6.6f, "#F0A83C", true);
                    // The lid must follow the eye. The eye reaches up to y -36.6 and the lid hangs
                    // from y -40 to about -34, which cuts off its top and makes the frog look
                    // sleepy.
                    canvas.DrawForm(skin, new(x - 9, -33), new(x - 6, -40), new(x + 6, -40), new(x + 9, -33), new(x, -35));
                }
            }
        )));
    }

    /// <summary>On its back grow trees, and in the trees there are nests.</summary>
    public static Puppet IronTurtle()
    {
        string[] skin = ["#A8A88C", "#76785F", "#4F5244"], shell = ["#9AA4A8", "#5F6C74", "#343F4A"];
        // Here too the rig and Legs.Of share two numbers, 44 and 15.
        return new BeastRig(44, 32, 30, new(-42, 0), new(46, 10), 15) { Spring = 0.42f }.Make(Legs.Of(skin, skin, 24, 44, 15).With(
            ("tail", canvas => canvas.DrawForm(skin, new(-8, -8), new(16, 0), new(32, 14), new(10, 10), new(-8, 8))),
            ("body", canvas =>
            {
                // The pines come before the shell, so the shell stands in front of their trunks.
                canvas.DrawPine(new(12, -34), 62, 5);
                canvas.DrawPine(new(-16, -32), 40, 9);
                canvas.DrawForm(skin, new(-44, 4), new(0, 12), new(46, 4), new(36, 22), new(-36, 22));
                canvas.DrawShell(shell, "#76848A", 108, 44);
                foreach (var (x, y, width) in new[] { (-6f, -41f, 30f), (30f, -29f, 18f), (-32f, -27f, 14f) })
                {
                    // Here width is half the width of the moss: for (-6, -41, 30) it runs from x
                    // -36 to 24. The shoulders sit at x -18 and 9, a little uneven, so it does not
                    // look like a neat cap.
                    canvas.DrawForm(["#9CC070", "#4F8A58"], new(x - width, y + 4), new(x - width * 0.4f, y - 4), new(x + width * 0.5f, y - 4), new(x + width, y + 4), new(x, y + 2));
                }
            }
        ),
            ("head", canvas =>
            {
                canvas.DrawForm(skin, new(20, 14), new(16, -8), new(0, -20), new(-20, -22), new(-38, -14), new(-46, -2), new(-36, 6), new(-18, 6), new(0, 18));
                canvas.DrawLine("#343A30", 2.6f, new(-46, -1), new(-32, 0), new(-20, -5));
                canvas.DrawEye(new(-25, -11), 4.4f, "#E3B850", true);
                canvas.DrawForm(skin, new(-33, -13), new(-25, -20), new(-16, -14), new(-25, -13.4f));
                foreach (var x in new[] { -4f, 3f, 10f })
                {
                    // Folds of the neck, with the middle pushed 3 towards the face.
                    canvas.DrawLine("#4F5244", 1.8f, new(x, -14), new(x - 3, -2), new(x, 10));
                }

                canvas.DrawTufts("#D8DCC8", 9, -10, new(-34, 4), new(-26, 6), new(-18, 6));
            }
        )));
    }
}
