namespace vrel.game;

/// <summary>One skill of an actor.</summary>
[Record]
public sealed partial class SkillData
{
    public partial int typeId { get; set; }     // SkillInfo id: skill id × 100 + level
    public partial int exp { get; set; }        // towards the next level
    public partial int actorId { get; set; }
    public partial byte state { get; set; }     // 0 not in use, 1 the major skill, 2 a minor one
    public partial bool isLock { get; set; }    // locked by the player against automatic replacement
}
