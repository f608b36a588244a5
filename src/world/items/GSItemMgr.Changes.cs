namespace Cangming.World;

/// <summary>What comes into the container and what leaves it.</summary>
partial class GSItemMgr
{
    /// <summary>Lays an item into the bag, whether there is room or not. An actor may put it to use at once.</summary>
    public void AddItem(GSItem item)
    {
        LayInBag(item);
        SendSyncItemData(item);
        if (player == null)
        {
            force?.AddSkillLearn(item);
        }
        else if (item.proto.autoUesType == GSActor.kAutoUseTypeAquire)
        {
            if (!item.IsEquip)
            {
                UseItem(item, player, item.proto.autoUesItemNum, false);
            }
            else if (GetEquipedItem(item.proto.equipmentParts) is not { } worn || worn.score < item.score)
            {
                Equip(item, player);
            }
        }
    }

    /// <summary>Adds new units, as many as there is room for; tells how many.</summary>
    public int AddNewItem(int typeId, int num)
    {
        var remaining = num - FillStacks(typeId, num);
        while (remaining > 0 && GetBagFreeSize() > 0 && GSItemCreator.Create(typeId, remaining) is { } item)
        {
            remaining -= item.Units;
            AddItem(item);
        }

        return num - remaining;
    }

    /// <summary>Merges stacks that are not full.</summary>
    public void Stack()
    {
        GSItem[] partial = [.. mapBag.Values.Where(item => item.Room > 0)];
        for (var i = 0; i < partial.Length; i++)
        {
            var item = partial[i];
            if (item.num < 1)
            {
                continue;
            }

            for (var j = i + 1; j < partial.Length && item.Room > 0; j++)
            {
                var other = partial[j];
                if (other.itemTmplId == item.itemTmplId && other.num > 0)
                {
                    var moved = Math.Min(item.Room, other.num);
                    item.num += moved;
                    other.num -= moved;
                    if (other.num < 1)
                    {
                        RemoveItem(other, 0, false);
                    }
                }
            }

            SendSyncItemData(item);
        }
    }

    /// <summary>Takes units of an item away, 0 for all. Effects of a worn item stay: the caller takes them off first.</summary>
    public void RemoveItem(GSItem item, int num, bool isEquip)
    {
        if (num > 0 && num < item.num)
        {
            item.num -= num;
            SendSyncItemData(item);
        }
        else if (isEquip ? TakeFromWorn(item) : TakeFromBag(item))
        {
            SendItemDelete(item);
        }
    }

    /// <summary>Takes units of that template out of the bag, or all there are when they are fewer.</summary>
    public void RemoveItemTypeId(int typeId, int num) => RemoveUnits([.. FindAll(typeId)], num);

    /// <summary>Nothing is left, and nobody is told.</summary>
    public void Clear()
    {
        mapBag.Clear();
        bagByTemplate.Clear();
        mapEquip.Clear();
        equipPos.Clear();
    }

    private void RemoveUnits(GSItem[] items, int num)
    {
        for (var i = 0; i < items.Length && num > 0; i++)
        {
            var units = Math.Min(items[i].Units, num);
            RemoveItem(items[i], items[i].IsStackable ? units : 0, false);
            num -= units;
        }
    }

    /// <summary>Tops up the stacks that are there; tells by how much.</summary>
    private int FillStacks(int typeId, int num)
    {
        var left = num;
        foreach (var item in FindAll(typeId))
        {
            var added = Math.Min(item.Room, left);
            if (added > 0)
            {
                item.num += added;
                left -= added;
                SendSyncItemData(item);
            }
        }

        return num - left;
    }

    private void LayInBag(GSItem item)
    {
        item.playerId = player?.id ?? 0;
        item.forceId = player == null ? force?.id ?? 0 : 0;
        item.pos = 0;
        PutInBag(item);
    }

    private bool TakeFromWorn(GSItem item) => mapEquip.Remove(item.id) && equipPos.Remove(item.pos);
}
