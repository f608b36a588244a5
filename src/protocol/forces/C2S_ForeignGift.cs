namespace vrel.game.foreign;

/// <summary>Sends another force a gift of spirit stones.</summary>
[Record]
public sealed partial class C2S_ForeignGift
{
    public partial int foceId { get; set; }
    public partial int actorId { get; set; } // who carries it
    public partial int money { get; set; }
}
