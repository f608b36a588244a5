namespace vrel.game;

/// <summary>Calls the explorers of a relic home. Client to world on "GS.StopExploreRelic".</summary>
[Record]
public sealed partial class EntityRelicStopExplore
{
    public partial int relicEntityId { get; set; }
}
