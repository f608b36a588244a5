using System.Text.Json;

namespace Cangming.Checker.Assets;

public static class IslandPlans
{
    /// <summary>None when the file is missing or can't be read.</summary>
    public static IslandPlan? FindPlan(this Content content, int staticRes)
    {
        try
        {
            return content.Files.TryGetValue(IslandPlan.FileOf(staticRes), out var json) ? IslandPlan.Parse(json) : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
