namespace vrel.game;

/// <summary>Takes all workers of an island off their work.</summary>
[Record]
public sealed partial class C2S_UnsetBuildAllActor
{
    public partial int islandId { get; set; }
}
