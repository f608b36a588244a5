using Cangming.Painter.People;

namespace Cangming.Painter.Fighters;

/// <summary>
/// How bodies of beasts are painted. Lines keep their thickness however large a beast is drawn, so that one drawing
/// serves the fight, the map and the portrait.
/// </summary>
public static class Forms
{
    /// <summary>So many pixels, in the canvas' own measure.</summary>
    public static float Thin(this SKCanvas canvas, float pixels)
    {
        var matrix = canvas.TotalMatrix;
        return pixels / MathF.Sqrt(MathF.Abs(matrix.ScaleX * matrix.ScaleY - matrix.SkewX * matrix.SkewY));
    }

    /// <summary>A rounded body: colours from top to bottom, deeper towards the edge, bound in ink.</summary>
    public static void DrawForm(this SKCanvas canvas, SKPath shape, params string[] colours)
    {
        var tones = colours.Select(SKColor.Parse).ToArray();
        canvas.FillMineral(shape, tones);
        var size = Math.Min(shape.Bounds.Width, shape.Bounds.Height);
        canvas.Deepen(shape, size * 0.2f, tones[^1].Dark(0.35f).Fade(0.34f));
        canvas.Bind(shape, tones[^1]);
    }

    /// <summary>The same from points on its outline.</summary>
    public static void DrawForm(this SKCanvas canvas, string[] colours, params ReadOnlySpan<SKPoint> outline)
    {
        using var shape = Spline.Through(true, outline);
        canvas.DrawForm(shape, colours);
    }

    /// <summary>Lets a limb come out of the body: what is painted is nothing at the first point and whole at the second.</summary>
    public static void Melt(this SKCanvas canvas, SKPoint from, SKPoint to, Action paint)
    {
        canvas.SaveLayer();
        paint();
        using var shader = SKShader.CreateLinearGradient(from, to, [SKColors.Transparent, SKColors.Black], SKShaderTileMode.Clamp);
        using var mask = new SKPaint { Shader = shader, BlendMode = SKBlendMode.DstIn };
        canvas.DrawPaint(mask);
        canvas.Restore();
    }

    public static void Bind(this SKCanvas canvas, SKPath shape, SKColor colour) => canvas.DrawInk(shape, canvas.Thin(1.7f), colour.Dark(0.72f));

    /// <summary>A thin line on a body.</summary>
    public static void DrawLine(this SKCanvas canvas, string colour, float pixels, params ReadOnlySpan<SKPoint> line)
    {
        using var ink = new Ink();
        ink.Flow(canvas.Thin(pixels), line).Draw(canvas, SKColor.Parse(colour));
    }

    public static void DrawSpots(this SKCanvas canvas, string colour, params ReadOnlySpan<(float X, float Y, float Size)> spots)
    {
        using var ink = new Ink();
        foreach (var (x, y, size) in spots)
            ink.Dot(new(x, y), size, size * 0.85f);
        ink.Draw(canvas, SKColor.Parse(colour));
    }

    /// <summary>An eye that looks to the left; with a slit it is a reptile's.</summary>
    public static void DrawEye(this SKCanvas canvas, SKPoint at, float size, string iris, bool slit = false)
    {
        using var ink = new Ink();
        ink.Dot(at, size * 1.22f, size * 1.16f).Draw(canvas, SKColor.Parse("#1A1418"));
        ink.Dot(at, size, size).Draw(canvas, SKColor.Parse(iris));
        ink.Dot(new(at.X - size * 0.12f, at.Y), slit ? size * 0.2f : size * 0.56f, slit ? size * 0.8f : size * 0.6f).Draw(canvas, SKColor.Parse("#120E14"));
        ink.Dot(new(at.X - size * 0.34f, at.Y - size * 0.36f), size * 0.24f, size * 0.24f).Draw(canvas, SKColor.Parse("#FFFDF4"));
    }

    /// <summary>A fin or a wing of skin: rays that spread from the root to the points of its edge.</summary>
    public static void DrawFin(this SKCanvas canvas, string[] colours, SKPoint root, params SKPoint[] edge)
    {
        var tones = colours.Select(SKColor.Parse).ToArray();
        using var outline = new SKPathBuilder();
        outline.MoveTo(root);
        outline.LineTo(edge[0]);
        for (var i = 1; i < edge.Length; i++)
        {
            // Between two rays the skin hangs back.
            var middle = Shapes.Middle(edge[i - 1], edge[i]);
            outline.QuadTo(new(middle.X + (root.X - middle.X) * 0.22f, middle.Y + (root.Y - middle.Y) * 0.22f), edge[i]);
        }

        outline.Close();
        using var fin = outline.Detach();
        canvas.FillMineral(fin, tones);
        using var rays = new Ink();
        foreach (var tip in edge)
            rays.Stroke(root, tip, 0.04f, canvas.Thin(1.8f), Pressure.Falling);
        rays.Draw(canvas, tones[^1].Dark(0.55f).Fade(0.8f));
        canvas.Bind(fin, tones[^1]);
    }

    /// <summary>Overlapping scales over the whole of a shape.</summary>
    public static void DrawScales(this SKCanvas canvas, SKPath shape, float size, string colour, float strength = 0.6f)
    {
        var area = shape.Bounds;
        using var ink = SKColor.Parse(colour).Fade(strength).Line(canvas.Thin(1.3f));
        canvas.Save();
        canvas.ClipPath(shape, SKClipOperation.Intersect, true);
        var row = 0;
        for (var y = area.Top; y < area.Bottom + size; y += size * 0.62f, row++)
        {
            for (var x = area.Left - size * (row % 2) / 2; x < area.Right + size; x += size)
                canvas.DrawArc(new SKRect(x - size / 2, y - size / 2, x + size / 2, y + size / 2), 0, 180, false, ink);
        }

        canvas.Restore();
    }

    /// <summary>Tufts along a line, as where fur ends.</summary>
    public static void DrawTufts(this SKCanvas canvas, string colour, float length, float lean, params SKPoint[] line)
    {
        using var ink = new Ink();
        var random = new Random(line.Length);
        for (var t = 0f; t <= 1; t += 0.035f)
        {
            var root = Spline.At(line, t);
            var angle = lean * MathF.PI / 180 + random.Around(0.5f);
            ink.Stroke(root, new(root.X + MathF.Sin(angle) * length * random.Next(0.7f, 1.2f), root.Y + MathF.Cos(angle) * length * random.Next(0.7f, 1.2f)), 0.12f, length * 0.34f, Pressure.Falling);
        }

        ink.Draw(canvas, SKColor.Parse(colour));
    }
}
