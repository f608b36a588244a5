namespace vrel.game.foreign;

/// <summary>Offers another force a marriage.</summary>
[Record]
public sealed partial class C2S_ForeignMarry
{
    public partial int foceId { get; set; }
    public partial int actorId { get; set; } // who carries the offer
    public partial int marryId { get; set; } // the member of the family to be married
}
