namespace Cangming.World;

/// <summary>The chronicle of the player's family.</summary>
partial class GSForce
{
    // A save counts the lines in 16 bits.
    private const int MostLogLines = ushort.MaxValue;

    public void AddLog(string info)
    {
        if (!isPlayerForce)
        {
            return;
        }

        var log = world.playerForceLogData;
        if (log.GetLogsDataCount() >= MostLogLines)
        {
            // The first line tells of the founding and stays.
            log.logsData.RemoveAt(1);
        }

        log.AddToLogsData($"第{world.showWorldTimeYear}年<indent=110/>{info}");
    }

    public void AddLogActorBeLeader(GSActor actor)
    {
        // The founder has a line of his own.
        if (world.nowWorldTime > 1)
        {
            AddLog($"<color=#006400>{actor.name}</color>成为了族长");
        }
    }

    /// <summary>Those who join get no line.</summary>
    public void AddLogActorAdd(GSActor actor)
    {
    }

    public void AddLogActorRemove(GSActor actor)
    {
        if (!actor.IsDead)
        {
            AddLog($"<color=#006400>{actor.name}</color>离开了家族");
        }
    }

    public void AddLogActorDead(GSActor actor, int dyingType)
    {
        var cause = dyingType switch
        {
            EventProc.kTrigType_Actor_ExcessDying => "死于一场意外!",
            EventProc.kTrigType_Actor_Dying => "寿终正寝!",
            EventProc.kTrigType_Actor_PracticeErrorDying => "走火入魔而死!",
            EventProc.kTrigType_Actor_DisasterDying => "死于天灾!",
            EventProc.kTrigType_Actor_BreakFailedDead => "突破失败,身死道消!",
            EventProc.kTrigType_Actor_BattleLoseDead => "战死!",
            _ => "死亡",
        };
        AddLog($"<color=#006400>{actor.name}</color>{cause}");
    }
}
