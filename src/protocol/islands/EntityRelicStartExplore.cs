namespace vrel.game;

/// <summary>Sends disciples to explore a relic. Client to world on "GS.StartExploreRelic".</summary>
[Record]
public sealed partial class EntityRelicStartExplore
{
    public partial int relicEntityId { get; set; }
    public partial List<int> actorsId { get; }
}
