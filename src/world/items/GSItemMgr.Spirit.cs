namespace Cangming.World;

/// <summary>The spirits of equipment, and how they grow.</summary>
partial class GSItemMgr
{
    private const int LongestName = 7;

    // Why equipment gets no spirit or no better form; the window has a text for those above 0.
    private const int HasSpirit = 20;
    private const int TooPoor = 21;
    private const int NothingBetter = 22;
    private const int SpiritTooWeak = 23;
    private const int NoMaster = 24;

    /// <summary>0, or the number of the reason why the equipment gets no spirit.</summary>
    public int EquipSpirit(GSItem item)
    {
        if (!item.IsEquip)
        {
            return NotEquipment;
        }

        if (item.spriteLv != 0)
        {
            return HasSpirit;
        }

        if (EquipSpiritualTmpl.Find(1) is not { } first)
        {
            return NotEquipment;
        }

        if (!TryPay(first.costItem, first.costNum))
        {
            return TooPoor;
        }

        item.spriteExp = 0;
        item.spriteDevelop |= item.pos > 0 && player is { force: not { isPlayerForce: true } };
        RaiseSpirit(item, first);
        SendSyncItemData(item);
        return 0;
    }

    /// <inheritdoc cref="EquipSpirit(GSItem)"/>
    public int EquipSpirit(int itemId) => FindItem(itemId) is { } item ? EquipSpirit(item) : NotEquipment;

    public int GetSpiritDevelopNum()
    {
        var num = 0;
        foreach (var (_, item) in mapEquip)
        {
            num += item.spriteDevelop ? 1 : 0;
        }

        return num;
    }

    /// <summary>One period of growth for what the actor wears.</summary>
    public void UpdateSpiritDevelopExp()
    {
        if (player == null || GetSpiritDevelopNum() is not (> 0 and var developing))
        {
            return;
        }

        var gain = player.GetAttValue(AttrShowType.attr_sprite_exp) / developing;

        // By place, since a change of attributes can end the wearer's life and with it the list.
        for (var i = 0; i < mapEquip.Count; i++)
        {
            var item = mapEquip.GetAt(i).Value;
            if (!item.spriteDevelop || item.spriteLv == 0)
            {
                continue;
            }

            if (EquipSpiritualTmpl.Find(item.spriteLv) is not { } row)
            {
                return;
            }

            Develop(item, row, gain);
        }
    }

    public void EquipSpiritLevelUp(GSItem item, EquipSpiritualTmpl proto)
    {
        if (EquipSpiritualTmpl.Find(item.spriteLv + 1) is { } next && TryPay(next.costItem, next.costNum))
        {
            item.spriteExp -= proto.exp;
            RaiseSpirit(item, next);
        }
    }

    public void ChangeEquipName(int itemId, string? name)
    {
        if (name is { Length: > 0 and <= LongestName } && FindItem(itemId) is { IsEquip: true, spriteLv: > 0 } item)
        {
            item.name = name;
            SendSyncItemData(item);
        }
    }

    public void EquipSpriteDevelop(int itemId, bool isDevelop)
    {
        if (FindItem(itemId) is { IsEquip: true } item)
        {
            item.spriteDevelop = isDevelop;
            SendSyncItemData(item);
        }
    }

    /// <summary>People of other forces see to their spirits themselves.</summary>
    public void CheckAutoSpriteDevelop()
    {
        if (player is not { force: { isPlayerForce: false } })
        {
            return;
        }

        for (var i = 0; i < mapEquip.Count; i++)
        {
            var item = mapEquip.GetAt(i).Value;
            if (item.spriteLv == 0)
            {
                EquipSpirit(item);
            }

            item.spriteDevelop = true;
        }
    }

    private void Develop(GSItem item, EquipSpiritualTmpl row, int gain)
    {
        (int, byte) before = (item.spriteExp, item.spriteLv);
        item.spriteExp = (int)Math.Min((long)item.spriteExp + gain, row.exp);
        if (item.spriteExp >= row.exp)
        {
            EquipSpiritLevelUp(item, row);
        }

        if ((item.spriteExp, item.spriteLv) != before)
        {
            SendSyncItemData(item);
        }
    }

    /// <summary>To the level of the row, with one more attribute, which the wearer feels at once.</summary>
    private void RaiseSpirit(GSItem item, EquipSpiritualTmpl row)
    {
        var wearer = item.pos > 0 ? player : null;
        wearer?.CalcEquipEffect(item, false);
        item.spriteLv = (byte)row.id;
        GSItemCreator.AddSpriteAtt(item, row.addValue[item.proto.equipmentParts - 1]);
        item.UpdateScore();
        wearer?.CalcEquipEffect(item, true);
        wearer?.RecalAttValue(false, true);
    }
}
