namespace Cangming.Painter.Brush;

public static class Chance
{
    public static float Next(this Random random, float from, float to) => from + (to - from) * random.NextSingle();

    /// <summary>As far to either side as the reach, most often near 0.</summary>
    public static float Around(this Random random, float reach) => (random.NextSingle() + random.NextSingle() - 1) * reach;

    public static T Pick<T>(this Random random, params ReadOnlySpan<T> choices) => choices[random.Next(choices.Length)];
}
