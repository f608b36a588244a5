namespace vrel.game;

/// <summary>The production team of a building. World to client on "S2C_SyncProduceTeamData" and within BuildData.</summary>
[Record]
public sealed partial class ProduceTeamData
{
    public partial int teamId { get; set; }              // building id × 10 + 1
    public partial int produceId { get; set; }           // MakingItemInfo id; 0 none
    [Length(3)] public partial int[] actorId { get; }    // the workers; 0 an empty place
    public partial int endTime { get; set; }             // world time at which the cycle ends; 0 not producing
    public partial int costTime { get; set; }            // work done on this cycle, in periods at speed 1
    public partial float speed { get; set; }             // work done per period
    public partial bool start { get; set; }              // switched on
    public partial bool costItem { get; set; }           // this cycle's materials are paid
}
