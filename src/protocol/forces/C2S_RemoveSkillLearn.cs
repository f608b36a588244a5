namespace vrel.game;

/// <summary>Takes a skill out of a group of the scripture pavilion.</summary>
[Record]
public sealed partial class C2S_RemoveSkillLearn
{
    public partial int group { get; set; }       // index in ForceData.skillLearnData
    public partial int skillTypeId { get; set; } // SkillInfo
}
