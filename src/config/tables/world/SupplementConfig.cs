namespace Cangming.Config;

/// <summary>How many people of a band of realms an island of another force is filled up to, and how many it keeps.</summary>
public sealed class SupplementConfig(int minRealm, int maxRealm, int minCount, int maxCount)
{
    public readonly int minRealm = minRealm;
    public readonly int minCount = minCount;
    public readonly int maxCount = maxCount;

    public int maxRealm { get; private set; } = maxRealm;

    public static int ComparisonByMinRealm(SupplementConfig x, SupplementConfig y) => x.minRealm - y.minRealm;

    /// <summary>Ends the band earlier, but never before it began.</summary>
    public void RestMaxRealm(int nextRealm) => maxRealm = MathTools.Clamp(nextRealm, minRealm, maxRealm);
}
