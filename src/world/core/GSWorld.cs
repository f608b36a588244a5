namespace Cangming.World;

/// <summary>
/// The world that runs by itself: every island, force, actor and thing on the sea, and the time they live in.
/// Only its own thread touches it while it runs; the window talks to it through the channel of the player's force.
/// </summary>
public sealed partial class GSWorld : IEventExecutor
{
    public const int kAttrType_Actor_count = 1;
    public const int kAttrType_Disaster_passTime = 2;
    public const int kAttrType_Disaster_lastTime = 3;
    public const int kAttrType_Unchart_passTime = 4;
    public const int kAttrType_Unchart_lastTime = 5;

    public const int kCustomPlayerForceId = 1;
    public const int kCustomPlayerForceTmplId = 0;

    /// <summary>Ten-day periods in a year.</summary>
    public const int PeriodsOfYear = 36;

    /// <summary>The world's shared source of chance.</summary>
    public static RandomSource ran { get; private set; } = new(DateTime.UtcNow.Ticks);

    /// <summary>The running world's time in periods, for code that has no world at hand.</summary>
    public static int NowWorldTime { get; private set; }

    public readonly SceneTmpl tmpl;
    public readonly string uuid;
    public readonly byte difficulty;
    public readonly int difficultyFlag;
    public readonly int npcIslandMaxSupplementaryNewActorsEvery10Years;
    public readonly int playerForceProtectionTime;
    public readonly int npcExpSpeedAdd;

    public readonly OrderedDictionary<int, GSIsland> islands = [];
    public readonly OrderedDictionary<int, GSForce> forces = [];
    public readonly List<GSActor> actors = [];
    public readonly List<GSEntity> entities = [];
    public readonly HashSet<int> existedActorId = [];

    public readonly int cols;
    public readonly int rows;
    public readonly int[,] gridData;

    public readonly GVarContext varContext;
    public readonly EventProc eventProc;
    public readonly GSContestMgr contestMgr;
    public readonly GSRankMgr rankMgr;
    public readonly ForceLogData playerForceLogData = new();
    public readonly List<GSGatheringTeam> gatheringTeamList = [];

    private readonly RandomSource space_roll;

    public GSForce? playerForce { get; private set; }

    /// <summary>The slot that holds its saves.</summary>
    public int recordIndex { get; private set; }

    /// <summary>Realm that caps whom islands and events bring into the world this year.</summary>
    public int worldLevel { get; private set; }

    public int worldStartTime { get; private set; }
    public int passedTime { get; private set; }
    public int nowWorldTimeYear { get; set; }
    public int nowWorldTime => worldStartTime + passedTime;
    public int showWorldTimeYear => nowWorldTimeYear + 1;
    public bool isBestDifficulty => difficultyFlag == 8;

    public GSWorld(SceneTmpl tmpl, int recordIndex, byte difficulty, string uuid)
    {
        this.tmpl = tmpl;
        this.recordIndex = recordIndex;
        this.uuid = uuid;
        this.difficulty = difficulty;
        difficultyFlag = 1 << (difficulty & 31);

        // One world runs at a time: what it shares starts anew with it, so that a seeded run repeats.
        ran = Roll.Derive();
        GSFightMgr.Clear();
        GSFightMgr.UpdateFightId(0);
        space_roll = Roll.Derive();
        GSItemCreator.ForgetIds();
        GSBuildMgr.maxCreateBuildId = 0;
        cols = tmpl.width;
        rows = tmpl.height;
        gridData = new int[cols, rows];
        lastTimeChangeRewardAdPlayedTimes = _REF_TIME;
        SetWorldStartTime(0);

        varContext = new GVarContext(this);
        eventProc = new EventProc(this);
        onePeriodTimeLength = GAMECFG.Instance.onePeriodTimeLength;
        npcIslandMaxSupplementaryNewActorsEvery10Years = GAMECFG.Instance.npcIslandMaxSupplementaryNewActorsNumEvery10Years[difficulty];
        playerForceProtectionTime = GAMECFG.Instance.playerProtectionTime[difficulty];
        npcExpSpeedAdd = GAMECFG.Instance.npcAddExpSpeedAdd[difficulty] + 100;
        contestMgr = new GSContestMgr(this);
        rankMgr = new GSRankMgr(this);
    }

    public void SetWorldStartTime(int t)
    {
        worldStartTime = t;
        NowWorldTime = nowWorldTime;
        nowWorldTimeYear = nowWorldTime / PeriodsOfYear;
        worldLevel = RoleState.GetWorldLevel(nowWorldTimeYear, difficulty);
    }

    public GSForce? GetForce(int forceId) => forces.GetValueOrDefault(forceId);

    public GSIsland? GetIsland(int islandId) => islands.GetValueOrDefault(islandId);

    public GSIsland? GetForceHomeCenterIsland(int forceId) => GetForce(forceId)?.GetHomeCenterIsland();

    /// <summary>The living actor with that id.</summary>
    public GSActor? FindActor(int actorId) => actorId == 0 ? null : actorsById.GetValueOrDefault(actorId);

    public void AddForce(GSForce f)
    {
        forces[f.id] = f;
        if (f.id == kCustomPlayerForceId)
        {
            playerForce = f;
        }
    }

    public void AddIsland(GSIsland il)
    {
        islands[il.id] = il;
        UpdateGridData(il);
    }

    /// <summary>Brings an actor into the world; an id that was ever here before is not taken again.</summary>
    public void AddActor(GSActor actor)
    {
        if (existedActorId.Add(actor.id))
        {
            actors.Add(actor);
            actorsById[actor.id] = actor;
        }
    }

    public void RemoveActor(GSActor actor)
    {
        LeaveExpedition(actor);
        actors.Remove(actor);
        actorsById.Remove(actor.id);
        removedActorCount++;
    }

    // Looking an actor up happens for every spouse, child and task: a list of thousands is too slow for that.
    private readonly Dictionary<int, GSActor> actorsById = [];
    private int removedActorCount;
}
