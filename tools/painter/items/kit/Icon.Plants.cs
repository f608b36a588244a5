namespace Cangming.Painter.Items;

/// <summary>What grows.</summary>
public sealed partial class Icon
{
    /// <summary>A pointed leaf or blade that bends to the left by a part of its length.</summary>
    public void Leaf(float x, float y, float toX, float toY, float bend, float width, SKColor colour, bool veined = true)
    {
        const int Steps = 12;
        Span<SKPoint> edge = stackalloc SKPoint[Steps * 2 + 2];
        Span<SKPoint> middle = stackalloc SKPoint[Steps + 1];
        var (wayX, wayY) = (toX - x, toY - y);
        var length = MathF.Sqrt(wayX * wayX + wayY * wayY);
        for (var i = 0; i <= Steps; i++)
        {
            var t = i / (float)Steps;
            var aside = 4 * t * (1 - t) * bend;
            middle[i] = new(x + wayX * t + wayY * aside, y + wayY * t - wayX * aside);
            var half = width / 2 * MathF.Pow(MathF.Max(0, MathF.Sin(MathF.PI * MathF.Pow(t, 0.8f))), 0.8f);
            var (sideX, sideY) = (-wayY / length * half, wayX / length * half);
            edge[i] = new(middle[i].X + sideX, middle[i].Y + sideY);
            edge[^(i + 1)] = new(middle[i].X - sideX, middle[i].Y - sideY);
        }

        using var shape = Shapes.Straight(true, edge);
        Canvas.FillPlain(shape, colour.Light(0.3f), colour, colour.Dark(0.15f));
        if (veined)
        {
            using var vein = Shapes.Straight(false, middle[..^1]);
            using var line = colour.Light(0.55f).Line(MathF.Max(1.2f, width * 0.08f));
            Canvas.DrawPath(vein, line);
        }

        Outline(shape, colour, 0.85f);
    }

    /// <summary>Leaves around a point, the first at an angle, in degrees clockwise from above; a squash shows them from the side.</summary>
    public void Petals(float x, float y, int count, float length, float width, SKColor colour, float first = 0, float squash = 1, float arc = 360)
    {
        var step = arc / (arc == 360 ? count : Math.Max(1, count - 1));
        // The farthest first, so that the near ones lie on them.
        foreach (var i in Enumerable.Range(0, count).OrderBy(i => -MathF.Cos((first + i * step) * MathF.PI / 180)))
        {
            var angle = (first + i * step) * MathF.PI / 180;
            var (toX, toY) = (x + MathF.Sin(angle) * length, y - MathF.Cos(angle) * length * squash);
            Leaf(x, y, toX, toY, 0, width, colour);
        }
    }

    /// <summary>A stem with an edge of ink.</summary>
    public void Stem(string path, float width = 4, SKColor? colour = null) => Rod(path, width, colour ?? SKColor.Parse("#4F8A55"));
}
