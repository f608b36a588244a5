namespace Cangming.Config;

/// <summary>The stages of the shop: what it offers in which time.</summary>
public sealed class StoreInfo : MapTable<int, StoreInfo>
{
    public int id;
    [Rising] public int years;                      // last period of the stage
    [RowOfOrNone<RewardInfo>] public int goods1;    // stock at each renewal
    [RowOfOrNone<RewardInfo>] public int goods2;
    [RowOfOrNone<RewardInfo>] public int goods3;
    [RowOfOrNone<RewardInfo>] public int goods4;
    [RowOfOrNone<RewardInfo>] public int goods5;
    [RowOfOrNone<RewardInfo>] public int mustGoods; // also at every refreshNum-th renewal
    [AtLeast(1)] public int refreshNum;
    [Unread] public int type;
    [Unread] public int casesDoorLv;

    protected override int Key => id;
}
