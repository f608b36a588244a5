namespace vrel.game;

/// <summary>Puts a piece of equipment on a disciple.</summary>
[Record]
public sealed partial class C2S_EquipUp
{
    public partial int itemId { get; set; }
    public partial int actorId { get; set; }
}
