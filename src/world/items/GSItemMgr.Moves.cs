namespace Cangming.World;

/// <summary>Items on their way to another container.</summary>
partial class GSItemMgr
{
    /// <summary>Moves units of an item, 0 for all, into the other bag; false when nothing moved.</summary>
    public bool MoveToOther(GSItem? item, GSItemMgr otherMgr, int num)
    {
        if (item == null || otherMgr == this || FindItem(item.id) != item || otherMgr.GetBagFreeSize() < 1)
        {
            return false;
        }

        if (!item.IsStackable || num < 1 || num >= item.num)
        {
            MoveWhole(item, otherMgr);
        }
        else if (otherMgr.AddNewItem(item.itemTmplId, num) is > 0 and var moved)
        {
            RemoveItem(item, moved, false);
        }

        return true;
    }

    /// <summary>Takes one unit from an actor, worn or not.</summary>
    public void RecoverItem(GSItem item, GSItemMgr otherMgr)
    {
        if (player != null)
        {
            MoveToOther(item, otherMgr, 1);
        }
    }

    /// <summary>Moves a whole item between the stores of one force, as its player asks.</summary>
    public static void MoveItemToOther(GSForce force, C2S_ItemChangePos request)
    {
        var giver = force.FindActor(request.srcActorId);
        var source = giver?.itemMgr ?? StoreOf(force, request.srcForceId);
        var destination = force.FindActor(request.destActorId)?.itemMgr ?? StoreOf(force, request.destForceId);
        var item = request.srcPos < 1 ? source?.GetBagItem(request.itemId) : source?.GetEquipItem(request.itemId);
        if (source == null || destination == null || item == null)
        {
            return;
        }

        var loss = LoyaltyFor(item.proto, item.num, giver?.loyaltyDeduct ?? 0);
        if (source.MoveToOther(item, destination, 0) && giver != null && giver.id != force.actorLeaderId)
        {
            giver.ChangeLoyalty(-loss);
        }
    }

    /// <summary>What it costs to take units of an item back from a member whose talents weigh that much.</summary>
    public static int LoyaltyFor(ItemTmpl proto, int num, int loyaltyDeduct) => (int)((1 + loyaltyDeduct / 10000f) * proto.loyalty * num);

    /// <summary>Gives a member one unit of a warehouse item, which pleases them.</summary>
    public void AwardItem(int itemId, int actorId)
    {
        if (GetBagItem(itemId) is { } item && force?.FindActor(actorId) is { } actor && MoveToOther(item, actor.itemMgr, 1))
        {
            actor.ChangeLoyalty(item.proto.loyalty);
        }
    }

    private static GSItemMgr? StoreOf(GSForce force, int forceId) => forceId == force.id ? force.itemMgr : null;

    private void MoveWhole(GSItem item, GSItemMgr otherMgr)
    {
        SendItemDelete(item);
        var isWorn = TakeFromWorn(item);
        if (isWorn)
        {
            player?.CalcEquipEffect(item, false);
        }
        else
        {
            TakeFromBag(item);
        }

        var filled = item.IsStackable ? otherMgr.FillStacks(item.itemTmplId, item.num) : 0;
        item.num -= filled;
        if (item.num > 0)
        {
            otherMgr.AddItem(item);
        }

        // Last, since the wearer can die of the loss, and its belongings then go their own ways.
        if (isWorn)
        {
            player?.RecalAttValue(false, true);
        }
    }
}
