/*
 * Turns a height function into closed outlines by marching squares. The constructor samples the
 * function into a grid, which At then only reads, so one instance serves many levels. For each
 * square, Join notes which crossed edge leads to which; At follows these links into rings, and
 * PointOn places a point on each edge by interpolation.
 */
namespace Cangming.Painter.Landscapes;

/// <summary>Finds the closed lines on which a height equals a level.</summary>
public sealed class Contours
{
    private readonly float[,] heights;
    private readonly float gridStep;

    /// <summary>Measures the heights of an area once, on a grid.</summary>
    public Contours(float width, float height, float step, Func<float, float, float> heightAt)
    {
        gridStep = step;
        // Two more than the whole steps, so that the last sample lies beyond the far side: 100
        // wide at step 30 gives 5 columns, up to 120.
        heights = new float[(int)(width / step) + 2, (int)(height / step) + 2];
        for (var x = 0; x < heights.GetLength(0); x++)
        {
            for (var y = 0; y < heights.GetLength(1); y++)
            {
                heights[x, y] = heightAt(x * step, y * step);
            }
        }
    }

    /// <summary>The lines around all that lies above the level; the picture's edge closes them.</summary>
    public List<SKPoint[]> At(float level)
    {
        var (columns, rows) = (heights.GetLength(0), heights.GetLength(1));
        var next = new Dictionary<(int, int, bool), (int, int, bool)>();
        // Starting at -1 adds squares around the grid whose outer corners count as low, so that
        // lines close at the border.
        for (var x = -1; x < columns; x++)
        {
            for (var y = -1; y < rows; y++)
            {
                Join(next, x, y, level);
            }
        }

        var lines = new List<SKPoint[]>();
        while (next.Count > 0)
        {
            var line = new List<SKPoint>();
            var edge = next.Keys.First();
            // Remove takes the link as it reads it, so the walk ends when it is back at its start.
            while (next.Remove(edge, out var following))
            {
                line.Add(PointOn(edge, level));
                edge = following;
            }

            // Drops tiny rings, such as the 4 points around a single high sample.
            if (line.Count > 5)
            {
                lines.Add([.. line]);
            }
        }

        return lines;
    }

    /// <summary>Joins the edges of one square that the line crosses, high ground to the left.</summary>
    private void Join(Dictionary<(int, int, bool), (int, int, bool)> next, int x, int y, float level)
    {
        // An edge is named by its upper left corner, and whether it runs across.
        (int, int, bool) top = (x, y, true), bottom = (x, y + 1, true), left = (x, y, false), right = (x + 1, y, false);
        // One bit for each corner above the level. 0 and 15 have no case, as no line crosses such
        // a square; 1 means only the lower left is high, so the line runs from bottom to left.
        var corners = (Above(x, y) ? 8 : 0) + (Above(x + 1, y) ? 4 : 0) + (Above(x + 1, y + 1) ? 2 : 0) + (Above(x, y + 1) ? 1 : 0);
        switch (corners)
        {
            case 1: next[bottom] = left; break;
            case 2: next[right] = bottom; break;
            case 3: next[right] = left; break;
            case 4: next[top] = right; break;
            // Two high corners face each other here and in case 10; both cases join them through
            // the middle and cut off the low corners.
            case 5: next[top] = left; next[bottom] = right; break;
            case 6: next[top] = bottom; break;
            case 7: next[top] = left; break;
            case 8: next[left] = top; break;
            case 9: next[bottom] = top; break;
            case 10: next[left] = bottom; next[right] = top; break;
            case 11: next[right] = top; break;
            case 12: next[left] = right; break;
            case 13: next[bottom] = right; break;
            case 14: next[left] = bottom; break;
        }

        bool Above(int column, int row) => HeightAt(column, row) > level;
    }

    private SKPoint PointOn((int X, int Y, bool Across) edge, float level)
    {
        var from = HeightAt(edge.X, edge.Y);
        var to = edge.Across ? HeightAt(edge.X + 1, edge.Y) : HeightAt(edge.X, edge.Y + 1);
        // Heights 2 and 6 at level 3 give (3 - 2) / (6 - 2) = 0.25 of the edge. The two ends
        // differ, since one is above the level and the other is not.
        var part = Math.Clamp((level - from) / (to - from), 0, 1);
        return new((edge.X + (edge.Across ? part : 0)) * gridStep, (edge.Y + (edge.Across ? 0 : part)) * gridStep);
    }

    /// <summary>
    /// The depth outside puts a border crossing almost exactly on the outermost sample; levels have
    /// to stay above -1e6.
    /// </summary>
    private float HeightAt(int column, int row) =>
        column < 0 || row < 0 || column >= heights.GetLength(0) || row >= heights.GetLength(1) ? -1e6f : heights[column, row];
}
