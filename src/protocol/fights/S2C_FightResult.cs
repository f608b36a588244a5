namespace vrel.game;

/// <summary>The log of a whole fight, for its replay.</summary>
[Record]
public sealed partial class S2C_FightResult
{
    public partial bool bSucess { get; set; }               // it went well for the player's family
    public partial bool isAttack { get; set; }              // side 1 is the player's family
    public partial List<FightActorData> actors1 { get; }    // side 1, which began the fight
    public partial List<FightActorData> actors2 { get; }    // side 2
    public partial List<FightRoundData> sInfo { get; }      // the rounds
}
