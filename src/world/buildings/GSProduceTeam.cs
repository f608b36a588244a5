namespace Cangming.World;

/// <summary>Who works in a building, at what, and how far they are.</summary>
public sealed class GSProduceTeam
{
    public const int Places = 3;

    public int teamId;
    public readonly int[] actorId = new int[Places];    // by place, 0 empty; the first leads
    public int startTime;       // world time up to which the work is booked
    public int endTime;         // 0 not producing
    public int costTime;        // work done, in periods at speed 1
    public int produceId;
    public bool start = true;   // the player's switch
    public bool costItem;       // this cycle is paid
    public bool reikiCost;      // it uses the island's reiki
    public float speed = 1;
    public int plantId;

    private readonly ProduceTeamData snapData = new();

    /// <summary>0 when nobody works here.</summary>
    public int GetFristActorId() => Array.Find(actorId, static id => id > 0);

    /// <summary>The full record, refreshed. The team keeps it: send a copy.</summary>
    public ProduceTeamData GetSnapData()
    {
        snapData.teamId = teamId;
        snapData.endTime = endTime;
        snapData.costTime = costTime;
        snapData.produceId = produceId;
        snapData.start = start;
        snapData.speed = speed;
        snapData.costItem = costItem;
        for (var i = 0; i < Places; i++)
        {
            snapData.SetActorId(i, actorId[i]);
        }

        return snapData;
    }
}
