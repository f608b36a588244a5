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

    /// <summary>The same with fine hairs that lie back and down.</summary>
    public static void DrawPelt(this SKCanvas canvas, string[] colours, params ReadOnlySpan<SKPoint> outline)
    {
        using var shape = Spline.Through(true, outline);
        canvas.DrawForm(shape, colours);
        canvas.Save();
        canvas.ClipPath(shape, SKClipOperation.Intersect, true);
        var random = new Random(outline.Length);
        var area = shape.Bounds;
        using var dark = new Ink();
        using var light = new Ink();
        for (var i = 0; i < area.Width * area.Height / 3; i++)
        {
            var root = new SKPoint(random.Next(area.Left, area.Right), random.Next(area.Top, area.Bottom));
            var lean = 1 + Noise.At(root.X / 12, root.Y / 12, 3);
            (i % 2 == 0 ? dark : light).Stroke(root, new(root.X + lean * 1.9f, root.Y + 2.6f - lean), 0.1f, canvas.Thin(1), Pressure.Falling);
        }

        dark.Draw(canvas, SKColor.Parse(colours[^1]).Dark(0.25f).Fade(0.5f));
        light.Draw(canvas, SKColor.Parse(colours[0]).Light(0.35f).Fade(0.5f));
        canvas.Restore();
    }

    public static void DrawSpots(this SKCanvas canvas, string colour, params ReadOnlySpan<(float X, float Y, float Size)> spots)
    {
        using var ink = new Ink();
        foreach (var (x, y, size) in spots)
        {
            ink.Dot(new(x, y), size, size * 0.85f);
        }

        ink.Draw(canvas, SKColor.Parse(colour));
    }

    /// <summary>An eye that looks to the left; with a slit it is a reptile's.</summary>
    public static void DrawEye(this SKCanvas canvas, SKPoint at, float size, string iris, bool slit = false)
    {
        var colour = SKColor.Parse(iris);
        using var ink = new Ink();
        ink.Dot(at, size * 1.16f, size * 1.14f).Draw(canvas, SKColor.Parse("#1A1418"));
        using var round = Shapes.Blob(at, size, size, 0, 1, 18);
        canvas.FillPlain(round, colour.Dark(0.45f), colour, colour.Light(0.4f));
        ink.Dot(new(at.X - size * 0.12f, at.Y - size * 0.04f), size * (slit ? 0.2f : 0.58f), size * (slit ? 0.8f : 0.62f)).Draw(canvas, SKColor.Parse("#120E14"));
        ink.Dot(new(at.X - size * 0.36f, at.Y - size * 0.38f), size * 0.28f, size * 0.26f).Dot(new(at.X + size * 0.32f, at.Y + size * 0.44f), size * 0.13f, size * 0.12f).Draw(canvas, SKColor.Parse("#FFFDF4"));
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
        {
            rays.Stroke(root, tip, 0.04f, canvas.Thin(1.8f), Pressure.Falling);
        }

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
            {
                canvas.DrawArc(new SKRect(x - size / 2, y - size / 2, x + size / 2, y + size / 2), 0, 180, false, ink);
            }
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
