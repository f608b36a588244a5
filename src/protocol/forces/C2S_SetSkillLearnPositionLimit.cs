namespace vrel.game.skill;

/// <summary>Sets SkillLearnData.positionLimit of a group.</summary>
[Record]
public sealed partial class C2S_SetSkillLearnPositionLimit
{
    public partial int group { get; set; } // index in ForceData.skillLearnData
    public partial byte position { get; set; }
}
