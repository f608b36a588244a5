namespace Cangming.World;

/// <summary>What an actor does with items, its own or those of its force.</summary>
partial class GSActor
{
    public void UseItem(int id, int num)
    {
        if (StoreOf(id) is { } store)
        {
            store.UseItem(store.GetBagItem(id), this, num, true);
        }
    }

    public void Equip(int id)
    {
        if (StoreOf(id) is { } store)
        {
            store.Equip(store.GetBagItem(id)!, this);
        }
    }

    public void UnEquip(int id)
    {
        if (itemMgr.GetEquipItem(id) is { } item)
        {
            itemMgr.UnEquip(item, this);
        }
    }

    /// <summary>What it used, if anything.</summary>
    public ItemTmpl? AutoUseItem(int autoUseType) => itemMgr.TryUseItem(autoUseType);

    public bool TryUseItem(int param1, EventNode context)
    {
        if (AutoUseItem(param1) is not { } used)
        {
            return false;
        }

        context.strDic["道具名称"] = used.name;
        return true;
    }

    public void ChangeAutoEquip(bool auto)
    {
        autoEquip = auto;
        if (syncData != null)
        {
            syncData.autoEquip = auto;
            RecordAttributes();
            SendSyncActorData();
        }
    }

    /// <summary>After a change of realm: puts on what suits it better, the first of each kind in the warehouse.</summary>
    public void TryAutoEquip()
    {
        if (!autoEquip || force == null)
        {
            return;
        }

        var level = RoleState.GetRealm(realm)?.stateLv ?? 0;
        var free = GSConstants.EEP_MaxPos;
        foreach (var (_, worn) in itemMgr.mapEquip)
        {
            free -= worn.proto.colorLv >= level ? 1 : 0;
        }

        var chosen = new int[GSConstants.EEP_MaxPos + 1];
        foreach (var (_, item) in force.itemMgr.mapBag)
        {
            if (free < 1)
            {
                break;
            }

            var part = item.proto.equipmentParts;
            if (item.IsEquip && item.proto.colorLv == level && part is >= 1 and <= GSConstants.EEP_MaxPos && chosen[part] == 0
                && (itemMgr.GetEquipedItem(part) is not { } worn || worn.proto.colorLv < level)
                && force.itemMgr.CanEquip(item, this) == 0)
            {
                chosen[part] = item.id;
                free--;
            }
        }

        foreach (var itemId in chosen)
        {
            Equip(itemId);
        }
    }

    /// <summary>The bag that holds the item: the actor's own, or else the warehouse.</summary>
    private GSItemMgr? StoreOf(int itemId) =>
        itemMgr.GetBagItem(itemId) != null ? itemMgr
        : force?.itemMgr.GetBagItem(itemId) != null ? force.itemMgr
        : null;
}
