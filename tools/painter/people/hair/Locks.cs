/*
 * Turns simple measures, such as a line and a width or a foot and a height, into guide strands,
 * and lets Tress paint them. Locks and falls get two edges beside their spine; braids are a chain
 * of small tresses; buns and rings are bent guides that run along the coil. Seeds come from the
 * measures or the link number, so the same call paints the same hairs each time.
 */
namespace Cangming.Painter.People;

/// <summary>Single locks, braids, buns and rings of hair.</summary>
public static class Locks
{
    /// <summary>A lock along a line, which thins towards its tip.</summary>
    public static void DrawLock(this SKCanvas canvas, float width, params SKPoint[] spine) => Lock(width, 0.12f, spine).Draw(canvas);

    /// <summary>Loose hair that keeps most of its width.</summary>
    public static void DrawFall(this SKCanvas canvas, float width, params SKPoint[] spine) => Lock(width, 0.7f, spine).Draw(canvas);

    /// <summary>
    /// Builds the left edge, spine and right edge as three guides. The spine needs two points or
    /// more, since t divides by its length less one.
    /// </summary>
    private static Tress Lock(float width, float tip, SKPoint[] spine)
    {
        var (left, right) = (new SKPoint[spine.Length], new SKPoint[spine.Length]);
        for (var i = 0; i < spine.Length; i++)
        {
            var t = i / (spine.Length - 1f);
            // Narrow at the root, full soon after, then thinning to the tip share. A fall of width
            // 30 with four points has half widths of 3, about 14, and 10.5 at its end.
            var half = width / 2 * (tip + (1 - tip) * MathF.Pow(1 - t, 0.6f)) * MathF.Min(1, 0.2f + t * 5);
            var side = Aside(spine, i, half);
            (left[i], right[i]) = (spine[i] + side, spine[i] - side);
        }

        return new Tress(left, spine, right) { Seed = (int)(spine[0].X + width * 7), Light = 0.35f };
    }

    /// <summary>Three strands plaited into one, drawn as scales that lie over each other.</summary>
    public static void DrawBraid(this SKCanvas canvas, float width, params SKPoint[] spine)
    {
        var length = 0f;
        for (var i = 1; i < spine.Length; i++)
        {
            length += (spine[i] - spine[i - 1]).Length;
        }

        // A braid 200 long and 20 wide gets 21 links. At least one is needed for the indices
        // below, so the spine must be about half as long as the braid is wide, or longer.
        var links = (int)(length / width * 2.1f);
        var points = Spline.Trace(spine, links + 2);
        // The loose end goes under the links and runs one step past the last point.
        canvas.DrawLock(width * 0.7f, points[links - 1], points[links], points[links + 1] + (points[links + 1] - points[links]));
        // Goes from tip to root, so that each link lies over the one below it.
        for (var i = links - 1; i >= 0; i--)
        {
            var way = points[i + 1] - points[i];
            var size = width * (1 - 0.35f * i / links);
            canvas.Save();
            canvas.Translate(points[i].X, points[i].Y);
            // Turns the link's own downward axis along the braid; a braid that hangs straight down
            // needs no turn.
            canvas.RotateRadians(MathF.Atan2(way.Y, way.X) - MathF.PI / 2);
            // Together with the scaling by 1 / size this leaves only the sign: odd links are
            // mirrored, which makes the plait. The guide points carry the size themselves.
            canvas.Scale(i % 2 == 0 ? size : -size, size);
            var scale = 1 / size;
            canvas.Scale(scale);
            new Tress(
                [new(-0.52f * size, 0), new(-0.3f * size, 0.5f * size), new(0.18f * size, 0.95f * size)],
                [new(-0.1f * size, -0.3f * size), new(0.22f * size, 0.1f * size), new(0.3f * size, 0.85f * size)],
                [new(0.25f * size, -0.42f * size), new(0.56f * size, 0), new(0.36f * size, 0.8f * size)])
            { Seed = i }.Draw(canvas);
            canvas.Restore();
        }
    }

    /// <summary>A coil of hair that stands on its lower middle.</summary>
    public static void DrawBun(this SKCanvas canvas, SKPoint foot, float width, float height, float turn = 0)
    {
        canvas.Save();
        canvas.Translate(foot.X, foot.Y);
        canvas.RotateDegrees(turn);
        // Each turn of the coil leans over the one before it.
        SKPoint[] Turn(float part) => [.. Enumerable.Range(0, 9).Select(i =>
        {
            // Nine points go from 216 degrees over the top to -36. The outermost turn peaks at the
            // full height and ends at about a tenth of it; smaller parts shrink towards a low
            // middle.
            var angle = MathF.PI * (1.2f - 1.4f * i / 8);
            return new SKPoint(width / 2 * part * MathF.Cos(angle) + width * 0.06f * (1 - part), -height * (0.37f + 0.63f * part * (0.1f + 0.9f * MathF.Sin(angle)) - 0.25f * (1 - part)));
        })];
        new Tress(Turn(1), Turn(0.7f), Turn(0.4f), Turn(0.05f)) { Seed = (int)width, Light = 0.3f, Strength = 0.42f }.Draw(canvas);
        using var ink = new Ink();
        // Dark grooves just outside the two inner guides set the turns apart.
        ink.Flow(1.8f, Turn(0.72f)).Flow(1.5f, Turn(0.42f)).Draw(canvas, HairColours.Deep);
        canvas.Restore();
    }

    /// <summary>A standing ring of hair.</summary>
    public static void DrawRing(this SKCanvas canvas, SKPoint centre, float width, float height, float thickness, float turn = 0)
    {
        canvas.Save();
        canvas.Translate(centre.X, centre.Y);
        canvas.RotateDegrees(turn);
        SKPoint[] Round(float inset) => [.. Enumerable.Range(0, 13).Select(i =>
        {
            // Twelve steps of 30 degrees from the bottom and back to it, so the first and last
            // points coincide and the seam lies below. Thickness must stay under half the width
            // and height, or the inner edge passes the centre.
            var angle = MathF.PI / 2 + i * MathF.Tau / 12;
            return new SKPoint(MathF.Cos(angle) * (width / 2 - inset), MathF.Sin(angle) * (height / 2 - inset));
        })];
        new Tress(Round(0), Round(thickness * 0.5f), Round(thickness)) { Seed = (int)height, Light = 0.3f, Strength = 0.42f }.Draw(canvas);
        canvas.Restore();
    }

    /// <summary>
    /// Takes the direction from the neighbours on both sides, or from one at an end, and turns it
    /// by a right angle. On a line that runs down, the result points left. The minimum length
    /// avoids a division by zero where points coincide.
    /// </summary>
    private static SKPoint Aside(SKPoint[] spine, int i, float reach)
    {
        var way = spine[Math.Min(i + 1, spine.Length - 1)] - spine[Math.Max(i - 1, 0)];
        var length = Math.Max(0.01f, way.Length);
        return new(-way.Y / length * reach, way.X / length * reach);
    }
}
