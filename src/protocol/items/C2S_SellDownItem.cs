namespace vrel.game;

/// <summary>Takes a kind of item off the yearly sale.</summary>
[Record]
public sealed partial class C2S_SellDownItem
{
    public partial int typeId { get; set; }    // ItemTmpl id
}
