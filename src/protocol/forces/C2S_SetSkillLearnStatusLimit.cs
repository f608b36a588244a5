namespace vrel.game;

/// <summary>Sets SkillLearnData.statusLimit of a group.</summary>
[Record]
public sealed partial class C2S_SetSkillLearnStatusLimit
{
    public partial int group { get; set; } // index in ForceData.skillLearnData
    public partial byte status { get; set; }
}
