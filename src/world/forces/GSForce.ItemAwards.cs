/*
 * Lets the family set up groups of items that are given to members on a new realm or every few
 * years. The editing methods change one group and push it to the window; TryAwardItem later goes
 * through all groups, asks IsDue about the time and IsFor about the member, and lets Award move
 * the items out of the family's bag. Groups hold item types, not the items themselves, so an award
 * comes to nothing while the bag has none of that type.
 */
using vrel.game.item;

namespace Cangming.World;

/// <summary>What the family hands out to its members by itself.</summary>
partial class GSForce
{
    /// <summary>Years between two awards, by the group's time rule.</summary>
    public static readonly int[] autoItemAwardTime = [1, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 20];

    public readonly GSItemAward[] itemAwards =
        [.. Enumerable.Range(0, GSConstants.MaxItemAwardGroup).Select(static _ => new GSItemAward())];

    public void AddItemAwardItem(byte group, int itemId)
    {
        if (group < itemAwards.Length && itemMgr.GetBagItem(itemId) is { } item
            && itemAwards[group].items.Count < GSConstants.MaxItemAwardNum)
        {
            // The id passed in names one item in the bag, but its type is what is kept. A type
            // added twice is handed out twice, and RemoveItemAwardItem takes out one entry at a
            // time.
            itemAwards[group].items.Add(item.itemTmplId);
            PushItemAwardData(itemAwards[group], group);
        }
    }

    public void RemoveItemAwardItem(byte group, int itemTypeId)
    {
        if (group < itemAwards.Length)
        {
            itemAwards[group].items.Remove(itemTypeId);
            PushItemAwardData(itemAwards[group], group);
        }
    }

    public void ChangeItemAwardLimit(byte group, byte lvLimit, byte rootLimit, byte positionLimit, byte timeLimit, byte itemType)
    {
        // timeLimit is an index into autoItemAwardTime, so it is checked here, before IsDue uses
        // it. On a bad value none of the limits change.
        if (group >= itemAwards.Length || timeLimit >= autoItemAwardTime.Length)
        {
            return;
        }

        var award = itemAwards[group];
        award.lvLimit = lvLimit;
        award.rootLimit = rootLimit;
        award.positionLimit = positionLimit;
        award.timeLimit = timeLimit;
        award.itemType = itemType;
        PushItemAwardData(award, group);
    }

    public void PushItemAwardData(GSItemAward data, byte group)
    {
        if (channel == null)
        {
            return;
        }

        var record = DataObjectCache<ItemAwardData>.Get();
        record.group = group;
        record.lvLimit = data.lvLimit;
        record.rootLimit = data.rootLimit;
        record.positionLimit = data.positionLimit;
        record.timeLimit = data.timeLimit;
        record.itemType = data.itemType;
        record.GetItems(true).AddRange(data.items);
        Send("GS.ItemAwardData", record);
    }

    public void PushInitItemAwardData()
    {
        // The counter is a byte, so there can be at most 255 groups; with 256 it would wrap to 0
        // and the loop would never end.
        for (byte group = 0; group < itemAwards.Length; group++)
        {
            PushItemAwardData(itemAwards[group], group);
        }
    }

    /// <summary>Gives the actor what it is due: on a new realm, or at the end of a year.</summary>
    public void TryAwardItem(GSActor actor, bool isBreak)
    {
        if (actor.islandId < 1 || actor.IsDead)
        {
            return;
        }

        foreach (var award in itemAwards)
        {
            if (IsDue(award, isBreak) && award.IsFor(actor))
            {
                award.items.ForEach(itemTypeId => Award(actor, itemTypeId));
            }
        }
    }

    public void TryAllActorAwardItem()
    {
        if (isPlayerForce)
        {
            // What somebody gets can be the end of them.
            foreach (var actor in actors.ToArray())
            {
                TryAwardItem(actor, false);
            }
        }
    }

    /// <summary>
    /// A timeLimit of 0 means on a new realm only; any other means at the end of a year only. With
    /// 3 the step is 3 years, so year 9 is due and year 10 is not; with 11 it is 20 years.
    /// </summary>
    private bool IsDue(GSItemAward award, bool isBreak) => award.timeLimit == 0
        ? isBreak
        : !isBreak && world.showWorldTimeYear % autoItemAwardTime[award.timeLimit] == 0;

    private void Award(GSActor actor, int itemTypeId)
    {
        // Loyalty changes only if the item really moved. Members are served in turn, so a short
        // stock runs out on the later ones.
        if (itemMgr.GetBagTypeIdItem(itemTypeId) is { } item && itemMgr.MoveToOther(item, actor.itemMgr, 1))
        {
            actor.ChangeLoyalty(item.proto.loyalty);
        }
    }
}
