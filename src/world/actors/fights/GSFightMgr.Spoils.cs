/*
 * Moves money and goods from the beaten to the winner and keeps count of them in rewardMoney and
 * mapItem, from which GetSpoilsString makes its text. FightReward deals with beaten actors:
 * monsters yield drops through GSRewardMgr, others lose part of what they carry. FightPlunder
 * takes a given share from a force instead. FightResult empties the count when it starts, so
 * spoils are booked after the fight and read before the next one.
 */
namespace Cangming.World;

/// <summary>What a fight yields and costs.</summary>
partial class GSFightMgr
{
    /// <summary>Gives the spoils of the beaten to the actor or, without one, to the force.</summary>
    public static void FightReward(GSActor? actor, GSForce? force, List<GSActor> actorList, bool isRole, bool bClear)
    {
        // GSRewardMgr keeps a count of its own, which TakeDrops copies from, so both are emptied
        // together.
        if (bClear)
        {
            rewardMoney = 0;
            mapItem.Clear();
            GSRewardMgr.Clear();
        }

        if (!isRole)
        {
            TakeDrops(actor, force, actorList);
        }
        else if ((actor?.itemMgr ?? force?.itemMgr) is { } taker)
        {
            // The taker is the actor's bag or, without an actor, the force's warehouse. With
            // neither, the beaten keep everything, their money too.
            foreach (var beaten in actorList)
            {
                TakeMoney(actor, force, beaten);
                TakeItems(taker, beaten);
            }
        }
    }

    /// <summary>
    /// A template already counted is added to: 2 and then 3 of the same make 5.
    /// </summary>
    public static void AddRewardItem(int id, int num) => mapItem[id] = mapItem.GetValueOrDefault(id) + num;

    /// <summary>Takes a share of a force's money and, if asked, of its warehouse. Without an attacker the goods are lost.</summary>
    public static void FightPlunder(GSForce? attackForce, GSForce? defenseForce, float ratio, bool checkItem)
    {
        if (defenseForce == null)
        {
            return;
        }

        // At least 1 but no more than there is: 50 at a ratio of 0.01 comes to 0 and is raised to
        // 1. The upper bound is applied last, so a force without money gives 0 and nothing is
        // booked.
        var amount = Math.Min(Math.Max((int)(defenseForce.money * ratio), 1), defenseForce.money);
        if (amount > 0)
        {
            rewardMoney += amount;
            attackForce?.AddMoney(amount);
            defenseForce.DecreaseMoney(amount);
        }

        if (!checkItem)
        {
            return;
        }

        // Goes through a copy, because items leave mapBag during the loop.
        foreach (var item in defenseForce.itemMgr.mapBag.Values.ToArray())
        {
            var num = GetPlundered(item, ratio);
            if (num < 1)
            {
                continue;
            }

            if (attackForce == null)
            {
                // The whole stack is passed as 0, a part as its number: 4 of 10 gives 4, 10 of 10
                // gives 0.
                defenseForce.itemMgr.RemoveItem(item, num < item.Units ? num : 0, false);
            }
            else if (!defenseForce.itemMgr.MoveToOther(item, attackForce.itemMgr, num))
            {
                // What could not be moved is not counted as spoils.
                continue;
            }

            AddRewardItem(item.itemTmplId, num);
        }
    }

    /// <summary>The money and items that changed hands, for a report; empty when there are none.</summary>
    public static string GetSpoilsString()
    {
        // Templates that cannot be found are left out here, because the next step reads their
        // names.
        var items = mapItem
            .Where(pair => ItemTmpl.Find(pair.Key) != null)
            .Select(pair => $"{ItemTmpl.Find(pair.Key)!.name}*{pair.Value}");
        // Money goes in front: 30 of it and two of an item named X give 灵石*30、X*2.
        return string.Join('、', rewardMoney > 0 ? items.Prepend($"灵石*{rewardMoney}") : items);
    }

    /// <summary>The names of the fallen of side 1.</summary>
    public static string GetDeadListName1() => GetNames(deadList1);

    internal static string GetNames(List<GSActor> actors) => string.Join('、', actors.Select(actor => actor.name));

    private static void TakeDrops(GSActor? actor, GSForce? force, List<GSActor> monsters)
    {
        foreach (var monster in monsters)
        {
            // Without a template there is no dropId, so such a monster yields nothing.
            if (monster.tmpl != null)
            {
                GSRewardMgr.GetReward(monster.tmpl.dropId, actor, force, false);
            }
        }

        rewardMoney = GSRewardMgr.money;
        foreach (var (id, num) in GSRewardMgr.mapItem)
        {
            AddRewardItem(id, num);
        }
    }

    private static void TakeMoney(GSActor? actor, GSForce? force, GSActor beaten)
    {
        // Three tenths, rounded down: 10 gives 3, while 3 gives 0 and nothing changes hands. The
        // 3L makes the product a long, so that large sums do not overflow before the division.
        var taken = (int)(beaten.money * 3L / 10);
        if (taken < 1)
        {
            return;
        }

        rewardMoney += taken;
        beaten.ChangeMoney(-taken);
        if (actor != null)
        {
            actor.ChangeMoney(taken);
        }
        else
        {
            force?.AddMoney(taken);
        }
    }

    private static void TakeItems(GSItemMgr taker, GSActor beaten)
    {
        foreach (var item in beaten.itemMgr.mapBag.Values.ToArray())
        {
            var num = (int)(item.Units * 3L / 10);
            if (num < 1)
            {
                // Stacks of 1 to 3 units come to less than one whole unit, so a roll below the
                // size of the stack decides: 3 units give 0, 1 or 2.
                num = GSWorld.ran.Next(item.Units);
            }

            if (num > 0 && beaten.itemMgr.MoveToOther(item, taker, num))
            {
                AddRewardItem(item.itemTmplId, num);
            }
        }
    }

    // Small stacks and single pieces go whole or not at all.
    private static int GetPlundered(GSItem item, float ratio)
    {
        var share = (int)(item.Units * ratio);
        // At a ratio of 0.25, 10 units give 2. Of 3 units the share is 0, so the roll must fall
        // below 2500 of 10000, and then all 3 go.
        return share >= 1 ? share : ratio * FullShare > GSWorld.ran.Next(FullShare) ? item.Units : 0;
    }
}
