/*
 * Builds three serpent puppets from one recipe. A method puts its colours in a Dragons object,
 * sets up a SerpentRig with one or more necks, and hands Make six painters by position: neck link,
 * head, jaw, coil, tail and ground. DrawCoil paints the coiled body for all three, at the size
 * passed in. Within a painter, later shapes cover earlier ones, so the order of the draw calls
 * matters.
 */
using Cangming.Painter.People;

namespace Cangming.Painter.Fighters;

public static partial class Beasts
{
    /// <summary>From afar it is a row of rocks. From near, the rocks look at you.</summary>
    public static Puppet StoneSnake()
    {
        var body = new Dragons(["#B4B89C", "#7C8468", "#4F5A48"], ["#E3DCBC", "#B4A880"], ["#A8A088", "#6F6A58"], Metal.Bronze, "#E8C24A");
        string[] stone = ["#DCD8C8", "#A8A494", "#74736A"];
        // A link's second size, 27 - link * 3, equals the first size of the next link, so the neck
        // tapers without a step: 30 to 27 at link 0, 27 to 24 at link 1. The second size reaches
        // zero at link 9, so a longer neck needs a smaller step.
        return new SerpentRig(34, new SerpentRig.Neck(new(-6, -22))).Make(
            (canvas, link) => body.DrawLink(canvas, 34, 30 - link * 3, 27 - link * 3, false),
            canvas =>
            {
                // A face of stone that it wears before its own.
                canvas.DrawForm(body.Scales, new(16, 10), new(16, -16), new(2, -30), new(-16, -30), new(-24, -10), new(-14, 12));
                // Covers the front of the scaled head painted just before, so the scales show only
                // behind the mask.
                canvas.DrawForm(stone, new(-2, -36), new(-24, -34), new(-40, -20), new(-44, -4), new(-38, 10), new(-22, 16), new(-6, 10), new(2, -10));
                canvas.DrawForm(["#3A3830", "#1E1C18"], new(-37, -12), new(-30, -16), new(-25, -11), new(-31, -8));
                canvas.DrawForm(["#3A3830", "#1E1C18"], new(-18, -13), new(-10, -17), new(-5, -11), new(-12, -8));
                canvas.DrawGlow(new(-31, -12), 5, 3.4f, SKColor.Parse("#F4C850"));
                canvas.DrawGlow(new(-12, -12.4f), 5.6f, 3.4f, SKColor.Parse("#F4C850"));
                canvas.DrawLine("#4F4C42", 2.4f, new(-24, -12), new(-28, -1), new(-22, 0));
                canvas.DrawLine("#4F4C42", 2.8f, new(-34, 6), new(-25, 4), new(-14, 7));
                canvas.DrawLine("#74736A", 1.7f, new(-8, -34), new(-12, -26), new(-8, -21));
                canvas.DrawForm(["#9CC070", "#4F8A58"], new(-26, -33), new(-14, -40), new(0, -36), new(-8, -31));
            },
            canvas => canvas.DrawLine("#C8483C", 3, new(-34, 8), new(-48, 12), new(-58, 6)),
            canvas => DrawCoil(canvas, body, 34),
            canvas => canvas.DrawForm(body.Scales, new(-8, -10), new(20, -8), new(38, -18), new(52, -34), new(48, -10), new(26, 8), new(-8, 10)),
            canvas => canvas.DrawShadow(new(-72, -6, 78, 8), 4));
    }

    /// <summary>Its heads cannot agree. While they quarrel, there are storms.</summary>
    public static Puppet ThreeHeads()
    {
        var dragon = new Dragons(["#7FC4B0", "#2F8A80", "#1D5A62"], ["#FBE8B8", "#DDB466"], ["#F4A05C", "#C8442E"], Metal.Gold, "#F4C84A");
        // The link, head and jaw painters are given once and get no neck number, so the three
        // heads can differ only through the values in their Neck.
        return new SerpentRig(33, new SerpentRig.Neck(new(20, -30), 30, 1.16f), new SerpentRig.Neck(new(4, -28), 0, 0.94f), new SerpentRig.Neck(new(-16, -20), -38, 0.8f)).Make(
            (canvas, link) => dragon.DrawLink(canvas, 33, 26 - link * 2.4f, 23.6f - link * 2.4f),
            canvas => dragon.DrawHead(canvas, 52), canvas => dragon.DrawJaw(canvas, 52),
            canvas => DrawCoil(canvas, dragon, 36),
            canvas =>
            {
                // Comes before the scales so that the tip of the tail covers the roots of the
                // hair.
                canvas.DrawForm(dragon.Mane, new(48, -42), new(54, -66), new(62, -50), new(76, -54), new(68, -38), new(58, -30));
                canvas.DrawForm(dragon.Scales, new(-8, -11), new(22, -10), new(42, -24), new(52, -46), new(60, -42), new(54, -16), new(28, 8), new(-8, 11));
            },
            canvas => canvas.DrawShadow(new(-78, -6, 84, 8), 4)).Scale(1.12f);
    }

