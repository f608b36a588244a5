namespace vrel.game;

/// <summary>Gives a disciple one unit of an item of the family warehouse.</summary>
[Record]
public sealed partial class C2S_ItemAward
{
    public partial int itemId { get; set; }
    public partial int actorId { get; set; }
}
