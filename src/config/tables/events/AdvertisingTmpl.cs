namespace Cangming.Config;

/// <summary>The rewarded adverts.</summary>
public sealed class AdvertisingTmpl : MapTable<int, AdvertisingTmpl>
{
    [Covers(0, 5), Between(0, 15)] public int id;
    public int adCodeId; // for the advert service
    [Reward] public int rewardId;
    [Between(0, short.MaxValue)] public int refreshShop;
    [AtLeast(0)] public int meritNum;
    [AtLeast(1)] public int dayLimit;
    [AtLeast(0)] public int addAccelerationTime; // seconds
    [Between(214, 219, OrNone = true)] public int trigEventType;
    [Between(0, 1)] public int isAddBuff;
    public int isExpressVideoAd; // for the advert service

    protected override int Key => id;
}
