/*
 * Rolls rewards from RewardInfo rows, gives them to an actor or a force, and keeps a running tally
 * of what was given. GetReward rolls the money first and then each item group; what the store
 * really took is added to the tally, from which the text methods build their line. The tally is
 * static and so shared by all callers: pass bClear to start a new one, or leave it off to add
 * several rewards into one text.
 */
namespace Cangming.World;

/// <summary>Grants rewards, and remembers what it granted for the text that tells of it.</summary>
public static class GSRewardMgr
{
    private const int LastRewardId = 99999;

    public static int money { get; private set; }

    /// <summary>Units by template, in the order in which they came.</summary>
    public static OrderedDictionary<int, int> mapItem { get; } = [];

    /// <summary>
    /// Grants a reward to the actor, or else to the force. An id above 99999 is one piece of that item, besides what a
    /// row of that id holds.
    /// </summary>
    public static void GetReward(int id, GSActor? actor, GSForce? force, bool bClear)
    {
        if (bClear)
        {
            Clear();
        }

        // The actor's store goes first; the force's is used when there is no actor or the actor
        // has no store.
        var store = actor?.itemMgr ?? force?.itemMgr;
        // Both steps can apply to one id: 100005 gives one piece of item 100005, and a row with
        // that id is still rolled below.
        if (id > LastRewardId)
        {
            Give(store, id, 1);
        }

        if (RewardInfo.Find(id) is { } reward)
        {
            GiveMoney(reward, actor, force);
            // The arrays run in parallel: entry i of itemPro, itemNumMin and itemNumMax belongs to
            // group i, so none may be shorter than itemReward.
            for (var i = 0; i < reward.itemReward.Length; i++)
            {
                if (GSWorld.ran.Hits(reward.itemPro[i]))
                {
                    DrawItems(RewardGroup.Find(reward.itemReward[i]), Draw(reward.itemNumMin, reward.itemNumMax, i), store);
                }
            }
        }
    }

    public static void Clear()
    {
        money = 0;
        mapItem.Clear();
    }

    public static string GetRewardString()
    {
        var items = GetRewardItemString();
        // Money of 50 with two pieces of an item named A reads "灵石*50、A*2"; a part that is missing
        // takes its separator with it.
        return money < 1 ? items : items == "" ? $"灵石*{money}" : $"灵石*{money}、{items}";
    }

    public static string GetRewardItemString() => string.Join('、',
        from it in mapItem
        let tmpl = ItemTmpl.Find(it.Key)
        where tmpl != null
        select $"{tmpl.name}*{it.Value}");

    private static void GiveMoney(RewardInfo reward, GSActor? actor, GSForce? force)
    {
        // The chance is rolled before the shape of the money array is looked at, and anything but
        // exactly two numbers gives no money.
        if (!GSWorld.ran.Hits(reward.moneyPro) || reward.money is not [int least, int bound])
        {
            return;
        }

        var amount = GSWorld.ran.Next(least, bound);
        // The sum is made as a long, so that it cannot wrap before Narrow sees it.
        money = Narrow.ToInt((long)money + amount);
        if (actor != null)
        {
            actor.ChangeMoney(amount);
        }
        else
        {
            force?.AddMoney(amount);
        }
    }

    private static void DrawItems(RewardGroup? group, int times, GSItemMgr? store)
    {
        // Each round draws afresh, so one entry can come up several times; a negative index means
        // that the round gives nothing.
        for (var i = 0; group != null && i < times; i++)
        {
            if (ConfigDataTools.SelectByChance(GSWorld.ran, group.itemPro) is >= 0 and var drawn)
            {
                Give(store, group.itemID[drawn], Draw(group.itemNumMin, group.itemNumMax, drawn));
            }
        }
    }

    private static void Give(GSItemMgr? store, int typeId, int num)
    {
        // The tally takes the number that the store reports, not the number offered: of 5 offered
        // and 3 added, 3 are told.
        if (store?.AddNewItem(typeId, num) is > 0 and var added)
        {
            mapItem[typeId] = mapItem.GetValueOrDefault(typeId) + added;
        }
    }

    private static int Draw(int[] least, int[] bound, int i) => GSWorld.ran.Next(least[i], bound[i]);
}
