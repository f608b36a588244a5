namespace Cangming.Config;

/// <summary>The talents. Those from 1000 on belong to one kind of actor, the thousands.</summary>
public sealed class RoleTalent : MapTable<int, RoleTalent>
{
    [Between(1, short.MaxValue)] public int id;
    [Filled] public string name = "";
    [Filled] public string describe = "";
    [Between(0, 2)] public int playerTalent; // offered to founders; 2 also for an advert
    public int costMerit;
    public int exclusiveId; // nobody has two of the same
    [Between(0, 2)] public int sexLimit;
    [AtLeast(0)] public int randomPro; // weight
    [RowOfOrNone<BloodTmpl>] public int bloodId;
    [Unread] public int bloodPro;
    [LastingGroup] public int attrValueId;
    [SkillsOrAll] public int[] skillSpeedId = [];
    public int skillSpeedValue;
    public int spiritRootType; // from 1 on: the one attribute that gets all of the root
    [RowOfOrNone<RoleSpiritRoot>(None = -1)] public int spiritRootId;
    [RowOf<MakingItemInfo>] public int[] lifemakingId = [];
    [AsLongAs(nameof(lifemakingId))] public int[] lifemakingPro = [];
    [RowOf<MakingItemInfo>] public int[] lifemakingExpId = [];
    [AsLongAs(nameof(lifemakingExpId))] public int[] lifemakingExpValue = [];
    public int deductLoyalty;
    public int qualificationValue; // worth
    [ValueOf<RoleTalent>(nameof(typeValue), OrNone = true)] public int randomType; // founders get one of this type instead
    public int typeValue;
    public int foreignFriendly;
    [Unread] public int type;
    public int needBloodNum; // least purity

    protected override int Key => id;
}
