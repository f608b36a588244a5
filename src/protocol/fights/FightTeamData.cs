namespace vrel.game;

/// <summary>A team marching over the world map, or back. World to client on "GS.AddOrUpdateFightTeam".</summary>
[Record]
public sealed partial class FightTeamData
{
    public partial int id { get; set; }
    public partial int attackIsland { get; set; }          // where it set out
    public partial int attackForce { get; set; }           // for whom it marches; 1 the player's family
    public partial int defenseIsland { get; set; }         // target; 0 when it is a monster or relic
    public partial int destX { get; set; }                 // column of the target on the world grid
    public partial int destZ { get; set; }                 // row
    public partial int startTime { get; set; }             // world time at which this leg began
    public partial int endTime { get; set; }               // world time at which it ends
    public partial bool isBack { get; set; }               // on the way home
    public partial List<FightTeamActor> actors { get; }    // the living members
}
