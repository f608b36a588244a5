namespace Cangming.Config;

/// <summary>Things drawn by weight. When none weighs anything, each is as likely.</summary>
public class WeightSelector<T>
{
    public List<KW> weights { get; } = [];

    public int totalWeight { get; private set; }

    public void AddWeight(T key, int weight)
    {
        weights.Add(new KW(key, weight));
        totalWeight += weight;
    }

    public void Clear()
    {
        weights.Clear();
        totalWeight = 0;
    }

    /// <summary>The default when there is nothing to draw; the only one, whatever it weighs.</summary>
    public T? Select(RandomSource random)
    {
        if (weights.Count <= 1)
        {
            return weights.Count == 0 ? default : weights[0].k;
        }

        var rest = random.Next(totalWeight);
        foreach (var (k, w) in weights)
        {
            rest -= w;
            if (rest < 0)
            {
                return k;
            }
        }
        return weights[random.Next(weights.Count)].k;
    }

    public readonly record struct KW(T k, int w);
}

/// <summary>Numbers drawn by weight.</summary>
public sealed class WeightSelector : WeightSelector<int>
{
    public static WeightSelector<T> Of<T>(IEnumerable<T> things, Func<T, int> weight)
    {
        var selector = new WeightSelector<T>();
        foreach (var thing in things)
        {
            selector.AddWeight(thing, weight(thing));
        }

        return selector;
    }

    /// <summary>−1 when there is nothing to draw.</summary>
    public int RandomSelectKey() => weights.Count == 0 ? -1 : Select(Roll.GetRandom());
}
