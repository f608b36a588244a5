namespace vrel.game;

/// <summary>Sets the lowest aptitude for automatic recruitment.</summary>
[Record]
public sealed partial class C2S_ChangeAutoRecruitFlair
{
    public partial short value { get; set; }
}
