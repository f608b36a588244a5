namespace vrel.game;

/// <summary>An actor has lost a skill.</summary>
[Record]
public sealed partial class S2C_RemoveSkill
{
    public partial int actorId { get; set; }
    public partial int skillId { get; set; } // SkillInfo id / 100
}