    /// <summary>Nobody has seen all of it. The sea goes around it.</summary>
    public static Puppet AbyssDragon()
    {
        var dragon = new Dragons(["#4A5A8C", "#232B58", "#0F1230"], ["#A8C4DC", "#5F7CA8"], ["#8FE4E0", "#3F8CB0"], Metal.Silver, "#8FF4E8");
        return new SerpentRig(46, new SerpentRig.Neck(new(-2, -32))).Make(
            (canvas, link) => dragon.DrawLink(canvas, 46, 42 - link * 4, 38 - link * 4),
            canvas => { canvas.DrawGlow(new(-26, -14), 40, 30, SKColor.Parse("#6FE0E0").Fade(0.35f)); dragon.DrawHead(canvas, 80); }, canvas => dragon.DrawJaw(canvas, 80),
            canvas =>
            {
                DrawCoil(canvas, dragon, 46);
                // These places are fixed and do not follow the coil size of 46, so a new size
                // means moving them too.
                foreach (var (x, y) in new[] { (-50f, -20f), (-20f, -10f), (14f, -12f), (48f, -22f), (-30f, -38f), (8f, -46f), (34f, -40f) })
                {
                    canvas.DrawGlow(new(x, y), 7, 6, SKColor.Parse("#8FF4E8").Fade(0.85f));
                }
            },
            canvas =>
            {
                canvas.DrawFin(dragon.Mane, new(56, -44), new(50, -76), new(68, -86), new(86, -76), new(92, -56));
                canvas.DrawForm(dragon.Scales, new(-10, -15), new(28, -14), new(52, -34), new(62, -62), new(72, -56), new(66, -22), new(34, 10), new(-10, 15));
            },
            canvas =>
            {
                // Water that turns around an emptiness.
                canvas.DrawGlow(default, 118, 26, SKColor.Parse("#0F1230").Fade(0.75f));
                foreach (var size in new[] { 1f, 0.8f, 0.62f })
                {
                    // An open stroke: it leaves the left end, swings below the centre to the right
                    // end and stops on the far side. The y of both ends is not scaled, so the
                    // rings shrink inwards around nearly the same level; at 0.62 the left end is
                    // at (-64.48, 2).
                    canvas.DrawLine("#8FC4DC", 2.4f, new(-104 * size, 2), new(-40 * size, 15 * size), new(50 * size, 14 * size), new(104 * size, 0), new(60 * size, -10 * size));
                }
            }).Scale(1.08f);
    }

    private static void DrawCoil(SKCanvas canvas, Dragons dragon, float size)
    {
        // Three turns, the upper ones smaller.
        foreach (var (width, y, height) in new[] { (1.15f, -0.98f, 0.5f), (1.6f, -0.52f, 0.62f), (2, 0, 0.66f) })
        {
            // Turns unit coordinates into canvas ones, with up growing against the canvas y. For
            // size 34 and the lowest turn, At(-1, 0.4) gives x -68 and y -0.264 * 34 + 4, about
            // -5. The turns run from top to bottom, so a lower one covers the underside of the one
            // above.
            SKPoint At(float x, float up) => new(x * width * size, (y - up * height) * size + 4);
            using var turn = Spline.Through(true, At(-1, 0.4f), At(-0.9f, 0.86f), At(-0.3f, 1.06f), At(0.4f, 1.04f), At(0.92f, 0.84f), At(1, 0.4f), At(0.6f, 0), At(0, -0.06f), At(-0.6f, 0));
            canvas.DrawForm(turn, dragon.Scales);
            // Scale size follows the coil, 8.84 for size 34, and the colour is the last one in
            // Scales, so that array must not be empty.
            canvas.DrawScales(turn, size * 0.26f, dragon.Scales[^1], 0.7f);
        }
    }
}
