namespace Cangming.Painter.Landscapes;

public readonly record struct Oval(float X, float Y, float RadiusX, float RadiusY)
{
    public SKPoint Centre => new(X, Y);

    /// <summary>About how far a point lies within the edge; negative outside.</summary>
    public float Depth(float x, float y)
    {
        var (across, down) = ((x - X) / RadiusX, (y - Y) / RadiusY);
        var reach = MathF.Sqrt(across * across + down * down);
        if (reach < 0.01f)
        {
            return Math.Min(RadiusX, RadiusY);
        }

        var slope = MathF.Sqrt(across * across / (RadiusX * RadiusX) + down * down / (RadiusY * RadiusY));
        return reach * (1 - reach) / slope;
    }

    /// <summary>A point within, as often near the edge as near the middle.</summary>
    public SKPoint Within(Random random, float reach = 1)
    {
        var (angle, distance) = (random.NextSingle() * MathF.Tau, MathF.Sqrt(random.NextSingle()) * reach);
        return new(X + MathF.Cos(angle) * RadiusX * distance, Y + MathF.Sin(angle) * RadiusY * distance);
    }
}
