namespace vrel.game;

/// <summary>Uses an item of the family warehouse on a building.</summary>
[Record]
public sealed partial class C2S_BuildUseItem
{
    public partial int islandId { get; set; }
    public partial int buildId { get; set; }
    public partial int itemId { get; set; }
}
