namespace vrel.game;

/// <summary>Sets SkillLearnData.lvLimit of a group.</summary>
[Record]
public sealed partial class C2S_SetSkillLearnLvLimit
{
    public partial int group { get; set; } // index in ForceData.skillLearnData
    public partial int lv { get; set; }
}
