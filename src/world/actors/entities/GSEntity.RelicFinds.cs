namespace Cangming.World;

/// <summary>What explorers meet in a relic.</summary>
partial class GSEntity
{
    // To whom an event of the relic happens.
    private const int AnyExplorer = 0;
    private const int LowestExplorer = 1;
    private const int HighestExplorer = 2;
    private const int ExploringForce = 3;

    // Some die on the way, others desert.
    private IEnumerable<GSActor> LivingExplorers =>
        relicExploreActors.Where(it => it is { IsDead: false, force.isPlayerForce: true });

    /// <summary>It may be one of the dead.</summary>
    public GSActor? GetRelicExploreRandomActor() => IsExploring ? relicExploreActors[Roll.Next(relicExploreActors.Count)] : null;

    public GSActor? GetRelicExploreMinRealmActor() => LivingExplorers.MinBy(it => it.realm);

    public GSActor? GetRelicExploreMaxRealmActor() => LivingExplorers.MaxBy(it => it.realm);

    private GSForce? GetRelicExploreForce() => LivingExplorers.FirstOrDefault()?.force;

    private void TriggerEvent(int selectType, int eventGroupId)
    {
        if (selectType == ExploringForce)
        {
            if (GetRelicExploreForce() is { } force)
            {
                world.eventProc.ExecuteForceEvent(force, eventGroupId);
            }

            return;
        }

        var actor = selectType switch
        {
            AnyExplorer => GetRelicExploreRandomActor(),
            LowestExplorer => GetRelicExploreMinRealmActor(),
            HighestExplorer => GetRelicExploreMaxRealmActor(),
            _ => null,
        };
        if (actor is { IsDead: false })
        {
            world.eventProc.ExecuteActorEvent(actor, eventGroupId);
        }
    }

    private void StartBattle(int battleId)
    {
        if (MonsterGroup.Find(battleId) == null)
        {
            Logger.Error("怪物组未找到 [{0}]", battleId);
            return;
        }

        if (GetRelicExploreForce() is not { } force || MonsterFight.Start(force, LivingExplorers, battleId) is not { } fight)
        {
            return;
        }

        var content = $"{fight.leader.name}带领的小队在{tmpl.name}中探险，与{fight.firstMonster.name}发生战斗";
        if (fight.isWon)
        {
            var reward = GSRewardMgr.GetRewardString();
            content += reward == "" ? "，战斗胜利" : $"，战斗胜利，获得{reward}";
        }
        else
        {
            content += "，战斗失败" + DescribeDead();
            StopRelicExplore();
        }

        force.PushShowMessage(content, GSConstants.SMT_Force);
        fight.AddMail("探险" + tmpl.name, content);
        GSFightMgr.Clear();
    }

    private string DescribeDead() =>
        !LivingExplorers.Any() ? "，全部阵亡"
        : GSFightMgr.deadList1.Count > 0 ? $",{GSFightMgr.GetDeadListName1()}阵亡"
        : "";
}
