namespace vrel.game;

/// <summary>Opens the view of an island; the records of the island and its actors went ahead.</summary>
[Record]
public sealed partial class S2C_LookIsland
{
    public partial int islandId { get; set; }
    public partial List<int> actors { get; }    // who lives there, in the island's order
}
