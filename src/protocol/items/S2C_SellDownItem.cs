namespace vrel.game;

/// <summary>A kind of item is off the yearly sale.</summary>
[Record]
public sealed partial class S2C_SellDownItem
{
    public partial int typeId { get; set; }    // ItemTmpl id
}
