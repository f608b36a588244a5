namespace Cangming.World;

/// <summary>The items within their owner's block of a save.</summary>
partial class GSItemMgr
{
    public void EncodeAllItem(IWritableBuffer bw)
    {
        bw.WriteInt16(mapBag.Count + mapEquip.Count);
        foreach (var (_, item) in mapBag)
        {
            EncodeItem(bw, item);
        }

        foreach (var (_, item) in mapEquip)
        {
            EncodeItem(bw, item);
        }
    }

    /// <summary>Fills a new container; what is worn takes effect on the owner.</summary>
    public void DecodeAllItem(IReadableBuffer br)
    {
        for (var count = br.ReadInt16(); count > 0; count--)
        {
            // Items that the game no longer knows are gone.
            if (DecodeItem(br) is { } item)
            {
                Put2Container(item);
                GSItemCreator.UpdateMaxCreateId(item.id);
            }
        }
    }

    /// <summary>Places an item that was read.</summary>
    public void Put2Container(GSItem item)
    {
        item.UpdateScore();
        if (item.pos > 0)
        {
            Wear(item);
        }
        else if (PutInBag(item))
        {
            force?.AddSkillLearn(item);
        }
    }

    private static void EncodeItem(IWritableBuffer bw, GSItem item)
    {
        bw.WriteInt32(item.id);
        bw.WriteInt32(item.itemTmplId);
        bw.WriteNarrowUnsigned(item.num);
        bw.WriteNarrowByte(item.pos);
        bw.WriteInt32(item.playerId);
        bw.WriteInt32(item.forceId);
        bw.WriteInt32(item.spriteExp);
        bw.WriteByte(item.spriteLv);
        bw.WriteBoolean(item.spriteDevelop);
        bw.WriteUTF8(item.name);
        EncodeEffects(bw, item.att);
        EncodeEffects(bw, item.spriteAtt);
    }

    private GSItem? DecodeItem(IReadableBuffer br)
    {
        var id = br.ReadInt32();
        var typeId = br.ReadInt32();
        var proto = (player?.world ?? force!.world).Known(ItemTmpl.Find(typeId), "物品");
        var item = new GSItem(id, typeId, proto!)
        {
            num = br.ReadInt16(),
            pos = br.ReadByte(),
            playerId = br.ReadInt32(),
            forceId = br.ReadInt32(),
            spriteExp = br.ReadInt32(),
            spriteLv = br.ReadByte(),
            spriteDevelop = br.ReadBoolean(),
            name = br.ReadUTF8(),
        };
        DecodeEffects(br, item.att);
        DecodeEffects(br, item.spriteAtt);
        return proto == null ? null : item;
    }

    private static void EncodeEffects(IWritableBuffer bw, List<AttEffect> effects)
    {
        bw.WriteInt16(effects.Count);
        foreach (var effect in effects)
        {
            bw.WriteByte(effect.type);
            bw.WriteInt32(effect.value);
        }
    }

    private static void DecodeEffects(IReadableBuffer br, List<AttEffect> effects)
    {
        for (var count = br.ReadInt16(); count > 0; count--)
        {
            effects.Add(new AttEffect(br.ReadByte(), br.ReadInt32()));
        }
    }
}
