/*
 * Finds a part's pose at a time by easing between neighbouring keys; before the first key and
 * after the last, that key's value holds.
 */
namespace Cangming.Engine.Platform;

/// <summary>The keys of one part, each a time followed by its values.</summary>
public sealed record ModelKeys(double[][]? Turn, double[][]? Move, double[][]? Size, double[][]? Fade)
{
    internal ModelPose At(double time) => new(
        Value(Turn, time, 1, 0), Value(Move, time, 1, 0), Value(Move, time, 2, 0),
        Value(Size, time, 1, 1), Value(Size, time, 2, 1), Value(Fade, time, 1, 1));

    private static double Value(double[][]? keys, double time, int index, double rest)
    {
        if (keys is not { Length: > 0 })
        {
            return rest;
        }

        var next = 0;
        while (next < keys.Length && keys[next][0] <= time)
        {
            next++;
        }

        if (next == 0 || next == keys.Length)
        {
            return keys[next == 0 ? 0 : ^1][index];
        }

        // The first key is at or before the time and the second after it, so the divisor is above
        // 0. A share of 0.25 eases to about 0.15 of the change.
        var (from, to) = (keys[next - 1], keys[next]);
        var share = (time - from[0]) / (to[0] - from[0]);
        return from[index] + (to[index] - from[index]) * (0.5 - Math.Cos(share * Math.PI) / 2);
    }
}
