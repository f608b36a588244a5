namespace vrel.game;

/// <summary>Uses an item.</summary>
[Record]
public sealed partial class C2S_UseItem
{
    public partial int itemId { get; set; }
    public partial int actorId { get; set; }    // on whom; 0 nobody, for an item of the warehouse
    public partial int num { get; set; }        // units
}
