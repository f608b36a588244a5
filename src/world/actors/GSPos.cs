namespace Cangming.World;

/// <summary>A place in a fight.</summary>
public sealed class GSPos(float x = 0, float y = 0)
{
    private const float Shortest = 0.00001f;

    public float x = x;
    public float y = y;

    public void Reset() => x = y = 0;

    public float Length() => MathF.Sqrt(x * x + y * y);

    public float Distance(GSPos pos) => (this - pos).Length();

    public void Normalize()
    {
        float length = Length();
        if (length > Shortest)
        {
            x /= length;
            y /= length;
        }
    }

    public static GSPos operator +(GSPos a, GSPos b) => new(a.x + b.x, a.y + b.y);

    public static GSPos operator -(GSPos a, GSPos b) => new(a.x - b.x, a.y - b.y);

    public static GSPos operator *(GSPos a, float factor) => new(a.x * factor, a.y * factor);
}
