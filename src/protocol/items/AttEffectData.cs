namespace vrel.game;

/// <summary>What an item does to one attribute of its wearer.</summary>
[Record]
public sealed partial class AttEffectData
{
    public partial int type { get; set; }     // attribute, 0 to 53
    public partial int value { get; set; }    // an amount; beyond ±100000000, what exceeds it is hundredths of a percent
}
