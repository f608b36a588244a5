namespace vrel.game;

/// <summary>Sets the lowest comprehension for automatic recruitment.</summary>
[Record]
public sealed partial class C2S_ChangeAutoRecruitWuxin
{
    public partial short value { get; set; }
}
