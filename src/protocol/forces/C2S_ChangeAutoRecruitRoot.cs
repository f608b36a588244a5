namespace vrel.game;

/// <summary>Changes one entry of ForceData.autoRecruitRoot.</summary>
[Record]
public sealed partial class C2S_ChangeAutoRecruitRoot
{
    public partial int index { get; set; }
    public partial bool auto { get; set; }
}
