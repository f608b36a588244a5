namespace vrel.game.item;

/// <summary>Names a piece of equipment whose spirit is awake.</summary>
[Record]
public sealed partial class C2S_ChangeEquipName
{
    public partial int actorId { get; set; }     // holder; 0 the family warehouse
    public partial int itemId { get; set; }
    public partial string? name { get; set; }    // at most 7 characters
}
