namespace Cangming.Painter.Items;

/// <summary>Light on things, and signs drawn on them.</summary>
public sealed partial class Icon
{
    /// <summary>A reflection, turned as light from the upper left makes it.</summary>
    public void Shine(float x, float y, float radiusX, float radiusY, float strength = 0.8f)
    {
        using var light = Palette.Snow.Fade(strength).Fill();
        Canvas.Save();
        Canvas.Translate(x, y);
        Canvas.RotateDegrees(-35);
        Canvas.DrawOval(0, 0, radiusX, radiusY, light);
        Canvas.Restore();
    }

    public void Glow(float x, float y, float radius, SKColor colour) => Canvas.DrawGlow(new(x, y), radius, radius, colour);

    /// <summary>A glint with four points.</summary>
    public void Spark(float x, float y, float size, SKColor? colour = null)
    {
        var light = colour ?? SKColor.Parse("#FFF6D8");
        Glow(x, y, size, light.Fade(0.6f));
        using var star = Shape($"M{x},{y - size} Q{x},{y} {x + size},{y} Q{x},{y} {x},{y + size} Q{x},{y} {x - size},{y} Q{x},{y} {x},{y - size}Z");
        Canvas.FillPlain(star, light);
    }

    public void Sparks(params ReadOnlySpan<(float X, float Y, float Size)> sparks)
    {
        foreach (var (x, y, size) in sparks)
        {
            Spark(x, y, size);
        }
    }

    /// <summary>Lines of one colour without an edge of ink.</summary>
    public void Line(string path, float width, SKColor colour)
    {
        using var shape = Shapes.Svg(path);
        using var line = colour.Line(width);
        Canvas.DrawPath(shape, line);
    }

    /// <summary>One of the signs, as wide to each side as told.</summary>
    public void Sign(string sign, float x, float y, float size, SKColor colour, float width = 2.6f)
    {
        using var shape = Shapes.Svg(sign);
        using var line = colour.Line(width);
        Canvas.Save();
        Canvas.Translate(x, y);
        Canvas.Scale(size / 10);
        Canvas.DrawPath(shape, line);
        Canvas.Restore();
    }

    /// <summary>A flame with a bright heart that stands on a point.</summary>
    public void Flame(float x, float y, float height, SKColor colour)
    {
        Glow(x, y - height * 0.45f, height * 0.8f, colour.Fade(0.5f));
        foreach (var (part, tone) in new[] { (1f, colour), (0.66f, colour.Light(0.5f)), (0.36f, colour.Light(0.9f)) })
        {
            var h = height * part;
            using var tongue = Shape($"M{x},{y} C{x - h * 0.5f},{y} {x - h * 0.42f},{y - h * 0.45f} {x - h * 0.2f},{y - h * 0.62f} C{x - h * 0.16f},{y - h * 0.46f} {x - h * 0.02f},{y - h * 0.6f} {x + h * 0.06f},{y - h} C{x + h * 0.16f},{y - h * 0.72f} {x + h * 0.5f},{y - h * 0.42f} {x + h * 0.36f},{y - h * 0.14f} Q{x + h * 0.24f},{y} {x},{y}Z");
            Canvas.FillPlain(tongue, tone);
            if (part == 1)
            {
                Outline(tongue, colour, 0.7f);
            }
        }
    }

    /// <summary>Soft clouds of smoke or mist that rise from a point.</summary>
    public void Smoke(float x, float y, float height, SKColor colour)
    {
        for (var i = 0; i < 8; i++)
        {
            var t = i / 7f;
            var radius = height * (0.12f + 0.16f * t);
            Glow(x + MathF.Sin(t * 5) * height * 0.12f + Random.Around(0.06f) * height, y - height * t, radius, colour.Fade(0.75f * (1 - 0.6f * t)));
        }
    }
}
