namespace vrel.game;

/// <summary>One action of a fighter: what it costs the fighter, and what it does to each target.</summary>
[Record]
public sealed partial class FightData
{
    public partial int actorId1 { get; set; }          // who acts
    public partial float posX { get; set; }            // where it moves first, when set
    public partial float posY { get; set; }
    public partial int skillId { get; set; }           // SkillInfo id
    public partial int changeHP { get; set; }          // cost, negative; set only when there is one, like those below
    public partial int hp { get; set; }                // what is left
    public partial int changeMP { get; set; }
    public partial int mp { get; set; }
    public partial int changeSpirit { get; set; }
    public partial int spirit { get; set; }
    public partial List<FightDmgData> dmgs { get; }    // one entry a target and hit
}
