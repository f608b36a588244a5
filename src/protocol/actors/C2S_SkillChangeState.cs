namespace vrel.game;

/// <summary>Changes how an actor uses a skill.</summary>
[Record]
public sealed partial class C2S_SkillChangeState
{
    public partial int actorId { get; set; }
    public partial int skillId { get; set; } // SkillInfo id / 100
    public partial byte state { get; set; }  // as SkillData.state
}
