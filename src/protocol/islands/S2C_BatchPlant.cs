namespace vrel.game;

/// <summary>Nothing could be planted; success has no answer.</summary>
[Record]
public sealed partial class S2C_BatchPlant
{
    public partial int error { get; set; }    // 1; shown as the tip "Plant_" + code
}
