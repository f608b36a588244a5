namespace vrel.game;

/// <summary>Locks a skill against automatic replacement, or unlocks it.</summary>
[Record]
public sealed partial class C2S_SkillChangeLock
{
    public partial int actorId { get; set; }
    public partial int skillId { get; set; } // SkillInfo id / 100
    public partial bool isLock { get; set; }
}
