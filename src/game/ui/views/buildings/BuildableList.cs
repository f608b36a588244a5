using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>The kinds of buildings that the player can put up, as the list on the island shows them.</summary>
public static class BuildableList
{
    private static readonly int[][] kinds =
    [
        [
            BuildingKind.Field, BuildingKind.Orchard, BuildingKind.Forest, BuildingKind.Pasture,
            BuildingKind.Mine, BuildingKind.Fountain, BuildingKind.SaltFlat, BuildingKind.PetGarden,
        ],
        [
            BuildingKind.ElixirRoom, BuildingKind.Forge, BuildingKind.TalismanRoom, BuildingKind.FormationStage, BuildingKind.Brewery,
            BuildingKind.Herbary, BuildingKind.QuenchingPool, BuildingKind.Canal, BuildingKind.PaperMill, BuildingKind.Observatory,
        ],
        [
            BuildingKind.Dormitory, BuildingKind.Warehouse, BuildingKind.Market, BuildingKind.QuietRoom,
            BuildingKind.Retreat, BuildingKind.Scriptures, BuildingKind.HotBath, BuildingKind.MeritHall,
        ],
        [
            BuildingKind.Spring, BuildingKind.IslandWard, BuildingKind.DrillGround, BuildingKind.AncestralHall,
            BuildingKind.SeaAltar, BuildingKind.Rebirth, BuildingKind.SecretPlace,
        ],
    ];

    /// <summary>One name for each page.</summary>
    public static readonly string[] Pages = ["田园", "百工", "起居", "镇岛"];

    /// <summary>The first level of every kind on a page; the last page has those, too, that nobody sorted.</summary>
    public static IEnumerable<BuildingInfo> Of(int page)
    {
        var sorted = kinds[page].Select(kind => BuildingInfo.Find(BuildingKind.FirstLevel(kind))).OfType<BuildingInfo>();
        return page < kinds.Length - 1 ? sorted : sorted.Concat(
            BuildingInfo.configs.Values.Where(row => BuildingKind.LevelOf(row.id) == 1 && !kinds.Any(it => it.Contains(BuildingKind.Of(row.id)))));
    }
}
