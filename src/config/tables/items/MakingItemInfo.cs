namespace Cangming.Config;

/// <summary>The recipes.</summary>
public sealed class MakingItemInfo : MapTable<int, MakingItemInfo>
{
    [AtLeast(1)] public int id;
    [Unread] public int type;
    [Filled] public string itemName = "";
    [RowOf<ItemTmpl>] public int itemId;
    [RowOfOrNone<LifeProfessionInfo>] public int lifeProfessionId; // least grade of the leader
    [RowOfOrNone<ItemTmpl>] public int formulaItemId; // owned, not used up
    public int successfulExp;
    public int loseExp;
    [RowOfOrNone<LifeProfessionInfo>] public int addProfession; // whose profession gains
    [Filled] public string describe = "";
    [RowOf<ItemTmpl>] public int[] needItem = [];
    [AsLongAs(nameof(needItem)), AtLeast(1)] public int[] needItemNum = [];
    [RowOf<RoleState>] public int needState;
    [AtLeast(0)] public int makingTime; // periods at full speed; 0: at once
    [Between(0, 10000)] public int successfulPro;
    [Reward] public int successfulReward;
    [AtLeast(101, OrNone = true), TextOf("Making", OrNone = true)] public int successfulDescribe;
    [Reward] public int failureReward;
    [AtLeast(101, OrNone = true), TextOf("Making", OrNone = true)] public int failureDescribe;
    [AtLeast(101, OrNone = true), TextOf("Making", OrNone = true)] public int noOneSucDes; // without a worker
    [AtLeast(101, OrNone = true), TextOf("Making", OrNone = true)] public int noOneFaiDes;
    [Entries(4, OrNone = true)] public int[] plantGrowth = []; // pictures up to 20, 60, 90, 100 %
    [AtLeast(0)] public int costResource; // from the building's reserve
    [AtLeast(0)] public int meritPointCost;
    public int eventType; // trigger raised
    [BuildingKind] public int buildingAdditionId; // kind that helps
    [ValueOf<EventTmpl>(nameof(EventTmpl.eventGroupId), OrNone = true)] public int eventTypeGroup;
    [AtLeast(0)] public int lingShiCost;
    [Between(0, 1)] public int isUnload; // 1: the leader leaves after each

    protected override int Key => id;
}
