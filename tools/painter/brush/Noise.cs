/*
 * Gradient noise over a lattice of whole-number cells. At hashes the four corners around a point
 * into directions, takes the slope each one gives there and blends the four. Layered sums calls to
 * At, doubling the frequency each time. Nothing changes between calls, so equal arguments give
 * equal results.
 */
namespace Cangming.Painter.Brush;

/// <summary>Soft noise from −1 to 1, the same for the same place and seed. Periods are powers of two.</summary>
public static class Noise
{
    private const int Endless = 1 << 16;

    private static readonly (float, float)[] Directions =
        [.. Enumerable.Range(0, 16).Select(i => (MathF.Cos(i * MathF.Tau / 16), MathF.Sin(i * MathF.Tau / 16)))];

    public static float At(float x, float y, int seed = 0, int periodX = Endless, int periodY = Endless)
    {
        var (left, top) = ((int)MathF.Floor(x), (int)MathF.Floor(y));
        var (u, v) = (x - left, y - top);
        var upper = Lerp(Slope(0, 0), Slope(1, 0), Ease(u));
        var lower = Lerp(Slope(0, 1), Slope(1, 1), Ease(u));
        // At a cell's middle the blend can reach about 0.71, which the factor stretches to about
        // 1.06; the clamp trims the rest.
        return Math.Clamp(Lerp(upper, lower, Ease(v)) * 1.5f, -1, 1);

        float Slope(int right, int down)
        {
            // The mask wraps negative corners too, but only for powers of two: with period 8,
            // corner 8 becomes 0 and −1 becomes 7.
            var angle = Hash((left + right) & (periodX - 1), (top + down) & (periodY - 1), seed);
            var (across, along) = Directions[angle % Directions.Length];
            return across * (u - right) + along * (v - down);
        }
    }

    /// <summary>Some layers, each twice as fine and half as strong; with periods it repeats without a seam.</summary>
    public static float Layered(float x, float y, int layers, int seed = 0, int periodX = Endless, int periodY = Endless)
    {
        var (sum, strength, total) = (0f, 1f, 0f);
        for (var layer = 0; layer < layers; layer++)
        {
            sum += strength * At(x, y, seed + layer * 101, periodX, periodY);
            total += strength;
            strength /= 2;
            (x, y, periodX, periodY) = (x * 2, y * 2, periodX * 2, periodY * 2);
        }

        // Three layers weigh 1 + 0.5 + 0.25 = 1.75, so dividing keeps the range. No layers would
        // give 0 / 0, which is NaN.
        return sum / total;
    }

    private static float Ease(float t) => t * t * (3 - 2 * t);

    private static float Lerp(float a, float b, float t) => a + (b - a) * t;

    private static uint Hash(int x, int y, int seed)
    {
        unchecked
        {
            var hash = (uint)(x * 374761393 + y * 668265263 + seed * 1274126177);
            hash = (hash ^ (hash >> 13)) * 1274126177;
            hash = (hash ^ (hash >> 16)) * 2246822519;
            return hash ^ (hash >> 15);
        }
    }
}
