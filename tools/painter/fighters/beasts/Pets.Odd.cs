/*
 * Makes the two pets that are not built like the others: a small dragon on a serpent's rig, and a
 * stone on a beast's rig. The dragon takes its neck, head and jaw from a Dragons record and adds
 * its own coils, tail and shadow. The stone has feet but no upper legs, and a face painted
 * straight onto its body instead of a PetHead.
 */
using Cangming.Painter.People;

namespace Cangming.Painter.Fighters;

public static partial class Pets
{
    /// <summary>A white dragon, no longer than an arm. It practises thunder in the bath.</summary>
    public static Puppet WhiteDragon()
    {
        // One record holds the colours for all the painters below, so neck, coils and tail match.
        // IsYoung gives the large eyes and stub horns.
        var dragon = new Dragons(["#FFFFFF", "#DDEBF0", "#A9C6D6"], ["#FFF6E4", "#EBD9C0"], ["#8FD0D8", "#4F9CB4"], Metal.Gold, "#3F8FB8") { IsYoung = true };
        // Each link narrows by 1.6, and its top is as wide as the foot of the next: link 0 goes
        // from 15 to 13.4, link 1 from 13.4 to 11.8. Change these numbers together, or steps
        // appear in the neck. Head and jaw must share the reach of 34.
        return new SerpentRig(15, new SerpentRig.Neck(new(-4, -14))).Make(
            (canvas, link) => dragon.DrawLink(canvas, 15, 15 - link * 1.6f, 13.4f - link * 1.6f),
            canvas => dragon.DrawHead(canvas, 34), canvas => dragon.DrawJaw(canvas, 34),
            canvas =>
            {
                // The coil further back comes first; the one in front overlaps it and alone has
                // scales drawn on it.
                canvas.DrawForm(dragon.Scales, new(-26, -6), new(-16, -18), new(4, -21), new(22, -15), new(27, -4), new(10, 2), new(-16, 2));
                using var coil = Spline.Through(true, new(-30, -3), new(-20, -10), new(0, -13), new(22, -9), new(30, -2), new(14, 4), new(-18, 4));
                canvas.DrawForm(coil, dragon.Scales);
                canvas.DrawScales(coil, 5, dragon.Scales[^1], 0.7f);
            },
            canvas =>
            {
                // The tuft is painted before the tail, whose tip then covers its roots.
                canvas.DrawForm(dragon.Mane, new(20, -22), new(26, -36), new(30, -26), new(38, -30), new(33, -20), new(26, -14));
                canvas.DrawForm(dragon.Scales, new(-4, -4), new(12, -4), new(21, -12), new(24, -22), new(28, -20), new(26, -8), new(14, 4), new(-4, 5));
            },
            canvas => canvas.DrawShadow(new(-32, -4, 36, 5), 2.4f));
    }

    /// <summary>A stone that sighs. Nobody knows why, and it will not say.</summary>
    public static Puppet Stone()
    {
        string[] rock = ["#C9CFC6", "#97A39E", "#66757A"];
        // The head's joint is at (0, 0), in the middle of the body, so the face lies on the stone.
        // The 24 and 6 are also the height and knee given to Legs.Feet.
        return new BeastRig(24, 11, 11, new(0, 0), new(0, 0), 6) { Spring = 0.8f }.Make(Legs.Feet(rock, 9, 24, 6).With(
            ("body", canvas =>
            {
                // The outline is closed and freed after each paint. Moss, flower and cracks follow
                // it and lie on top.
                using var stone = Spline.Through(true, new(-30, 8), new(-32, -8), new(-22, -26), new(-4, -36), new(16, -30), new(29, -14), new(31, 6), new(18, 15), new(-18, 15));
                canvas.DrawForm(stone, rock);
                canvas.DrawForm(["#A8CC7C", "#5F9A5C"], new(-18, -28), new(-4, -40), new(16, -35), new(24, -22), new(10, -27), new(0, -24), new(-8, -28));
                canvas.DrawFlower(new(12, -37), 5, Palette.Blossom);
                canvas.DrawLine("#4F5F64", 1.6f, new(16, -12), new(21, -4), new(17, 3), new(22, 8));
                canvas.DrawLine("#4F5F64", 1.4f, new(-27, 4), new(-23, 8), new(-25, 12));
            }
        ),
            ("head", canvas =>
            {
                // Heavy lids, and a mouth from which a sigh escapes.
                foreach (var (x, size) in new[] { (-18f, 4.2f), (-1f, 5f) })
                {
                    canvas.DrawEye(new(x, -9), size, "#5A4A3A");
                    // The lid has the colours of the rock and must come after the eye, whose upper
                    // half it covers. For size 5 it reaches from about y = -9 up to -15.5.
                    canvas.DrawForm(rock, new(x - size * 1.4f, -9), new(x - size, -9 - size * 1.3f), new(x + size, -9 - size * 1.3f), new(x + size * 1.5f, -8), new(x, -9.4f));
                }

                canvas.DrawLine("#3F4A4E", 2.4f, new(-23, -17), new(-18, -19.5f), new(-14, -19));
                canvas.DrawLine("#3F4A4E", 2.4f, new(-5, -19), new(0, -19.5f), new(6, -16));
                canvas.DrawForm(["#4A3A3C", "#2F2628"], new(-13, 2), new(-9, 0), new(-6, 3), new(-9, 6));
                canvas.DrawGlow(new(0, 0), 5, 3.4f, SKColor.Parse("#E88A78").Fade(0.45f));
                // The sigh drifts left and upwards from the mouth, and its puffs grow from 4 to 7.
                // They are half as wide again as they are high.
                foreach (var (x, y, size) in new[] { (-22f, 4f, 4f), (-31f, 0f, 5.6f), (-42f, -5f, 7f) })
                {
                    canvas.DrawGlow(new(x, y), size * 1.5f, size, Palette.Mist.Fade(0.9f));
                }
            }
        )));
    }
}
