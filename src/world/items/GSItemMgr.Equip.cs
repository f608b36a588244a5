namespace Cangming.World;

/// <summary>Wearing equipment.</summary>
partial class GSItemMgr
{
    // Why an actor cannot wear an item.
    private const int NotEquipment = -1;
    private const int RealmDoesNotSuit = 3;
    private const int NeverWorn = 4;
    private const int WrongSex = 5;

    /// <summary>Puts an item of this bag on the actor; what was worn there goes into the actor's bag.</summary>
    public void Equip(GSItem item, GSActor p)
    {
        var own = p.itemMgr;
        var worn = own.GetEquipedItem(item.proto.equipmentParts);
        if (CanEquip(item, p) != 0 || (worn != null && own.GetBagFreeSize() < 1))
        {
            return;
        }

        PleaseByGift(item.proto, p, 1);
        if (worn != null)
        {
            own.TakeOff(worn, p);
        }

        var wasDeveloping = item.spriteDevelop;
        Awaken(item, p);
        own.PutOn(item, this);
        if (item.spriteDevelop != wasDeveloping)
        {
            own.SendSyncItemData(item);
        }

        // Once for both items: between them, a wearer whose life hangs on the old one would die.
        p.RecalAttValue(false, true);
        p.force?.CheckAllQuestEvent(GSQuest.QET_EquipItem, own.mapEquip.Count, 0);
    }

    /// <summary>0, or the number of the reason why the actor cannot wear it.</summary>
    public int CanEquip(GSItem item, GSActor p)
    {
        var proto = item.proto;
        if (GetBagItem(item.id) != item || !item.IsEquip)
        {
            return NotEquipment;
        }

        if (!SuitsRealm(proto, p))
        {
            return RealmDoesNotSuit;
        }

        if (proto.reloRoot > 0)
        {
            return NeverWorn;
        }

        return proto.sex > 0 && proto.sex != p.sex ? WrongSex : 0;
    }

    /// <summary>Takes what the actor wears into this bag; an actor's bag needs room for it.</summary>
    public void UnEquip(GSItem item, GSActor p)
    {
        if (p.itemMgr.GetEquipItem(item.id) == item && (player == null || GetBagFreeSize() > 0))
        {
            TakeOff(item, p);
            p.RecalAttValue(false, true);
        }
    }

    private void PutOn(GSItem item, GSItemMgr source)
    {
        var (srcActorId, srcForceId, srcPos) = (item.playerId, item.forceId, item.pos);
        source.TakeFromBag(item);
        item.playerId = player!.id;
        item.forceId = 0;
        item.pos = (short)item.proto.equipmentParts;
        Wear(item);
        source.SnedItemChangePos(item, srcActorId, srcForceId, srcPos);
    }

    private void TakeOff(GSItem item, GSActor p)
    {
        var (srcActorId, srcForceId, srcPos) = (item.playerId, item.forceId, item.pos);
        p.itemMgr.TakeFromWorn(item);
        p.CalcEquipEffect(item, false);
        LayInBag(item);
        SnedItemChangePos(item, srcActorId, srcForceId, srcPos);
    }

    private void Wear(GSItem item)
    {
        mapEquip[item.id] = item;
        equipPos[item.pos] = item.id;
        player?.CalcEquipEffect(item, true);
    }

    /// <summary>A spirit begins to grow when no other does. People of other forces give the item one first.</summary>
    private void Awaken(GSItem item, GSActor p)
    {
        if (item.spriteLv != 0)
        {
            item.spriteDevelop |= p.itemMgr.GetSpiritDevelopNum() == 0;
        }
        else if (p.force is not { isPlayerForce: true } && EquipSpirit(item) == 0)
        {
            item.spriteDevelop = true;
        }
    }
}
