namespace vrel.game;

/// <summary>Plants one seed in several idle buildings of an island.</summary>
[Record]
public sealed partial class C2S_BatchPlant
{
    public partial int islandId { get; set; }
    public partial int itemId { get; set; }    // the seed, in the family warehouse
    public partial int num { get; set; }       // buildings to plant, at most 10
}
