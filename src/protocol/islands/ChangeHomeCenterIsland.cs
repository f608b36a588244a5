namespace vrel.game;

/// <summary>Makes one of the family's islands its home centre. Client to world on "GS.SetHomeCenterIsland".</summary>
[Record]
public sealed partial class ChangeHomeCenterIsland
{
    public partial int islandId { get; set; }
}
