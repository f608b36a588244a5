namespace Cangming.World;

/// <summary>A place in a fight.</summary>
public sealed class GSPos(float x = 0, float y = 0)
{
    public float x = x;
    public float y = y;

    public float Length() => MathF.Sqrt(x * x + y * y);

    public float Distance(GSPos pos) => (this - pos).Length();

    public static GSPos operator -(GSPos a, GSPos b) => new(a.x - b.x, a.y - b.y);
}
