namespace Cangming.World;

/// <summary>One cultivator: a member of a force, a wanderer, a pet, or a monster made for a fight.</summary>
public sealed partial class GSActor : IEventExecutor
{
    public const int AttrCount = AttrShowType.attr_max;

    // When an item uses itself: each new year, when it arrives, after losing life, before a break-through.
    public const int kAutoUseTypeYear = 1;
    public const int kAutoUseTypeAquire = 2;
    public const int kAutoUseTypeHpLess = 3;
    public const int kAutoUseTypeBreakBefore = 4;

    // Which others an event may pick, by realm.
    public const int kOtherActorFilterFlag_Weaker = 1;
    public const int kOtherActorFilterFlag_Same = 2;
    public const int kOtherActorFilterFlag_Stronger = 4;

    public readonly GSWorld world;
    public readonly int id;
    public string name { get; private set; }
    public readonly byte sex;
    public readonly int faceScore;
    public readonly long faceValue;
    public readonly int tmplId;
    public readonly UnitCreateTmpl? tmpl;

    // Family. People are kept by id: they may be long dead.
    public readonly int father;
    public readonly int mother;
    public short generation;
    public int spouse;
    public int master;
    public readonly List<int> children = [];
    public readonly List<int> pupils = [];
    public int merits;
    public int currentLoopMerits;
    public int loop;

    // Place
    public int x;
    public int z;
    public byte position;       // office in the force, from 1; 0 none

    // Attributes, by AttrShowType
    public readonly int[] baseAtt = new int[AttrCount];
    public readonly int[] attMod = new int[AttrCount];
    public readonly int[] baseAttPct = new int[AttrCount];
    public readonly int[] attValue = new int[AttrCount];
    public readonly bool[] attRecalFlag = new bool[AttrCount];
    public bool isNeedRecalAtt;
    public int root;
    public readonly OrderedDictionary<int, int> rootAttr = [];
    public int loyalty = 6500;
    public int loyaltyDeduct;
    public short flair;
    public int score;

    // Progress
    public int realm = 1;
    public int age;
    public int exp;
    public int money;
    public short fightLevel;
    public int fightExp;
    public int fightWin;
    public int fightFail;
    public int rebornTimes;
    public bool canReborn;
    public int breakRealmRandomTimes;
    public int adVideoBuffNum;

    // Work and fights
    public int state;
    public int specialState;
    public int fightTeam;
    public GSPos fightPos = new();
    public FightDmgData? fightDmgData;
    public readonly OrderedDictionary<int, GSBuff> mapBuff = [];
    public readonly List<FightBuffData> listFightBuff = [];
    public readonly List<int> listFightDelBuff = [];    // types of the buffs that ended in this fight

    // Belongings and crafts
    public readonly GSItemMgr itemMgr;
    public bool autoEquip;
    public readonly int[] produceProfessionId = [1000, 2000, 3000, 4000, 5000];
    public readonly int[] produceProfessionExp = new int[5];
    public bool autoProfessionLvUp;

    // Skills
    public int learnSkillTypeId;
    public int learnExp;
    public int LearnNeedExp;
    public int majorSkillId;
    public int minorSkillNum;
    public int skillExpSpeed;
    public readonly OrderedDictionary<int, GSSkill> mapSkill = [];
    public readonly OrderedDictionary<int, GSSkill> mapFightSkill = [];

    // Traits
    public readonly List<RoleTalent> talents = [];
    public readonly List<RoleTalent> bloodTalents = [];
    public readonly List<CharacterTmpl> characters = [];
    public readonly OrderedDictionary<int, int> bloods = [];

    public readonly HashSet<int> completeEvents = [];
    public bool isAttention = true;

    /// <summary>What changed since the last send; only members and candidates of the player's family have it.</summary>
    public ActorData? syncData { get; private set; }

    public GSForce? force { get; set; }
    public GSIsland? island { get; set; }
    public bool isDying { get; set; }
    public bool IsDead { get; set; }

    public int forceId => force?.id ?? 0;
    public int islandId => island?.id ?? 0;
}
