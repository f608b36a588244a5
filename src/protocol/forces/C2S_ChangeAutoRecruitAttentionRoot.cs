namespace vrel.game;

/// <summary>Changes one entry of ForceData.autoRecruitAttentionRoot.</summary>
[Record]
public sealed partial class C2S_ChangeAutoRecruitAttentionRoot
{
    public partial int index { get; set; }
    public partial bool auto { get; set; }
}
