namespace Cangming.Config;

public sealed partial class IslandTmpl
{
    /// <summary>The places for first buildings of that site type; null for a type that there is not.</summary>
    public int[]? GetResourceSite(int siteType) => siteType switch
    {
        1 => resourceSite1,
        2 => resourceSite2,
        3 => resourceSite3,
        _ => null,
    };
}
