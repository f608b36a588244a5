namespace Cangming.World;

/// <summary>A place in a fight.</summary>
public sealed class GSPos(float x = 0, float y = 0)
{
    private const float LeastLength = 0.00001f;

    public float x = x;
    public float y = y;

    public float Length() => MathF.Sqrt(x * x + y * y);

    public float Distance(GSPos pos) => (this - pos).Length();

    public void Reset() => x = y = 0;

    public void Normalize()
    {
        if (Length() is > LeastLength and var length)
        {
            x *= 1 / length;
            y *= 1 / length;
        }
    }

    public static GSPos operator +(GSPos a, GSPos b) => new(a.x + b.x, a.y + b.y);

    public static GSPos operator -(GSPos a, GSPos b) => new(a.x - b.x, a.y - b.y);

    public static GSPos operator *(GSPos a, float factor) => new(a.x * factor, a.y * factor);
}
