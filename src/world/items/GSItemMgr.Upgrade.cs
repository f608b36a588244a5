namespace Cangming.World;

/// <summary>Better forms of equipment, and what such work costs.</summary>
partial class GSItemMgr
{
    /// <summary>Turns equipment into its next better form. 0, or the number of the reason why not.</summary>
    public int EquipUpgrade(int itemId)
    {
        if (FindItem(itemId) is not { IsEquip: true } item)
        {
            return NotEquipment;
        }

        if (EquipPromoteTmpl.Find(item.proto.nextEquipId) is not { } row || ItemTmpl.Find(row.id) is not { } better)
        {
            return NothingBetter;
        }

        if (FindPayer(row.costItem, row.costNum) is not { } payer)
        {
            return TooPoor;
        }

        if (item.spriteLv < row.equipLv)
        {
            return SpiritTooWeak;
        }

        if (row.needLifeLv > 0 && (player == null || player.GetProduceProfessionId(row.needLifeLv) < row.needLifeLv))
        {
            return NoMaster;
        }

        payer.Pay(row.costItem, row.costNum);
        Replace(item, GSItemCreator.Create(item.id, better, 1));
        return 0;
    }

    /// <summary>The new item takes the place of the old one, and its spirit.</summary>
    private void Replace(GSItem item, GSItem better)
    {
        better.pos = item.pos;
        better.playerId = item.playerId;
        better.forceId = item.forceId;
        better.spriteLv = item.spriteLv;
        better.spriteExp = item.spriteExp;
        better.spriteDevelop = item.spriteDevelop;
        better.name = item.name;
        better.spriteAtt.AddRange(item.spriteAtt);
        better.UpdateScore();
        if (item.pos > 0)
        {
            player?.CalcEquipEffect(item, false);
            Wear(better);
        }
        else
        {
            TakeFromBag(item);
            PutInBag(better);
        }

        SendSyncItemData(better);
        player?.RecalAttValue(false, true);
    }

    private bool TryPay(int[] costItem, int[] costNum)
    {
        var payer = FindPayer(costItem, costNum);
        payer?.Pay(costItem, costNum);
        return payer != null;
    }

    /// <summary>The container that has all of it: this one, or the warehouse of its owner's force.</summary>
    private GSItemMgr? FindPayer(int[] costItem, int[] costNum) =>
        HasAll(costItem, costNum) ? this
        : player?.force?.itemMgr is { } warehouse && warehouse.HasAll(costItem, costNum) ? warehouse
        : null;

    private bool HasAll(int[] costItem, int[] costNum)
    {
        for (var i = 0; i < costItem.Length; i++)
        {
            if (!IsHaveItem(costItem[i], costNum[i]))
            {
                return false;
            }
        }

        return true;
    }

    private void Pay(int[] costItem, int[] costNum)
    {
        for (var i = 0; i < costItem.Length; i++)
        {
            RemoveItemTypeId(costItem[i], costNum[i]);
        }
    }
}
