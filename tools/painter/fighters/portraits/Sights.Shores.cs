/*
 * Paints three relics that lie on or near the shore, and holds the sandbank that two of them stand
 * on. The methods expect the square of 160 units that the rest of the class sets up, and are
 * reached through its relics table. Both wrecks are drawn level and tilted as a whole by turning
 * the canvas; Restore ends the tilt before the near foam is painted.
 */
using Cangming.Painter.People;

namespace Cangming.Painter.Fighters;

public sealed partial class Sights
{
    /// <summary>
    /// Tones from light to dark, in the order in which DrawForm is given them elsewhere in this
    /// class.
    /// </summary>
    private static readonly string[] planks = ["#C08A5A", "#8A5A38", "#5A3A26"], sand = ["#F0DCA8", "#D8BC80", "#B8965A"];

    /// <summary>
    /// The width is counted from the middle to one side: 66 spans 14 to 146, and 72 spans 8 to 152.
    /// The uneven factors keep the two sides from mirroring each other.
    /// </summary>
    private static void Bank(SKCanvas canvas, float width = 66) =>
        canvas.DrawForm(sand, new(80 - width, 134), new(80 - width * 0.6f, 122), new(80, 118), new(80 + width * 0.7f, 121), new(80 + width, 133), new(80 + width * 0.4f, 144), new(80 - width * 0.5f, 145));

    /// <summary>Lacquer peels, curtains still blow, and the wine on the table is warm.</summary>
    private static void PleasureBoat(SKCanvas canvas)
    {
        Bank(canvas);
        canvas.Save();
        // Turns about a point in the hull, so the boat tilts where it lies instead of swinging
        // away; the bank, painted before, stays level.
        canvas.RotateDegrees(-6, 80, 120);
        canvas.DrawPavilion(new(84, 112), 74, 2, SKColor.Parse("#2F7A68"));
        // The hull follows the pavilion and covers its foot.
        canvas.DrawForm(["#D8604C", "#A03A30", "#6A2420"], new(10, 96), new(24, 108), new(80, 112), new(134, 106), new(152, 88), new(144, 118), new(124, 132), new(40, 132), new(20, 120));
        canvas.DrawLine("#E3C067", 3, new(14, 102), new(40, 116), new(80, 119), new(126, 114), new(148, 96));
        foreach (var x in new[] { 48f, 66f, 102f, 120f })
        {
            canvas.DrawRibbon(SKColor.Parse("#F0D8B0"), 5, new(x, 84), new(x - 3, 94), new(x + 3, 104));
        }

        canvas.DrawForm(["#FFE39A", "#E8602F"], new(18, 84), new(25, 84), new(26, 94), new(17, 94));
        canvas.Restore();
    }

    /// <summary>Every door is open, and no hearth burns.</summary>
    private static void EmptyVillage(SKCanvas canvas)
    {
        Bank(canvas, 72);
        // Middle of the foot and width of the houses; the nearest one comes last to overlap the
        // others. All measures are shares of the width: 50 at (72, 128) gives walls from 54 to 90
        // and from 107 to 128.
        foreach (var (x, y, width) in new[] { (42f, 112f, 38f), (110f, 108f, 42f), (72f, 128f, 50f) })
        {
            canvas.DrawForm(["#E3D4B0", "#B89C74"], new(x - width * 0.36f, y - width * 0.42f), new(x + width * 0.36f, y - width * 0.42f), new(x + width * 0.36f, y), new(x - width * 0.36f, y));
            canvas.DrawForm(["#2E2622", "#1A1614"], new(x - width * 0.1f, y - width * 0.3f), new(x + width * 0.12f, y - width * 0.3f), new(x + width * 0.12f, y), new(x - width * 0.1f, y));
            // The eaves lie at 0.34 of the width, below the top of the wall at 0.42, so the roof
            // hides that edge.
            using var roof = Shapes.Straight(true, new(x - width * 0.56f, y - width * 0.34f), new(x - width * 0.2f, y - width * 0.86f), new(x + width * 0.24f, y - width * 0.86f), new(x + width * 0.56f, y - width * 0.34f));
            canvas.DrawForm(roof, "#D8BC78", "#A8864A", "#7A5C30");
            for (var i = -3; i <= 3; i++)
            {
                // Straws fan out from 0.18 of the width at the ridge to 0.45 at the eaves, within
                // the roof's slanting sides.
                canvas.DrawLine("#6A4C28", 1.2f, new(x + i * width * 0.06f, y - width * 0.84f), new(x + i * width * 0.15f, y - width * 0.36f));
            }
        }

        // Nets that nobody mends any more.
        foreach (var x in new[] { 112f, 140f })
        {
            canvas.DrawLine("#5A3A26", 4, new(x, 138), new(x, 112));
        }

        for (var i = 0; i < 5; i++)
        {
            // Ropes hang between the posts at 112 and 140 and sag by 5 in the middle.
            canvas.DrawLine("#F0E8D0", 1.1f, new(112, 114 + i * 4), new(126, 119 + i * 4), new(140, 114 + i * 4));
            canvas.DrawLine("#F0E8D0", 1.1f, new(114 + i * 6, 115), new(113 + i * 6.4f, 132));
        }
    }

    /// <summary>Its hold has seven locks; the seventh was locked from inside.</summary>
    private static void BrokenMast(SKCanvas canvas)
    {
        canvas.Save();
        canvas.RotateDegrees(9, 80, 120);
        canvas.DrawForm(planks, new(60, 104), new(66, 104), new(65, 50), new(61, 46));
        canvas.DrawForm(planks, new(60, 52), new(66, 47), new(102, 80), new(100, 85));
        canvas.DrawForm(["#D8CDB0", "#A89C84", "#7A7468"], new(70, 54), new(100, 80), new(104, 104), new(92, 96), new(84, 106), new(76, 92), new(68, 96));
        canvas.DrawForm(planks, new(108, 102), new(113, 102), new(111, 66), new(108, 66));
        canvas.DrawForm(planks, new(8, 84), new(24, 102), new(80, 108), new(128, 102), new(148, 74), new(146, 112), new(126, 136), new(40, 136), new(18, 116));
        for (var i = 0; i < 3; i++)
        {
            // Seams grow shorter towards the keel, as the hull does: the first runs from 18 to
            // 142, the last from 28 to 130.
            canvas.DrawLine("#4A2E1E", 1.8f, new(18 + i * 5, 106 + i * 8), new(80, 114 + i * 7), new(142 - i * 6, 100 + i * 10));
        }

        canvas.DrawForm(["#2A221E", "#14100E"], new(46, 118), new(60, 116), new(64, 128), new(50, 130));
        canvas.DrawForm(["#9CC070", "#4F8A58"], new(98, 108), new(112, 104), new(128, 106), new(116, 114), new(104, 120));
        canvas.Restore();
        // After Restore, so the crane does not tilt with the wreck.
        canvas.DrawCrane(new(122, 40), 34, true, 0.6f);
    }
}
