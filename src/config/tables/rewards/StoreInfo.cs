namespace Cangming.Config;

/// <summary>The stages of the shop: what it offers in which time.</summary>
public sealed class StoreInfo : MapTable<int, StoreInfo>
{
    public int id;
    [Rising] public int years; // last period of the stage
    [Unread] public int type;
    [Unread] public int casesDoorLv;
    [RowOfOrNone<RewardInfo>] public int goods1; // stock at each renewal
    [RowOfOrNone<RewardInfo>] public int goods2;
    [RowOfOrNone<RewardInfo>] public int goods3;
    [RowOfOrNone<RewardInfo>] public int goods4;
    [RowOfOrNone<RewardInfo>] public int goods5;
    [AtLeast(1)] public int refreshNum;
    [RowOfOrNone<RewardInfo>] public int mustGoods; // also at every refreshNum-th renewal

    protected override int Key => id;
}
