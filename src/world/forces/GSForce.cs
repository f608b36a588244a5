namespace Cangming.World;

/// <summary>One family or sect. The player's family is force 1, the only one with a line to the window.</summary>
public sealed partial class GSForce : IEventExecutor, CustomChannel.IReciveHandler
{
    // Which forces an event is for.
    public const byte kTriggerForceType_All = 0;
    public const byte kTriggerForceType_Player = 1;
    public const byte kTriggerForceType_Npc = 2;
    public const byte kTriggerForceType_None = 3;
    public const byte kTriggerForceType_Any = 4;
    public const byte kTriggerForceType_GoodNpc = 5;
    public const byte kTriggerForceType_EvilNpc = 6;

    // What events read and change.
    public const int kAttrType_actorLeaderId = 1;
    public const int kAttrType_homeCenterIslandId = 2;
    public const int kAttrType_mortalsCount = 3;
    public const int kAttrType_actorsCount = 4;
    public const int kAttrType_islandsCount = 5;
    public const int kAttrType_friendship = 6;

    // Flags for choosing other forces.
    public const int kOtherForceFilterFlag_Friend = 1;
    public const int kOtherForceFilterFlag_Neutral = 2;
    public const int kOtherForceFilterFlag_Enemy = 4;

    public readonly GSWorld world;
    public readonly FamilyTmpl tmpl;
    public readonly int id;
    public readonly string name;
    public readonly int familyBlood;
    public readonly string? familyGenealogy;    // a character a generation, repeating
    public readonly bool isPlayerForce;

    /// <summary>0 to 99: fixes the years of the ten- and thirty-year events.</summary>
    public readonly int anchorTime;

    /// <summary>The warehouse.</summary>
    public readonly GSItemMgr itemMgr;

    public readonly List<GSActor> actors = [];
    public readonly List<GSIsland> islands = [];
    public readonly List<GSActor> waitRecruitActors = [];
    public readonly HashSet<int> completeEvents = [];

    public GSActor? ActorLeader { get; set; }
    public int leaderServedTime { get; set; }       // world time at which the leader took office
    public short leaderGeneration { get; set; }     // leaders so far
    public int nextLeaderId { get; set; }           // chosen by the player, 0 none
    public byte level { get; private set; }
    public int homeCenterIslandId { get; private set; }
    public int mortalsCount { get; private set; }
    public int money { get; set; }
    public int totalIslandAreaSize { get; private set; }
    public bool isDead { get; private set; }

    public int actorLeaderId => ActorLeader?.id ?? 0;

    public GSForce(GSWorld world, int id, FamilyTmpl tmpl, string name, int fixedFamilyBlood, string? genealogy)
    {
        this.world = world;
        this.id = id;
        this.tmpl = tmpl;
        this.name = name;
        familyBlood = fixedFamilyBlood;
        familyGenealogy = genealogy;
        isPlayerForce = id == GSWorld.kCustomPlayerForceId;
        itemMgr = new GSItemMgr(null, this, 0);
        anchorTime = AnchorTime.Of(name);
        invadeCDTime = tmpl.npcInvadeCd[world.difficulty];
        InitProduce();
    }

    /// <summary>Fills a new force of a new world.</summary>
    public void Init(int mortalsCount, int money)
    {
        this.mortalsCount = mortalsCount;
        this.money = money;
    }
}
