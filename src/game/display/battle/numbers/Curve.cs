namespace Cangming.Game.Display;

/// <summary>Straight lines from key to key; level before the first and after the last.</summary>
public sealed class Curve(params (double Time, double Value)[] keys)
{
    public static readonly Curve Linear = new((0, 0), (1, 1));

    public double Evaluate(double time)
    {
        for (var i = 0; i < keys.Length; i++)
        {
            if (time < keys[i].Time)
            {
                var (from, to) = (keys[Math.Max(i - 1, 0)], keys[i]);
                return i == 0 ? to.Value : double.Lerp(from.Value, to.Value, (time - from.Time) / (to.Time - from.Time));
            }
        }

        return keys[^1].Value;
    }
}
