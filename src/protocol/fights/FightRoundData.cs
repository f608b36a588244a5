namespace vrel.game;

/// <summary>One round of a fight.</summary>
[Record]
public sealed partial class FightRoundData
{
    public partial byte round { get; set; }                    // never set: the place in the list is the number
    public partial List<FightRoundStartData> start { get; }    // buffs at work before anyone acts
    public partial List<FightData> data { get; }               // the actions in turn
    public partial List<FightRoundEndData> end { get; }        // buffs that ran out
}
