namespace vrel.game;

/// <summary>What an action does to one target (fields ending in 2), and to the one who acts (in 1).</summary>
[Record]
public sealed partial class FightDmgData
{
    public partial int actorId2 { get; set; }              // the target
    public partial bool miss { get; set; }
    public partial bool crit { get; set; }
    public partial int changeHP1 { get; set; }             // life drained from the target
    public partial int hp1 { get; set; }                   // life after it
    public partial int changeMP1 { get; set; }
    public partial int mp1 { get; set; }
    public partial int changeSpirit1 { get; set; }
    public partial int spirit1 { get; set; }
    public partial int changeHP2 { get; set; }             // negative for damage, positive for healing
    public partial int hp2 { get; set; }                   // life after it
    public partial int changeMP2 { get; set; }
    public partial int mp2 { get; set; }
    public partial int changeSpirit2 { get; set; }
    public partial int spirit2 { get; set; }
    public partial List<FightBuffData> addBuff { get; }    // buffs put on the target
    public partial List<int> delBuff { get; }              // BuffInfo ids the target lost
}
