namespace Cangming.World;

/// <summary>One family or sect. The player's family is force 1, the only one with a line to the window.</summary>
public sealed partial class GSForce : IEventExecutor, CustomChannel.IReciveHandler
{
    public readonly GSWorld world;
    public readonly FamilyTmpl tmpl;
    public readonly int id;
    public readonly string name;
    public readonly int familyBlood;
    public readonly string? familyGenealogy;    // a character a generation, repeating
    public readonly bool isPlayerForce;

    /// <summary>0 to 99: fixes the years of the ten- and thirty-year events.</summary>
    public readonly int anchorTime;

    /// <summary>Periods between two invasions.</summary>
    public readonly int invadeCDTime;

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
