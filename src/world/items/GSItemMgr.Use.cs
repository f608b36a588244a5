namespace Cangming.World;

/// <summary>Using items up.</summary>
partial class GSItemMgr
{
    // Why an actor cannot use an item; the window has a text for each.
    private const int WrongRealm = 7;
    private const int CannotFail = 8;
    private const int BuffIsFull = 9;

    /// <summary>Uses a bag item on the actor, or on nobody; false when it was not used.</summary>
    public bool UseItem(GSItem? item, GSActor? p, int useMaxNum, bool showTip)
    {
        if (item == null || GetBagItem(item.id) != item || Math.Min(useMaxNum, item.num) is not (> 0 and var n))
        {
            return false;
        }

        if (p != null && CanUseItem(item, p) is > 0 and var code)
        {
            if (showTip)
            {
                Send(nameof(S2C_UseItem), new S2C_UseItem { error = code });
            }

            return false;
        }

        RemoveItem(item, n, false);
        if (p != null)
        {
            TakeEffect(item.proto, p, n);
        }

        if (item.proto.rewardId > 0)
        {
            Unpack(item.proto.rewardId, p == null ? force : p.force, n);
        }

        OwnersForce?.CheckAllQuestEvent(GSQuest.QET_UseItem, item.itemTmplId, n);
        return true;
    }

    /// <summary>0, or the number of the reason why the actor cannot use it.</summary>
    public int CanUseItem(GSItem item, GSActor p)
    {
        var proto = item.proto;
        if (!SuitsRealm(proto, p))
        {
            return WrongRealm;
        }

        if (proto.childType == GSConstants.ICT_LvUp && p.GetAttValue(AttrShowType.attr_level_prob) >= 10000)
        {
            return CannotFail;
        }

        return proto.buffId > 0 && p.GetBuff(proto.buffId) is { } buff && buff.warpTimes >= buff.proto.maxNum ? BuffIsFull : 0;
    }

    /// <summary>The owner uses the first item that is meant for that occasion and does something now.</summary>
    public ItemTmpl? TryUseItem(int autoUseType)
    {
        foreach (var (_, item) in mapBag)
        {
            // The bag changes only when the item is used, and then the search is over.
            if (item.proto.autoUesType == autoUseType && UseItem(item, player, item.proto.autoUesItemNum, false))
            {
                return item.proto;
            }
        }

        return null;
    }

    /// <summary>
    /// The owner uses what should have been used on arrival, but came to others of its kind in the bag, or with them.
    /// What can't help any more stays.
    /// </summary>
    public void UseWhatArrived()
    {
        foreach (var item in mapBag.Values.Where(static it => !it.IsEquip && it.proto.autoUesType == GSActor.kAutoUseTypeAquire).ToArray())
        {
            while (UseItem(item, player, item.proto.autoUesItemNum, false))
            {
            }
        }
    }

    /// <summary>The owner tries once the first of these that the bag holds; its row, whether or not it could be used.</summary>
    public ItemTmpl? TryUseItem(IEnumerable<int> items)
    {
        foreach (var typeId in items)
        {
            if (mapBag.Values.FirstOrDefault(it => it.itemTmplId == typeId) is { } item)
            {
                UseItem(item, player, 1, false);
                return item.proto;
            }
        }

        return null;
    }

    /// <summary>Uses a talisman up, for the ten-thousandths by which it keeps its owner from dying.</summary>
    public int UseSymbolFightLivePro()
    {
        foreach (var (_, item) in mapBag)
        {
            if (item.proto is { type: GSConstants.IT_Symbol, itemValue: > 0 } && UseItem(item, player, 1, false))
            {
                return item.proto.itemValue;
            }
        }

        return 0;
    }

    private static bool SuitsRealm(ItemTmpl proto, GSActor p) => p.realm >= proto.state[0] && p.realm <= proto.state[1];

    private void TakeEffect(ItemTmpl proto, GSActor p, int times)
    {
        PleaseByGift(proto, p, times);
        if (proto.buffId > 0)
        {
            for (var i = 0; i < times; i++)
            {
                p.TryAddBuff(p, proto.buffId);
            }
        }
    }

    /// <summary>People like to get something from the warehouse, but for the leader, whose it is.</summary>
    private void PleaseByGift(ItemTmpl proto, GSActor p, int times)
    {
        if (force != null && proto.loyalty > 0 && p.id != force.actorLeaderId)
        {
            p.ChangeLoyalty(proto.loyalty * times);
        }
    }

    private void Unpack(int rewardId, GSForce? receiver, int times)
    {
        GSRewardMgr.Clear();
        for (var i = 0; i < times; i++)
        {
            GSRewardMgr.GetReward(rewardId, null, receiver, false);
        }

        if (force?.channel != null)
        {
            var notice = new S2C_ShowRewardItem { money = GSRewardMgr.money };
            foreach (var (typeId, num) in GSRewardMgr.mapItem)
            {
                notice.AddToItemTypeId(typeId);
                notice.AddToNum(Narrow.ToShort(num));
            }

            Send(nameof(S2C_ShowRewardItem), notice);
        }

        if (receiver is { world: { isBestDifficulty: true } world })
        {
            world.SaveRecord();
        }
    }
}
