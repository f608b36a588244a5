namespace Cangming.Checker.Tables;

/// <summary>Which building offers which recipe.</summary>
static class Recipes
{
    /// <summary>The recipes that a level of a building offers.</summary>
    public static IEnumerable<MakingItemInfo> Of(Content content, BuildingInfo building) => building.buildingId is [var first, var last]
        ? content.Rows<MakingItemInfo>().Where(recipe => recipe.id >= first && recipe.id <= last)
        : [];

    /// <summary>The kinds of building that offer the recipe.</summary>
    public static IEnumerable<int> Kinds(Content content, int recipe) => content.Rows<BuildingInfo>()
        .Where(building => building.buildingId is [var first, var last] && recipe >= first && recipe <= last)
        .Select(building => BuildingKind.Of(building.id))
        .Distinct();
}
