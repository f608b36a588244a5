namespace vrel.game;

/// <summary>Takes a worn item off.</summary>
[Record]
public sealed partial class C2S_UnEquip
{
    public partial int itemId { get; set; }
    public partial int actorId { get; set; }    // the wearer
}
