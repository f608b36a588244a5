namespace Cangming.Config;

/// <summary>The realms: what a person of each is, and what it takes to leave it.</summary>
public sealed partial class RoleState : MapTable<int, RoleState>
{
    [Covers(0, kMaxRealm), Between(0, kMaxRealm)] public int id;
    [Filled] public string stateName = "";
    [Rising, Between(1, short.MaxValue)] public int life; // lifespan in years
    [Between(0, 10000)] public int breachProbability;
    [AtLeast(1)] public int exp; // experience to break out
    [AtLeast(1)] public int att_hp;
    public int att_mp;
    public int att_spirit_max;
    public int drug_max;
    public int forceValue; // physical attack
    public int att_defense;
    public int attr_magic_attack;
    public int att_magic_defense;
    public int hp_add; // gains per period
    public int mp_add;
    public int att_spirit_add;
    [Between(int.MinValue, 0)] public int drug_reduce; // added to the toxicity each period
    [AtLeast(1)] public int att_speed;
    public int fight_speed;
    public int att_mining;
    public int apprenticeNum;
    public int skillAddExp;
    [Between(1, 5)] public int stateLv; // grade that groups realms
    public int fight_livePro;
    public int fight_diePro;
    public int reikiCost; // per period, on its island
    public int forcesIntegral; // power
    public int fightingExp; // for its defeat
    [Entries(2), AtLeast(1)] public int[] roleRes = []; // models of men, of women
    [RowOfOrNone<BuildingInfo>] public int needBuildingId;
    [ValueOf<SkillInfo>(nameof(SkillInfo.skillQuality), OrNone = true)] public int needSkillId; // a quality, not an id
    [RowOf<MonsterGroup>] public int[] needFighting = []; // trials, one after the other
    public int giftSuccess;
    public int marriageSuccess;
    public int sprite_exp;
    [Entries(4)] public int[] forPeopleWorldLv = []; // by difficulty: the year until which the world stays below
    public int extraNpcBreachPro; // helps other forces, or hinders them below 0
    [RowOfOrNone<BuffInfo>] public int npcBreachProFailBuff;
    [RowOfOrNone<UnitCreateTmpl>] public int reincarnationTemplate;
    [Filled] public string PetStateName = "";
    [RowOfOrNone<BuffInfo>] public int advertisingBuff;
    public int advertisingNum;
    public int diePoints; // given to buildings at a death
    [Unread] public int teacherAdd;

    protected override int Key => id;
}
