namespace Cangming.World;

/// <summary>People on their way across the sea to fight, or back.</summary>
public sealed class GSFightTeamData
{
    public int id;
    public int selfIslandId;
    public int attackForceId;   // whose people they are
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

    /// <summary>The full record, the receiver's own.</summary>
    public FightTeamData GetSnapData(GSWorld world)
    {
        var data = new FightTeamData
        {
            id = id,
            attackIsland = selfIslandId,
            attackForce = attackForceId,
            defenseIsland = otherIslandId,
            destX = destX,
            destZ = destZ,
            startTime = startTime - costTime,   // when it really set out, also after a save
            endTime = endTime,
            isBack = isBack,
        };

        // Flagged even when it is empty, or the window would keep those it knew of.
        data.GetActors(true).AddRange(GetActors(world).Select(static it =>
            new FightTeamActor { actorId = it.id, name = it.name, x = it.x, z = it.z }));
        return data;
    }

    /// <summary>The members who still live and belong to the force, in their order.</summary>
    public IEnumerable<GSActor> GetActors(GSWorld world) =>
        actorList.Select(world.FindActor).OfType<GSActor>().Where(it => !it.IsDead && it.forceId == attackForceId);
}
