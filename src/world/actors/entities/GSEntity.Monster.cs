namespace Cangming.World;

/// <summary>Monsters, who one day sail against their island.</summary>
partial class GSEntity
{
    private const int PeriodsOfCell = 5;

    public int attackProbability { get; }               // a year, in ten-thousandths
    public int moveTargetX { get; private set; }
    public int moveTargetZ { get; private set; }
    public int moveEndTime { get; private set; }        // 0 while it lies still

    public bool isMoving => moveEndTime != 0;

    public void NotifyCanSeeMeForceMove() => world.playerForce?.PushMessage("GS.MoveEntity",
        new EntityMove { id = id, x = moveTargetX, y = moveTargetZ, endTime = moveEndTime });

    private void UpdateMonsterEntity(bool isPassedYear)
    {
        if (hostIsland == null)
        {
            return;
        }

        if (isMoving)
        {
            if (world.nowWorldTime >= moveEndTime)
            {
                Destory();
                GSFightMgr.MonsterAttackIsland(hostIsland.force, tmpl.typeParam, hostIsland);
            }
        }
        else if (isPassedYear && hostIsland.force != null && world.nowWorldTimeYear >= bornYear + tmpl.protectTime
            && GSWorld.ran.Hits(attackProbability))
        {
            SetOut(hostIsland);
        }
    }

    private void SetOut(GSIsland target)
    {
        moveTargetX = target.col;
        moveTargetZ = target.row;
        double way = Math.Sqrt(Math.Pow(target.col - x, 2) + Math.Pow(target.row - z, 2));
        moveEndTime = world.nowWorldTime + PeriodsOfCell * (int)Math.Ceiling(way);
        NotifyCanSeeMeForceMove();
        world.eventProc.OnIslandAttackedByMonster(target);
    }
}
