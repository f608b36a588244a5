namespace vrel.game;

/// <summary>Asks to look at an island, whoever holds it.</summary>
[Record]
public sealed partial class C2S_LookIsland
{
    public partial int islandId { get; set; }
}
