/*
 * Blends colours by giving each channel its own Curve over the same key times and joining the four
 * results.
 */
using Avalonia.Media;

namespace Cangming.Game.Display;

/// <summary>A colour that flows from key to key.</summary>
public sealed class Gradient(params (double Time, Color Color)[] keys)
{
    private readonly Curve alpha = Channel(keys, it => it.A);
    private readonly Curve red = Channel(keys, it => it.R);
    private readonly Curve green = Channel(keys, it => it.G);
    private readonly Curve blue = Channel(keys, it => it.B);

    /// <summary>
    /// The cast to byte drops the fraction: halfway from 255 to 0 lies 127.5, which becomes 127.
    /// </summary>
    public Color Evaluate(double time) =>
        new((byte)alpha.Evaluate(time), (byte)red.Evaluate(time), (byte)green.Evaluate(time), (byte)blue.Evaluate(time));

    private static Curve Channel((double Time, Color Color)[] keys, Func<Color, double> value) => new([.. keys.Select(key => (key.Time, value(key.Color)))]);
}
