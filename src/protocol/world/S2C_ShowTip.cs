namespace vrel.game;

/// <summary>Shows a short floating tip.</summary>
[Record]
public sealed partial class S2C_ShowTip
{
    public partial string? str { get; set; }
}
