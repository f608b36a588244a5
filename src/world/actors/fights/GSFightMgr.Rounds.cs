/*
 * Plays a prepared fight round by round and records it in fightMsg. StartFight needs fightMsg and
 * allActor to be set up already, and its two lists should hold the same fighters as allActor. Each
 * round applies the buffs due at its start, gives turns in the order of allActor until a side is
 * beaten, then lets EndRound expire buffs and advance cooldowns.
 */
namespace Cangming.World;

/// <summary>The rounds of a fight, in which everybody who can acts once.</summary>
partial class GSFightMgr
{
    private const int MaxRound = 100;

    /// <summary>The side that won, or 0 when nobody did in all the rounds.</summary>
    public static byte StartFight(List<GSActor> actorList1, List<GSActor> actorList2)
    {
        for (var i = 0; i < MaxRound; i++)
        {
            var round = fightMsg!.AddNewToSInfo();
            BeginRound(round);
            // Asked before the first turn, so a side that is empty or was already beaten loses
            // without anybody acting.
            var winner = GetWinner(actorList1, actorList2);
            for (var turn = 0; turn < allActor.Count && winner == 0; turn++)
            {
                var actor = allActor[turn];
                // Checked at the turn itself, as a fighter may have fallen earlier in the same
                // round; one without a usable skill just passes.
                if (CanFight(actor) && actor.GetCanUseSkill() is { } skill)
                {
                    UseSkill(actor, skill, round.AddNewToData());
                    winner = GetWinner(actorList1, actorList2);
                }
            }

            // The deciding round ends here without EndRound, so it has no end entries and
            // cooldowns do not move on.
            if (winner != 0)
            {
                return winner;
            }

            EndRound(round);
        }

        return 0;
    }

    /// <summary>Whether nobody of them is able to fight.</summary>
    public static bool IsAllDead(List<GSActor> actors)
    {
        foreach (var actor in actors)
        {
            if (CanFight(actor))
            {
                return false;
            }
        }

        return true;
    }

    /// <summary>
    /// HP below 1 is enough to be out, even if the actor is not marked as dead or dying.
    /// </summary>
    private static bool CanFight(GSActor actor) =>
        !actor.IsDead && !actor.isDying && actor.attValue[AttrShowType.attr_hp] >= 1;

    /// <summary>
    /// Side 2 is tested first, so when both are down at once side 1 wins. An empty list counts as
    /// beaten.
    /// </summary>
    private static byte GetWinner(List<GSActor> actorList1, List<GSActor> actorList2) =>
        IsAllDead(actorList2) ? (byte)1 : IsAllDead(actorList1) ? (byte)2 : (byte)0;

    private static void BeginRound(FightRoundData round)
    {
        foreach (var actor in allActor)
        {
            if (!CanFight(actor))
            {
                continue;
            }

            // Cleared before and after, so that the list holds only what this update brings and
            // nothing leaks into the entries of a later step. The entries are added to the message
            // before the second clearing.
            actor.ClearFightBuff();
            actor.UpdateRoundBuff();
            if (actor.listFightBuff.Count > 0)
            {
                var start = round.AddNewToStart();
                start.actorId = actor.id;
                start.GetBuff(true).AddRange(actor.listFightBuff);
            }

            actor.ClearFightBuff();
        }
    }

    private static void EndRound(FightRoundData round)
    {
        foreach (var actor in allActor)
        {
            if (!CanFight(actor))
            {
                continue;
            }

            actor.ClearFightBuff();
            actor.UpdateDelRoundBuff();
            if (actor.listFightDelBuff.Count > 0)
            {
                var end = round.AddNewToEnd();
                end.actorId = actor.id;
                end.GetDelBuff(true).AddRange(actor.listFightDelBuff);
            }

            actor.ClearFightBuff();
            // Only those still able to fight at the end of a round have their cooldowns advanced.
            actor.UpdateSkillCoolDown();
        }
    }
}
