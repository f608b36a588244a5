/*
 * Writes an actor into a save as one block of bare values, without names or tags, so whoever reads
 * it must take them in the same order and widths. SaveData passes Encode to SaveBlock.Write.
 * Encode writes the single values first and the collections after them; the helpers here put a
 * 16-bit count before their entries. The item manager and the current behaviour write their own
 * parts.
 */
namespace Cangming.World;

/// <summary>The actor's block in a save; the other half is GSActor.LoadData.</summary>
partial class GSActor
{
    private const byte NoBehaviour = 0;
    private const byte Journey = 1;

    public void SaveData(IWritableBuffer bw) => SaveBlock.Write(bw, this, static (bw, actor) => actor.Encode(bw));

    private void Encode(IWritableBuffer bw)
    {
        bw.WriteInt32(id);
        bw.WriteUTF8(name);
        bw.WriteByte(sex);
        bw.WriteNarrowShort(faceScore);
        bw.WriteInt64(faceValue);
        bw.WriteInt32(tmplId);
        bw.WriteInt32(father);
        bw.WriteInt32(mother);
        bw.WriteShort(generation);
        // Force and island go in as ids, 0 for an actor without one.
        bw.WriteNarrowShort(forceId);
        bw.WriteNarrowShort(islandId);
        bw.WriteNarrowShort(realm);
        bw.WriteInt32(spouse);
        bw.WriteInt32(master);
        bw.WriteInt32(exp);
        bw.WriteNarrowShort(age);
        bw.WriteNarrowShort(merits);
        bw.WriteNarrowShort(currentLoopMerits);
        bw.WriteNarrowShort(loop);
        bw.WriteInt32(money);
        bw.WriteNarrowShort(root);
        bw.WriteBoolean(isAttention);
        // These four are taken from attValue because they are current amounts, used up and
        // recovered in play, which no computation from the base could give back.
        bw.WriteInt32(attValue[AttrShowType.attr_hp]);
        bw.WriteInt32(attValue[AttrShowType.attr_mp]);
        bw.WriteInt32(attValue[AttrShowType.attr_spirit]);
        bw.WriteInt32(attValue[AttrShowType.attr_drug]);
        // Comprehension is taken from the base, since that is where ChangeWuxinEvent puts its
        // result.
        bw.WriteInt32(baseAtt[AttrShowType.attr_wuxin]);
        bw.WriteShort(fightLevel);
        bw.WriteInt32(fightExp);
        bw.WriteInt32(fightWin);
        bw.WriteInt32(fightFail);
        bw.WriteByte(position);
        bw.WriteInt32(learnSkillTypeId);
        bw.WriteInt32(learnExp);
        bw.WriteInt32(loyalty);
        bw.WriteBoolean(autoEquip);
        bw.WriteBoolean(autoProfessionLvUp);
        bw.WriteNarrowShort(breakRealmRandomTimes);
        bw.WriteInt32(rebornTimes);
        bw.WriteInt32(adVideoBuffNum);
        bw.WriteIntList(children);
        bw.WriteIntList(pupils);
        bw.WriteIntArray(produceProfessionId);
        bw.WriteIntArray(produceProfessionExp);
        EncodePairs(bw, bloods);
        EncodeTalents(bw, bloodTalents);
        EncodeTalents(bw, talents);
        EncodeCharacters(bw);
        EncodePairs(bw, rootAttr);
        itemMgr.EncodeAllItem(bw);
        EncodeBuffs(bw);
        EncodeSkills(bw);
        SaveCompleteEvents(bw);
        SaveBehavior(bw);
    }

    /// <summary>
    /// Pairs go out in the dictionary's own order, which is the order PutRoot shows the root's
    /// attributes in.
    /// </summary>
    private static void EncodePairs(IWritableBuffer bw, OrderedDictionary<int, int> pairs)
    {
        bw.WriteInt16(pairs.Count);
        foreach (var (key, value) in pairs)
        {
            bw.WriteNarrowShort(key);
            bw.WriteNarrowShort(value);
        }
    }

    /// <summary>
    /// The id is enough, since RoleTalent.Find gets the row back from it.
    /// </summary>
    private static void EncodeTalents(IWritableBuffer bw, List<RoleTalent> rows)
    {
        bw.WriteInt16(rows.Count);
        foreach (var row in rows)
        {
            bw.WriteNarrowShort(row.id);
        }
    }

    private void EncodeCharacters(IWritableBuffer bw)
    {
        bw.WriteInt16(characters.Count);
        foreach (var row in characters)
        {
            bw.WriteNarrowShort(row.id);
        }
    }

    /// <summary>
    /// How many buffs pass the filter is known only after the loop, so a 0 holds the place of the
    /// count and is overwritten at the end. With three buffs of which two are kept, the 0 is
    /// followed by two entries and then becomes 2.
    /// </summary>
    private void EncodeBuffs(IWritableBuffer bw)
    {
        var countPosition = bw.Position;
        var count = 0;
        bw.WriteInt16(0);
        foreach (var buff in mapBuff.Values)
        {
            // Kept are buffs whose row has isStorageBuff above 0 and roundTimes of 0. A buff
            // without a row fails the pattern too and is left out.
            if (buff.proto is { isStorageBuff: > 0, roundTimes: 0 })
            {
                count++;
                bw.WriteInt32(buff.typeId);
                bw.WriteFloat(buff.costTime);
                bw.WriteByte(buff.warpTimes);
                bw.WriteInt32(buff.endTime);
            }
        }

        var end = bw.Position;
        bw.Position = countPosition;
        bw.WriteInt16(count);
        // Without going back to the end, the skills written next would overwrite the buffs.
        bw.Position = end;
    }

    /// <summary>
    /// One count covers both maps, ordinary skills first. Nothing in an entry says which map it
    /// came from.
    /// </summary>
    private void EncodeSkills(IWritableBuffer bw)
    {
        bw.WriteInt16(mapSkill.Count + mapFightSkill.Count);
        EncodeSkills(bw, mapSkill);
        EncodeSkills(bw, mapFightSkill);
    }

    private static void EncodeSkills(IWritableBuffer bw, OrderedDictionary<int, GSSkill> skills)
    {
        foreach (var skill in skills.Values)
        {
            bw.WriteInt32(skill.typeId);
            bw.WriteInt32(skill.exp);
            bw.WriteByte(skill.state);
            bw.WriteBoolean(skill.isLock);
        }
    }

    /// <summary>
    /// The set has no order that matters; only membership is kept.
    /// </summary>
    private void SaveCompleteEvents(IWritableBuffer bw)
    {
        bw.WriteInt16(completeEvents.Count);
        foreach (var eventGroup in completeEvents)
        {
            bw.WriteNarrowShort(eventGroup);
        }
    }

    private void SaveBehavior(IWritableBuffer bw)
    {
        // An actor without a behaviour gets the single byte 0 and nothing after it.
        bw.WriteByte(mBehaviour is MoveToDestination ? Journey : NoBehaviour);
        mBehaviour?.OnSave(bw);
    }
}
