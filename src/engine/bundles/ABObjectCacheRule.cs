namespace Cangming.Engine.Bundles;

/// <summary>How many spare instances the bundles whose names begin so keep, and how soon they are dropped.</summary>
public sealed record ABObjectCacheRule(string? abNameMatch, ABObjectCacheRule.Priority priority, ushort cacheSize)
{
    public static readonly ABObjectCacheRule Default = new("", Priority.Low, 5);

    /// <summary>Any whole number will do; a higher one is dropped sooner.</summary>
    public enum Priority
    {
        Low = 100,
        Medium = 1000,
        High = 10000,
    }

    public bool IsMatch(string abName) => abName.StartsWith(abNameMatch ?? "", StringComparison.Ordinal);
}
