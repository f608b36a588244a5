/*
 * Draws the main masses of hair: combed up to a knot, parted, or hanging as a fringe. Each method
 * builds one or two Tress objects from guide strands and paints them at once, keeping nothing
 * between calls. Guides are listed from left to right and run from root to tip, because Tress
 * takes the first and the last as the sides of its outline.
 */
namespace Cangming.Painter.People;

/// <summary>How the hair lies on the head.</summary>
public static class Caps
{
    /// <summary>Combed back from the whole forehead up to a knot.</summary>
    public static void DrawSwept(this SKCanvas canvas, SKPoint knot, float brow = 0, float peak = 0)
    {
        SKPoint Near(float x, float y) => new(knot.X + x, knot.Y + y);
        // Only the last point of each guide follows the knot. As y grows downwards, brow lowers
        // three roots over the forehead and peak just one of them: brow -2 and peak 3 put that
        // root at 116 - 2 + 3 = 117.
        new Tress(
            [new(101, 182), new(96, 150), new(100, 108), new(126, 80), Near(-14, 5)],
            [new(105, 146), new(106, 124), new(120, 96), new(138, 80), Near(-10, 4)],
            [new(122, 124 + brow), new(126, 110), new(138, 92), new(150, 78), Near(-4, 3)],
            [new(150, 116 + brow + peak), new(154, 102), new(158, 88), new(162, 76), Near(1, 3)],
            [new(184, 121 + brow), new(186, 106), new(182, 90), new(176, 76), Near(5, 3)],
            [new(206, 144), new(210, 120), new(202, 96), new(188, 80), Near(10, 4)],
            [new(214, 180), new(228, 150), new(226, 114), new(204, 84), Near(14, 5)],
            [new(224, 208), new(243, 166), new(240, 116), new(212, 82), Near(16, 7)])
        { Roots = 5, Seed = 3, Light = 0.42f }.Draw(canvas);
    }

    /// <summary>Parted in the middle and laid over the temples.</summary>
    public static void DrawParted(this SKCanvas canvas, float part = 147, float fullness = 0)
    {
        // The crown moves only 0.4 as far as the parting: part 147 puts it at x 155.8, part 136 at
        // 151.4.
        SKPoint front = new(part, 118), crown = new(part * 0.4f + 97, 69 - fullness);
        new Tress(
            [crown, new(122, 79 - fullness), new(97 - fullness, 110), new(89 - fullness, 156), new(97, 200)],
            [Shapes.Middle(front, crown), new(122, 96), new(101, 124), new(94, 164), new(98, 201)],
            [front, new(130, 122), new(115, 140), new(106, 166), new(101, 196)])
        { Roots = 0, Seed = 5, Light = 0.45f }.Draw(canvas);
        // Starts from the same three points as the left side, so the two meet along the parting.
        new Tress(
            [front, new(169, 120), new(193, 137), new(208, 164), new(219, 198)],
            [Shapes.Middle(front, crown), new(186, 92), new(218, 118), new(228, 160), new(225, 204)],
            [crown, new(200, 76 - fullness), new(234 + fullness, 107), new(244 + fullness, 158), new(228, 212)])
        { Roots = 0, Seed = 6, Light = 0.45f }.Draw(canvas);
    }

    /// <summary>A fringe over the forehead; its hairs fall from the crown.</summary>
    public static void DrawFringe(this SKCanvas canvas, float length, float left = 106, float right = 204)
    {
        // The inner tips stand at thirds between left and right: about 138.7 and 171.3 for 106 and
        // 204.
        new Tress(
            [new(150, 84), new(124, 98), new(left, 150 + length)],
            [new(154, 84), new(143, 104), new((left * 2 + right) / 3, 154 + length)],
            [new(158, 84), new(165, 104), new((left + right * 2) / 3, 155 + length)],
            [new(164, 84), new(190, 100), new(right, 152 + length)])
        { Seed = 8, Light = 0.55f }.Draw(canvas);
    }
}
