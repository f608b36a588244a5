using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>The kinds of buildings that the player can put up, as the list on the island shows them.</summary>
public static class BuildableList
{
    private static readonly int[][] kinds =
    [
        [7, 23, 13, 12, 10, 15, 27, 25],
        [5, 6, 8, 9, 26, 1, 2, 3, 4, 16],
        [32, 11, 17, 20, 22, 19, 33, 21],
        [18, 35, 36, 34, 28, 24, 14],
    ];

    /// <summary>One name for each page.</summary>
    public static readonly string[] Pages = ["田园", "百工", "起居", "镇岛"];

    /// <summary>The first level of every kind on a page; the last page has those, too, that nobody sorted.</summary>
    public static IEnumerable<BuildingInfo> Of(int page)
    {
        var sorted = kinds[page].Select(kind => BuildingInfo.Find(kind * 1000 + 1)).OfType<BuildingInfo>();
        return page < kinds.Length - 1 ? sorted : sorted.Concat(
            BuildingInfo.configs.Values.Where(row => row.id % 1000 == 1 && !kinds.Any(it => it.Contains(GSBuildMgr.GetBuildType(row.id)))));
    }
}
