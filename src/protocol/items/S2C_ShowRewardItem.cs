namespace vrel.game;

/// <summary>What a used item yielded.</summary>
[Record]
public sealed partial class S2C_ShowRewardItem
{
    public partial int money { get; set; }          // spirit stones
    public partial List<int> itemTypeId { get; }    // ItemTmpl ids
    public partial List<short> num { get; }         // how many of each
}
