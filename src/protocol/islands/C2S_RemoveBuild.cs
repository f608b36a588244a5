namespace vrel.game;

/// <summary>Pulls a building down.</summary>
[Record]
public sealed partial class C2S_RemoveBuild
{
    public partial int islandId { get; set; }
    public partial int buildId { get; set; }
}
