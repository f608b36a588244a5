namespace Cangming.World;

/// <summary>People on their way across the sea to fight, or back.</summary>
public sealed class GSFightTeamData
{
    public int id;
    public int selfIslandId;
    public int attackForceId;   // whose island that was when they set out
    public int otherIslandId;   // 0 when they go against an entity
    public int otherEntityId;
    public int destX;
    public int destZ;
    public int costTime;        // periods travelled before startTime
    public int needTime;
    public int startTime;
    public int endTime;
    public bool isBack;
    public bool isAttack = true;    // false: to plunder
    public readonly List<int> actorList = [];

    /// <summary>The full record, refreshed. The team keeps it: send a copy.</summary>
    public FightTeamData GetSnapData(GSWorld world) => throw new NotImplementedException();
}
