namespace vrel.game;

/// <summary>Changes one entry of ForceData.autoRecruitTalent.</summary>
[Record]
public sealed partial class C2S_ChangeAutoRecruitTalent
{
    public partial int index { get; set; }
    public partial bool auto { get; set; }
}
