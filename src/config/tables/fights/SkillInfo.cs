namespace Cangming.Config;

/// <summary>The skills, a row for each of their levels.</summary>
public sealed class SkillInfo : MapTable<int, SkillInfo>
{
    [Levels(100), Between(100101, 999999)] public int id;
    [Filled] public string name = "";
    [Filled] public string skillDescribe = "";
    [Filled] public string lvtext = "";
    [RowOfOrNone<SkillInfo>] public int nextSkillId; // next level
    [AtLeast(1)] public int skillExp; // practice to come to this level
    public int skillState; // least realm
    [Between(1, 2)] public int skillCategory; // a method, a fight skill
    public int[] reloRoot = []; // root attributes, up to the first 0
    public int comprehension;
    [RowOfOrNone<RoleTalent>] public int traitId;
    [RowOfOrNone<SkillInfo>] public int beforeSkillId;
    [LastingGroup] public int roleAttributeId; // while it is held
    [Unread] public string stateDescribe = "";
    [Between(0, 2)] public int sex;
    [Entries(2, OrNone = true), RowOf<RoleState>] public int[] breakState = []; // realms in which it helps to break out
    public int breakStatePro;
    [AtLeast(1)] public int skillScore;
    [RowOf<MakingItemInfo>] public int[] lifemakingId = [];
    [AsLongAs(nameof(lifemakingId))] public int[] lifemakingPro = [];
    [RowOf<MakingItemInfo>] public int[] lifemakingExpId = [];
    [AsLongAs(nameof(lifemakingExpId))] public int[] lifemakingExpValue = [];
    [RowOf<SkillInfo>] public int[] activationSkillId = []; // fight skills that a method brings
    public int skillType; // 1: used in fights
    [Between(1, 3, OrNone = true)] public int damageType; // physical, magical, healing
    public int skillCd; // rounds
    public int needHp;
    public int needMp;
    public int needSpirit;
    public int[] damegePro = []; // a stage each: share of the attack
    [AsLongAs(nameof(damegePro))] public int[] damegeValue = []; // flat amount
    public int skillDistance;
    public int[] damegeRange = []; // reach; 0: that of the skill
    [AtLeast(0)] public int maxTarget;
    public int ballisticTargetNum;
    [Unread] public int isBallistic;
    [Unread] public int ballisticSpeed;
    [RowOf<TriggerInfo>] public int[] triggerId = [];
    [AsLongAs(nameof(triggerId)), RowOf<BuffInfo>] public int[] triggerBuff = [];
    public int skillPriority; // the lowest goes first
    public int skillQuality;
    [RowOfOrNone<SkillActionTmpl>] public int skillActionId;
    [Between(0, 1)] public int isForgotten; // 0: never removed
    [Between(0, 100)] public int hpValueRelease; // used only at or below this percent
    [Between(0, 100)] public int mpValueRelease;
    public int targetLimit; // sum of 1 oneself, 2 own side, 128 others
    [LastingGroup] public int skillAttributeId; // while it is used
    [Unread] public int SelfStateLimit;

    protected override int Key => id;
}
