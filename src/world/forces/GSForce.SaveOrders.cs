namespace Cangming.World;

/// <summary>The player's offices, quests and awards in a save.</summary>
partial class GSForce
{
    private void SavePosition(IWritableBuffer bw)
    {
        bw.WriteInt16(positionProduces.Count);
        foreach (var office in positionProduces)
        {
            bw.WriteUTF8(office.name);
            bw.WriteBooleanFixedArray(office.produce);
            bw.WriteBooleanFixedArray(office.attType);
            bw.WriteIntFixedArray(office.attValue);
        }
    }

    private void LoadPosition(IReadableBuffer br)
    {
        var count = br.ReadInt16();
        for (var i = 0; i < count; i++)
        {
            var office = positionProduces[i];
            office.name = br.ReadUTF8() ?? "";
            br.ReadBooleanFixedArray(office.produce);
            br.ReadBooleanFixedArray(office.attType);
            br.ReadIntFixedArray(office.attValue);
        }
    }

    private void SaveQuest(IWritableBuffer bw)
    {
        bw.WriteInt16(curQuest.Count);
        foreach (var quest in curQuest.Values)
        {
            bw.WriteShort(quest.id);
            bw.WriteShort(quest.num);
        }

        bw.WriteShortList(completeQuest);
    }

    private void LoadQuest(IReadableBuffer br)
    {
        for (var count = br.ReadInt16(); count > 0; count--)
        {
            var questId = br.ReadShort();
            var num = br.ReadShort();

            // A quest that the game no longer has is forgotten.
            if (QuestTmpl.Find(questId) is { } proto)
            {
                curQuest[questId] = new GSQuest(proto) { num = num };
            }
        }

        br.ReadShortList(completeQuest);
    }

    private void SaveItemAward(IWritableBuffer bw)
    {
        bw.WriteShort(itemAwards.Length);
        foreach (var award in itemAwards)
        {
            bw.WriteByte(award.lvLimit);
            bw.WriteByte(award.rootLimit);
            bw.WriteByte(award.positionLimit);
            bw.WriteByte(award.timeLimit);
            bw.WriteByte(award.itemType);
            bw.WriteIntList(award.items);
        }
    }

    private void LoadItemAward(IReadableBuffer br)
    {
        var count = br.ReadInt16();
        for (var i = 0; i < count; i++)
        {
            var award = itemAwards[i];
            award.lvLimit = br.ReadByte();
            award.rootLimit = br.ReadByte();
            award.positionLimit = br.ReadByte();
            award.timeLimit = br.ReadByte();
            award.itemType = br.ReadByte();
            br.ReadIntList(award.items);
        }
    }
}
