namespace vrel.game;

/// <summary>Ends an actor's study or makes it forget a skill.</summary>
[Record]
public sealed partial class C2S_RemoveSkill
{
    public partial int actorId { get; set; }
    public partial int skillId { get; set; } // SkillInfo id of the study, or skill id (SkillInfo id / 100) of a known skill
}
