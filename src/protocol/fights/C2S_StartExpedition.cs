namespace vrel.game;

/// <summary>Sends disciples against an island, or against a monster or relic on the map.</summary>
[Record]
public sealed partial class C2S_StartExpedition
{
    public partial int islandId { get; set; }     // 0 when the target is an entity
    public partial int entityId { get; set; }
    public partial bool isAttack { get; set; }    // true to conquer the island, false to plunder it
    public partial List<int> actors { get; }      // the first one leads and sets the pace
}
