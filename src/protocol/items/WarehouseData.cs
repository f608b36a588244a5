namespace vrel.game;

/// <summary>The warehouse of an island. Never sent: the family has one warehouse, in ForceData.items.</summary>
[Record]
public sealed partial class WarehouseData
{
    public partial int islandId { get; set; }
    public partial List<ItemData> items { get; }
}
