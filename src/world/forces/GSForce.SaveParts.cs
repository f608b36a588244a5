namespace Cangming.World;

/// <summary>The parts of the force's saved block that hold lists.</summary>
partial class GSForce
{
    private const int MostSavedMails = 20;

    private void SaveCompleteEvents(IWritableBuffer bw)
    {
        bw.WriteInt16(completeEvents.Count);
        foreach (var eventId in completeEvents.Order())
        {
            bw.WriteNarrowUnsigned(eventId);
        }
    }

    private void LoadCompleteEvents(IReadableBuffer br)
    {
        for (var count = br.ReadInt16(); count > 0; count--)
        {
            completeEvents.Add(br.ReadInt16());
        }
    }

    private void SaveSkillLearn(IWritableBuffer bw)
    {
        bw.WriteInt16(skillLearns.Length);
        foreach (var group in skillLearns)
        {
            bw.WriteNarrowUnsigned(group.lvLimit);
            bw.WriteByte(group.statusLimit);
            bw.WriteByte(group.rootLimit);
            bw.WriteByte(group.positionLimit);
            bw.WriteIntList(group.skills);
        }
    }

    private void LoadSkillLearn(IReadableBuffer br)
    {
        var count = br.ReadInt16();
        for (var i = 0; i < count; i++)
        {
            var group = skillLearns[i];
            group.lvLimit = br.ReadInt16();
            group.statusLimit = br.ReadByte();
            group.rootLimit = br.ReadByte();
            group.positionLimit = br.ReadByte();
            br.ReadIntList(group.skills);
        }
    }

    private void SaveFightMail(IWritableBuffer bw)
    {
        var count = Math.Min(fightMailList.Count, MostSavedMails);
        bw.WriteInt16(count);
        foreach (var mail in fightMailList.GetRange(fightMailList.Count - count, count))
        {
            bw.WriteInt(mail.fightId);
            bw.WriteInt(mail.time);
            bw.WriteBoolean(mail.win);
            bw.WriteUTF8(mail.title);
            bw.WriteUTF8(mail.content);
        }
    }

    private void LoadFightMail(IReadableBuffer br)
    {
        for (var count = br.ReadInt16(); count > 0; count--)
        {
            AddFightMail(new FightMailData
            {
                fightId = br.ReadInt(),
                time = br.ReadInt(),
                win = br.ReadBoolean(),
                title = br.ReadUTF8(),
                content = br.ReadUTF8(),
            });
        }
    }

    private void SaveShopItem(IWritableBuffer bw)
    {
        bw.WriteInt16(shopItemList.Count);
        foreach (var offer in shopItemList)
        {
            bw.WriteInt(offer.typeId);
            bw.WriteShort(offer.buyNum);
            bw.WriteShort(offer.saleNum);
        }

        SaveCounts(bw, sellUpItemMap);
        SaveCounts(bw, meritShopMap);
    }

    private void LoadShopItem(IReadableBuffer br)
    {
        var count = br.ReadInt16();
        for (short i = 0; i < count; i++)
        {
            shopItemList.Add(new ShopItemData
            {
                index = i,
                typeId = br.ReadInt(),
                buyNum = br.ReadShort(),
                saleNum = br.ReadShort(),
            });
        }

        LoadCounts(br, sellUpItemMap);
        LoadCounts(br, meritShopMap);
    }

    private void SaveAutoProduce(IWritableBuffer bw)
    {
        bw.WriteByte(autoProduceTime);
        bw.WriteBooleanFixedArray(autoProduceBuildLimit);
        bw.WriteBooleanFixedArray(autoProduceLvLimit);
        bw.WriteBooleanFixedArray(autoProduceRootLimit);
    }

    private void LoadAutoProduce(IReadableBuffer br)
    {
        autoProduceTime = br.ReadByte();
        br.ReadBooleanFixedArray(autoProduceBuildLimit);
        br.ReadBooleanFixedArray(autoProduceLvLimit);
        br.ReadBooleanFixedArray(autoProduceRootLimit);
    }

    private static void SaveCounts(IWritableBuffer bw, OrderedDictionary<int, short> counts)
    {
        bw.WriteInt16(counts.Count);
        foreach (var (itemId, num) in counts)
        {
            bw.WriteInt(itemId);
            bw.WriteShort(num);
        }
    }

    private static void LoadCounts(IReadableBuffer br, OrderedDictionary<int, short> counts)
    {
        for (var count = br.ReadInt16(); count > 0; count--)
        {
            var itemId = br.ReadInt();
            counts[itemId] = br.ReadShort();
        }
    }
}
