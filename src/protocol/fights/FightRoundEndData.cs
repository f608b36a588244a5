namespace vrel.game;

/// <summary>The buffs that one fighter loses at the end of a round.</summary>
[Record]
public sealed partial class FightRoundEndData
{
    public partial int actorId { get; set; }
    public partial List<int> delBuff { get; }    // BuffInfo ids
}
