namespace vrel.game;

/// <summary>Switches whether the exploration party sets out again by itself.</summary>
[Record]
public sealed partial class C2S_ChangeAuotExplore
{
    public partial bool auto { get; set; }
}
