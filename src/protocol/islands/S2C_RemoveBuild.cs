namespace vrel.game;

/// <summary>A building is gone.</summary>
[Record]
public sealed partial class S2C_RemoveBuild
{
    public partial int buildId { get; set; }
}
