/*
 * Builds a wolf on a BeastRig, from the legs of Legs.Of and four named parts: body, tail, head and
 * jaw. A part's painter lays down the large shapes first, then tufts, spots and lines on top, all
 * in the part's own coordinates.
 */
namespace Cangming.Painter.Fighters;

public static partial class Beasts
{
    /// <summary>A wolf of the reefs: wet slate fur, barnacles, foam on its neck.</summary>
    public static Puppet ReefWolf()
    {
        string[] fur = ["#8FA6AE", "#5F7A88", "#3F5566"];
        string[] belly = ["#C9D4D0", "#9FB0B0"];
        // The 46 and 22 appear both in the rig and in Legs.Of, and should change together.
        return new BeastRig(46, 24, 24, new(-30, -10), new(34, -8), 22).Make(Legs.Of(fur, fur, 10, 46, 22, true).With(
            ("body", canvas =>
            {
                canvas.DrawPelt(fur, new(-38, -6), new(-30, -20), new(-8, -18), (new(16, -18)), new(34, -14), new(40, 0), new(32, 14), new(14, 8), new(-10, 13), new(-30, 16), new(-40, 6));
                canvas.DrawTufts("#3F5566", 10, 40, new(-30, -19), new(-10, -18), new(12, -18));
                canvas.DrawTufts("#9FB4B8", 9, 60, new(-38, 0), new(-28, 8), new(-20, 14));
                canvas.DrawSpots("#E4E0CC", (12, -10, 3), (18, -7, 2.2f), (8, -5, 1.8f), (24, -9, 1.8f));
            }
        ),
            ("tail", canvas =>
            {
                canvas.DrawPelt(fur, new(-4, -5), new(12, -8), new(30, 2), new(44, 20), new(40, 26), new(22, 18), new(6, 8), new(-4, 5));
                canvas.DrawTufts("#C9D4D0", 9, 20, new(30, 12), new(40, 24));
            }
        ),
            ("head", canvas =>
            {
                // The far ear comes before the head, which covers its root; the near ear comes
                // after and lies on top.
                canvas.DrawPelt(fur, new(-14, -30), new(-9, -46), new(-1, -30));
                canvas.DrawPelt(fur, new(10, 12), new(14, -10), new(4, -28), new(-10, -32), new(-22, -26), new(-30, -16), new(-48, -10), new(-50, -4), new(-42, -1), new(-24, 0), new(-14, 12), new(-4, 20));
                canvas.DrawPelt(fur, new(-4, -28), new(3, -46), new(9, -26));
                canvas.DrawForm(belly, new(-20, 0), new(-8, -4), new(2, 4), new(-4, 16), new(-14, 10));
                canvas.DrawTufts("#C9D4D0", 10, 30, new(-8, 4), new(0, 14), new(6, 18));
                // The nose sits on the tip of the muzzle, between (-48, -10) and (-50, -4), and
                // must move with it.
                canvas.DrawSpots("#141418", (-49, -8, 3.4f));
                canvas.DrawLine("#1E2A34", 1.7f, new(-46, -3), new(-34, -2), new(-24, -5));
                canvas.DrawEye(new(-24, -17), 3, "#E8C24A", true);
                canvas.DrawLine("#1E2A34", 2.2f, new(-29, -22), new(-22, -22), new(-17, -18));
            }
        ),
            ("jaw", canvas =>
            {
                // The red of the mouth goes first. The lower jaw then covers its lower part and
                // leaves a strip open above.
                canvas.DrawForm(["#7F2F34", "#5A2228"], new(-42, -2), new(-24, -4), new(-14, 4), new(-26, 6), new(-40, 3));
                canvas.DrawForm(belly, new(-42, 0), new(-26, 3), new(-12, 2), new(-12, 10), new(-28, 9), new(-41, 4));
                foreach (var x in new[] { -38f, -33f, -28f })
                {
                    // Teeth are painted last, with roots on the upper edge of the jaw and points
                    // at y -5. They are 3.4 wide and stand 5 apart, which leaves gaps of 1.6.
                    canvas.DrawForm(["#FBF8EC", "#E4DFCC"], new(x, 1), new(x + 1.6f, -5), new(x + 3.4f, 1.6f));
                }
            }
        )));
    }
}
