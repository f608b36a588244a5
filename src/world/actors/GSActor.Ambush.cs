/*
 * Picks a random actor on an island in view, fights it one against one and settles goods, mail and
 * healing. Both public attacks take the same path: choose a target, FightOther,
 * GSFightMgr.FightReward where it applies, then EndFight. They read the result of the fight from
 * shared state in GSFightMgr, so rewards must be given before EndFight clears it.
 */
namespace Cangming.World;

/// <summary>Attacks on people of other forces, one against one.</summary>
partial class GSActor
{
    private const float LifeAfterAmbush = 0.1f;

    /// <summary>By realm against this actor's own; no filter lets everybody else pass.</summary>
    public bool FilterOtherActor(GSActor? otherActor, int filterFlag)
    {
        if (otherActor == null || otherActor == this)
        {
            return false;
        }

        // Exactly one kind fits: seen from realm 3, realm 2 is Weaker and realm 4 Stronger. One
        // bit in common with the filter is enough to pass.
        var kind = otherActor.realm < realm ? kOtherActorFilterFlag_Weaker
            : otherActor.realm > realm ? kOtherActorFilterFlag_Stronger
            : kOtherActorFilterFlag_Same;
        return filterFlag == 0 || (filterFlag & kind) != 0;
    }

    /// <summary>Somebody on an island in view.</summary>
    public GSActor? RandomSelectOtherForceRole(int forceFilterFlag, int actorFilterFlag)
    {
        // Only the one island drawn is searched, so null can also mean that nobody on it passes
        // the filter.
        if (island?.GetRandomForceIslandInFov(forceFilterFlag) is not { } target)
        {
            return null;
        }

        var candidates = target.actors.FindAll(it => FilterOtherActor(it, actorFilterFlag));
        return candidates.Count == 0 ? null : candidates[GSWorld.ran.Next(candidates.Count)];
    }

    /// <summary>A fight for life or death; false when there is nobody to fight.</summary>
    public bool KillOtherForceRandomRole(int forceFilterFlag, int actorFilterFlag, EventNode context)
    {
        // The force is checked before a target is drawn, because EndFight uses it without a check
        // of its own.
        if (IsGone || force == null || RandomSelectOtherForceRole(forceFilterFlag, actorFilterFlag) is not { } target)
        {
            return false;
        }

        var other = $"{target.force?.name}的{target.name}";
        var isWon = FightOther(target, 1, context);
        var isKilled = (isWon ? target : this).IsDead;
        if (isKilled)
        {
            // This actor fights as the first side, so a win pays out for deadList2 and a defeat
            // for deadList1. A loser who survives yields nothing.
            GSFightMgr.FightReward(isWon ? this : target, null, isWon ? GSFightMgr.deadList2 : GSFightMgr.deadList1, true, true);
        }

        var (title, content) = (isWon, isKilled) switch
        {
            (true, true) => ("击杀其他势力弟子", $"{name}击杀了{other}"),
            (true, false) => ("击败其他势力弟子", $"{name}击败了{other}，敌人狼狈逃跑"),
            (false, true) => ("被其他势力弟子击杀", $"{target.name}击杀了我族弟子{name}"),
            (false, false) => ("被其他势力弟子击败", $"{name}被{other}击败，狼狈逃跑"),
        };
        EndFight(isWon, title, content);
        return true;
    }

    /// <summary>The winner takes the loser's goods; false when there is nobody to rob.</summary>
    public bool RobOtherForceRandomRole(int forceFilterFlag, int actorFilterFlag, EventNode context)
    {
        if (IsGone || force == null || RandomSelectOtherForceRole(forceFilterFlag, actorFilterFlag) is not { } target)
        {
            return false;
        }

        var other = $"{target.force?.name}的{target.name}";
        var isWon = FightOther(target, 0, context);
        // The loser is passed directly instead of through a dead list, so he is robbed even if he
        // survives.
        GSFightMgr.FightReward(isWon ? this : target, null, [isWon ? target : this], true, true);
        EndFight(isWon,
            isWon ? "抢夺其他势力弟子" : "被其他势力弟子抢夺",
            isWon ? $"{name}抢夺了{other}" : $"{name}意欲抢夺{other}，反而被对方抢夺大量道具");
        return true;
    }

    private bool FightOther(GSActor target, float deadRatio, EventNode context)
    {
        context.SetOtherActor(target);
        return GSFightMgr.FightResult(force, target.force, [this], [target], deadRatio, 0);
    }

    private void EndFight(bool isWon, string title, string content)
    {
        // The mail needs fightId, so it goes out before Clear. The healing afterwards covers this
        // actor alone, whether he won or lost.
        force!.AddFightMail(GSFightMgr.fightId, isWon, title, content);
        GSFightMgr.Clear();
        GSFightMgr.FightEndAddHP([this], LifeAfterAmbush);
    }
}
