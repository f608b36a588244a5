namespace Cangming.World;

/// <summary>Who works in a building, at what, and how far they are.</summary>
public sealed class GSProduceTeam
{
    public int teamId;
    public readonly int[] actorId = new int[3];     // by place, 0 empty; the first leads
    public int startTime;       // world time up to which the work is booked
    public int endTime;         // 0 not producing
    public int costTime;        // work done, in periods at speed 1
    public int produceId;
    public bool start = true;   // the player's switch
    public bool costItem;       // this cycle is paid
    public bool reikiCost;      // it uses the island's reiki
    public float speed = 1;
    public int plantId;

    /// <summary>The full record, refreshed. The team keeps it: send a copy.</summary>
    public ProduceTeamData GetSnapData() => throw new NotImplementedException();
    public int GetFristActorId() => throw new NotImplementedException();
}
