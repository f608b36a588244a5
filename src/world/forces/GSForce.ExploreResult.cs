/*
 * Settles an exploration whose time is up: one random draw decides whether the party fights, finds
 * something or only has a tale to tell. UpdateExploreResult, reached through UpdateExplore, ends
 * the run and hands over to ExploreFight or ExploreInPeace, which report to the window in an
 * S2C_ExploreResult. Gains and losses are read from the static state of GSRewardMgr and
 * GSFightMgr, so the report has to be put together before the fight's state is cleared.
 */
namespace Cangming.World;

/// <summary>What the explorers bring home.</summary>
partial class GSForce
{
    private const float RestAfterFight = 0.1f;

    public void UpdateExploreResult()
    {
        if (!IsExploring || world.nowWorldTime < exploreEndTime || ExpeditionTmpl.Find(exploreId) is not { } proto)
        {
            return;
        }

        // Ended before anything is paid out, so that the next update finds exploreEndTime at 0 and
        // cannot settle the same run twice.
        EndExplore();
        PushForceUpdateExploreData();
        var draw = GSWorld.ran.Next(10000);
        // One draw from 0 to 9999 serves both choices. With fightPro 3000 and rewardPro 5000, 0 to
        // 2999 is a fight, 3000 to 7999 a find, and the rest neither.
        if (draw < proto.fightPro)
        {
            ExploreFight(proto, proto.monsterGroup);
        }
        else
        {
            ExploreInPeace(proto, draw < proto.fightPro + proto.rewardPro);
        }

        BlessExplorers();
    }

    private void ExploreInPeace(ExpeditionTmpl proto, bool isFind)
    {
        var result = new S2C_ExploreResult();
        if (isFind)
        {
            GSRewardMgr.GetReward(proto.rewardId, null, this, true);
            result.rewardStr = Draw(proto.rewardText);
            AddRewardItems(result);
        }
        else
        {
            result.otherStr = Draw(proto.otherText);
        }

        Send("S2C_ExploreResult", result);
    }

    public void ExploreFight(ExpeditionTmpl proto, int groupId)
    {
        // A list of its own, so the dead can still be counted and named below even if
        // ExploreActorDead strikes them off exploreActorList.
        List<GSActor> party = [.. ExploreParty];
        if (MonsterFight.Start(this, party, groupId) is not { } fight)
        {
            return;
        }

        var result = new S2C_ExploreResult
        {
            fightStr = Draw(proto.fightText),
            actorId = fight.firstMonster.tmplId,
            bWin = fight.isWon,
            allDead = party.TrueForAll(it => it.IsDead),
        };
        if (fight.isWon)
        {
            AddRewardItems(result);
        }

        foreach (var dead in party.Where(it => it.IsDead))
        {
            result.AddToDeadActor(dead.id);
        }

        Send("S2C_ExploreResult", result);
        fight.AddMail($"探险{proto.name}战报", DescribeExploreFight(fight, result.allDead));
        GSFightMgr.Clear();
        GSFightMgr.FightEndAddHP(party, RestAfterFight);
    }

    private static string DescribeExploreFight(MonsterFight fight, bool isAllDead)
    {
        var outcome = fight.isWon ? "，战斗胜利，" + DescribeGains() : "，战斗失败";
        var losses = isAllDead ? "，探险队伍在此次战斗中全部陨落"
            : GSFightMgr.deadList1.Count > 0 ? $"，<color=#D2691E>{GSFightMgr.GetDeadListName1()}</color>在此次战斗中重伤陨落"
            : "";
        return $"<color=#D2691E><link=actor:{fight.leader.id}>{fight.leader.name}</link></color>带队前往探险，"
            + $"在海域中与<color=#D2691E>{fight.firstMonster.name}</color>发生战斗{outcome}{losses}";
    }

    /// <summary>The goods; the stones only where there is nothing else to name.</summary>
    private static string DescribeGains() =>
        GSRewardMgr.GetRewardItemString() is { Length: > 0 } items ? $"获得了{items}"
        : GSRewardMgr.GetRewardString() is { Length: > 0 } stones ? $"获得了{stones}"
        : "一无所获";

    /// <summary>
    /// Needs at least one text, and ids that fit into a short.
    /// </summary>
    private static short Draw(int[] textIds) => (short)textIds[GSWorld.ran.Next(textIds.Length)];

    private static void AddRewardItems(S2C_ExploreResult result)
    {
        // Two parallel lists: the number at a place belongs to the type at the same place.
        result.GetItemTypeId(true).AddRange(GSRewardMgr.mapItem.Keys);
        result.GetItemNum(true).AddRange(GSRewardMgr.mapItem.Values);
    }
}
