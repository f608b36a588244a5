namespace Cangming.Config;

/// <summary>How people, pets and monsters are made.</summary>
public sealed partial class UnitCreateTmpl : MapTable<int, UnitCreateTmpl>
{
    [Covers(0, 0)] public int id; // 0: the founder
    public string mosterName = "";
    [RowOf<RoleState>] public int state; // realm it starts with
    public int stateMax; // highest realm that it is drawn for
    [AtLeast(0), NotAbove(nameof(maxAge))] public int minAge;
    public int maxAge;
    [AtLeast(0)] public int weight;
    [RowOf<RoleSpiritRoot>] public int spiritRoot;
    [Between(0, 100)] public int roleTalentPro; // percent
    public int roleTalentNum;
    [Unread] public string familyBackground = "";
    [Between(0, 2)] public int sex;
    [NotAbove(nameof(maxFaceValue))] public int minFaceValue;
    public int maxFaceValue;
    [Reward] public int dropId;
    [RowOf<RoleTalent>] public int[] talentId = []; // always given
    [RowOf<SkillInfo>] public int[] bornSkillId = []; // drawn from
    public int bornSkillNum;
    [AtLeast(0)] public int monsterRes; // 0: the realm's model
    [AtLeast(0)] public int monsterHead; // 0: a face of its own
    [RowOf<SkillInfo>] public int[] ownSkill = []; // always given
    [ValueOf<RoleTalent>(nameof(RoleTalent.typeValue))] public int[] talentType = []; // one talent of each
    [Entries(3, OrNone = true)] public int[] reincarnationRules = []; // root, comprehension, talents
    [Between(1, 3)] public int eventType; // a person, a monster, a pet
    public int characterNum;
    [RowOf<BloodTmpl>] public int[] privateBlood = [];
    [AsLongAs(nameof(privateBlood))] public int[] privateBloodPro = [];
    [Entries(2), DrawRange] public int[] privateBloodPurity = [];

    protected override int Key => id;
}
