namespace vrel.game;

/// <summary>How far the exploration of a relic has come. World to client on "GS.StartExploreRelicEntity".</summary>
[Record]
public sealed partial class EntityRelicExploreProgress
{
    public partial int relicEntityId { get; set; }
    public partial short relicExploreProgress { get; set; }    // periods explored so far
    public partial int relicExploreStartTime { get; set; }     // world time at which the explorers arrive
    public partial List<int> relicExploreActors { get; }       // empty when nobody explores
}
