namespace vrel.game;

/// <summary>Sets whether disciples with one number of spirit roots may be put to work automatically.</summary>
[Record]
public sealed partial class C2S_ChangeAutoProduceRoot
{
    public partial int index { get; set; }    // number of roots - 1, 0 to 4
    public partial bool auto { get; set; }
}
