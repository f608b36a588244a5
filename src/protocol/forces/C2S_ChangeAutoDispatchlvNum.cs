namespace vrel.game;

/// <summary>Sets how many actors of one realm grade an island is to hold.</summary>
[Record]
public sealed partial class C2S_ChangeAutoDispatchlvNum
{
    public partial int islandId { get; set; }
    public partial int index { get; set; } // realm grade - 1
    public partial short num { get; set; }
}
