namespace vrel.game;

/// <summary>Sets SkillLearnData.rootLimit of a group.</summary>
[Record]
public sealed partial class C2S_SetSkillLearnRootLimit
{
    public partial int group { get; set; } // index in ForceData.skillLearnData
    public partial byte root { get; set; }
}
