namespace vrel.game;

/// <summary>Sets whether disciples of one realm grade may be put to work automatically.</summary>
[Record]
public sealed partial class C2S_ChangeAutoProducelv
{
    public partial int index { get; set; }    // realm grade - 1, 0 to 4
    public partial bool auto { get; set; }
}
