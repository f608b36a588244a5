namespace Cangming.World;

/// <summary>Monsters, who one day sail against their island.</summary>
partial class GSEntity
{
    private const int PeriodsOfCell = 5;

    public int attackProbability { get; private set; }  // a year, in ten-thousandths
    public int moveTargetX { get; private set; }
    public int moveTargetZ { get; private set; }
    public int moveEndTime { get; private set; }        // 0 while it lies still

    public bool isMoving => moveEndTime != 0;

    /// <summary>The periods that a monster needs for so many columns and rows.</summary>
    public static int GetSailingTime(int cols, int rows) => PeriodsOfCell * (int)Math.Ceiling(Math.Sqrt(cols * cols + rows * rows));

    public void InitMonsterEntity()
    {
        attackProbability = tmpl.monsterAttackMaxTime.ElementAtOrDefault(world.difficulty);
        moveEndTime = 0;
    }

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

    public void SetOut(GSIsland target)
    {
        moveTargetX = target.col;
        moveTargetZ = target.row;
        moveEndTime = world.nowWorldTime + GetSailingTime(target.col - x, target.row - z);
        NotifyCanSeeMeForceMove();
        world.eventProc.OnIslandAttackedByMonster(target);
    }
}
