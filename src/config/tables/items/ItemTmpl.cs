namespace Cangming.Config;

/// <summary>The items.</summary>
public sealed class ItemTmpl : MapTable<int, ItemTmpl>
{
    [AtLeast(100000)] public int id;
    [Filled] public string name = "";
    [Filled] public string describe = "";
    [Between(0, 9999)] public int superposition; // stack size; below 2 it does not stack
    public int iconId;
    [Between(1, 9)] public int type;
    [Between(1, 6)] public int colorLv; // grade
    [Unread] public string qualityText = "";
    [Between(0, 2)] public int sex;
    [Entries(2), RowOf<RoleState>] public int[] state = []; // lowest and highest realm of its user
    [Between(0, 0)] public int reloRoot; // above 0 it is never worn
    [Between(1, 10, OrNone = true)] public int equipmentParts;
    [AtLeast(0)] public int price;
    [AtLeast(0)] public int salePrice;
    public int useNumber;
    [Unread] public int friendShip;
    public int loyalty;
    [ValueOf<EquipGenerateInfo>(nameof(EquipGenerateInfo.groupId), OrNone = true)]
    public int[] equipGenerateId = []; // a random attribute from each, up to the first 0
    [RowOfOrNone<BuffInfo>] public int buffId;
    [RowOfOrNone<SkillInfo>] public int skillId;
    [Between(0, 2)] public int childType; // 1 helps to break through, 2 water
    [Between(0, 1)] public int sellRemind;
    public int[] scoreSection = []; // bounds of the scores that the texts name
    [AsLongAs(nameof(scoreSection)), AtLeast(101), TextOf("Item")] public int[] scoreDescribe = [];
    [RowOfOrNone<MakingItemInfo>] public int makingId; // what a seed or pet grows by
    public int itemScore; // order in bags
    [Between(0, 1)] public int eatItem;
    public int itemValue; // of water, talismans and seeds
    [NeededWith(nameof(autoUesType))] public int autoUesItemNum;
    [Between(0, 4)] public int autoUesType; // each year, on receipt, when hurt, before a break-through
    [Reward] public int rewardId;
    [RowOfOrNone<EquipPromoteTmpl>] public int nextEquipId;
    [Unread] public int createSkillId;

    protected override int Key => id;
}
