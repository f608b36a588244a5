namespace vrel.game;

/// <summary>What an exploration met with: a fight, a find or nothing. One of the three texts is set.</summary>
[Record]
public sealed partial class S2C_ExploreResult
{
    public partial short fightStr { get; set; }     // text "Expedition_" + number, like the next two
    public partial short rewardStr { get; set; }
    public partial short otherStr { get; set; }
    public partial int actorId { get; set; }        // UnitCreateTmpl id of the first monster fought
    public partial bool bWin { get; set; }
    public partial bool allDead { get; set; }       // nobody of the party survived
    public partial List<int> itemTypeId { get; }    // ItemTmpl ids gained
    public partial List<int> itemNum { get; }       // how many of each
    public partial List<int> deadActor { get; }     // members who died
}
