/*
 * Holds the state of one island that the other parts of the class work on. The constructor fixes
 * place, size, sight and anchor from the template and the given corner; host, people, mortals,
 * ores and reiki change later through events, periods and loading. A new island gets its first
 * mortals from Init, while a loaded one takes them from the save.
 */
namespace Cangming.World;

/// <summary>One island of the sea: its place, host, people, mortals, ores, reiki and buildings.</summary>
public sealed partial class GSIsland : IEventExecutor
{
    public const int MaxOreLevel = 5;

    // What events read and change.
    public const int kAttrType_hostActor = 1;
    public const int kAttrType_hostForceId = 2;
    /// <summary>
    /// Ore n has its count at 2n + 1 and its mining progress at 2n + 2, so ore 3 has 7 and 8.
    /// </summary>
    public const int kAttrType_ore1Count = 3;
    public const int kAttrType_ore1MiningProgress = 4;
    public const int kAttrType_ore2Count = 5;
    public const int kAttrType_ore2MiningProgress = 6;
    public const int kAttrType_ore3Count = 7;
    public const int kAttrType_ore3MiningProgress = 8;
    public const int kAttrType_ore4Count = 9;
    public const int kAttrType_ore4MiningProgress = 10;
    public const int kAttrType_ore5Count = 11;
    public const int kAttrType_ore5MiningProgress = 12;
    public const int kAttrType_freeMortalsNum = 13;
    public const int kAttrType_state = 15;
    public const int kAttrType_reikiCount = 16;
    public const int kAttrType_actorCount = 17;
    public const int kAttrType_actorPower = 18;
    public const int kAttrType_isHomeCenter = 19;
    public const int kAttrType_size = 20;
    public const int kAttrType_reikiCost = 21;

    private const int DefaultFov = 20;

    public readonly GSWorld world;
    public readonly IslandTmpl tmpl;
    public readonly int id;
    public readonly int fov;
    public readonly int col_min;
    public readonly int col_max;
    public readonly int row_min;
    public readonly int row_max;
    public readonly int col;
    public readonly int row;
    public readonly int size;

    /// <summary>0 to 99: spreads the islands' ten- and thirty-year duties over the years.</summary>
    public readonly int anchorTime;

    public readonly GSBuildMgr buildMgr;
    public readonly List<GSActor> actors = [];
    public readonly short[] oreCount = new short[MaxOreLevel];
    public readonly short[] oreMiningProgress = new short[MaxOreLevel];

    /// <summary>
    /// The automatic dispatch settings are saved and loaded only while the island belongs to the
    /// player's family.
    /// </summary>
    public bool isAutoDispatch;
    public byte autoDispatchNum;
    public readonly bool[] autoDispatchLvLimit = new bool[5];
    public readonly bool[] autoDispatchRootLimit = new bool[5];  // by number of spirit roots − 1
    public readonly short[] autoDispatchLvNum = new short[5];    // people wanted, by realm stage − 1

    public string name { get; private set; }
    public GSForce? force { get; private set; }
    public int hostActor { get; private set; }
    /// <summary>
    /// Anything below 1 counts as dry. SetReiki keeps it from going below 0 and switches the
    /// springs' buffs when it crosses 1; a direct write, as in loading, does neither.
    /// </summary>
    public int reiki;
    public int reikiMax;
    public int reikiRecover;
    public int freeMortalsNum { get; private set; }
    public short maxActorNum { get; private set; }
    public byte state { get; private set; }
    public bool playerOpenedFov;
    public int prevAttackedMeForceId;
    public int prevAttackedMeIslandId;

    private readonly IslandData snapData = new();

    /// <summary>
    /// 0 stands for an island without a force, and is also what the save then holds.
    /// </summary>
    public int forceId => force?.id ?? 0;

    public GSIsland(GSWorld world, int id, IslandTmpl tmpl, string name, int x_min, int z_min)
    {
        this.world = world;
        this.id = id;
        this.tmpl = tmpl;
        this.name = name;
        // A template without a sight of its own gets the default, which is not held to the
        // configured maximum; only the template's own value is.
        fov = tmpl.fov < 1 ? DefaultFov : Math.Min(tmpl.fov, GAMECFG.Instance.islandMaxFov);
        col_min = x_min;
        row_min = z_min;
        col_max = col_min + tmpl.width;
        row_max = row_min + tmpl.height;
        // The middle, rounded down: a corner at 10 with a width of 5 gives a col_max of 15 and a
        // col of 12.
        col = (col_min + col_max) >> 1;
        row = (row_min + row_max) >> 1;
        size = tmpl.width * tmpl.height;
        // Taken once from the name given here, so a later change of name would not move the
        // island's years.
        anchorTime = AnchorTime.Of(name);
        // Made last, because it is handed this island and finds place, size and template already
        // set.
        buildMgr = new GSBuildMgr(this);
    }

    /// <summary>Fills a new island of a new world.</summary>
    public void Init() => freeMortalsNum = tmpl.minPeopleNum;
}
