/*
 * Reads an actor back from a save in two steps: DecodeIdentity reads what the constructor needs,
 * then Decode fills in the rest and puts the actor into its force and island. The data carries no
 * field names, only an order, so each read must match the writing side in place and width; one
 * read too many or too few shifts all that follows. OnLoadFinish belongs after the loading of the
 * whole world, as it computes attributes from the finished state.
 */
namespace Cangming.World;

/// <summary>How a saved actor comes back; the other half is GSActor.SaveData.</summary>
partial class GSActor
{
    /// <summary>
    /// The next saved actor, in its force and on its island; null for an empty block. What cannot be read is told in
    /// the log and left out.
    /// </summary>
    public static GSActor? LoadData(IReadableBuffer br, GSWorld world)
    {
        GSActor? actor = null;
        world.ReadBlock(br, "人物", block =>
        {
            actor = DecodeIdentity(block, world);
            actor.Decode(block);
        });
        return actor;
    }

    /// <summary>Once the whole world is read: works out what follows from the rest.</summary>
    public void OnLoadFinish()
    {
        InitEnd();
        RecalAttValue(true, false);
        // A parent cannot be the spouse. Only this actor's side is cleared here; the other one is
        // checked in its own OnLoadFinish.
        if (spouse != 0 && (spouse == father || spouse == mother))
        {
            spouse = 0;
        }
    }

    private static GSActor DecodeIdentity(IReadableBuffer br, GSWorld world)
    {
        var id = br.ReadInt32();
        var name = br.ReadUTF8() ?? "";
        var sex = br.ReadByte();
        int faceScore = br.ReadShort();
        var faceValue = br.ReadInt64();
        var tmplId = br.ReadInt32();
        var father = br.ReadInt32();
        var mother = br.ReadInt32();
        // The last short is read inside the call. Arguments are evaluated from left to right, so
        // it still comes after mother in the data.
        return new GSActor(world, id, tmplId, name, sex, faceScore, faceValue, father, mother, br.ReadShort());
    }

    private void Decode(IReadableBuffer br)
    {
        int savedForceId = br.ReadShort();
        int savedIslandId = br.ReadShort();
        realm = br.ReadShort();
        PutInPlace(savedForceId, savedIslandId);
        spouse = br.ReadInt32();
        master = br.ReadInt32();
        exp = br.ReadInt32();
        age = br.ReadShort();
        merits = br.ReadShort();
        currentLoopMerits = br.ReadShort();
        loop = br.ReadShort();
        money = br.ReadInt32();
        root = br.ReadShort();
        isAttention = br.ReadBoolean();
        var hp = br.ReadInt32();
        var mp = br.ReadInt32();
        var spirit = br.ReadInt32();
        var drug = br.ReadInt32();
        baseAtt[AttrShowType.attr_wuxin] = br.ReadInt32();
        fightLevel = br.ReadShort();
        fightExp = br.ReadInt32();
        fightWin = br.ReadInt32();
        fightFail = br.ReadInt32();
        position = br.ReadByte();
        learnSkillTypeId = br.ReadInt32();
        learnExp = br.ReadInt32();
        loyalty = br.ReadInt32();
        autoEquip = br.ReadBoolean();
        autoProfessionLvUp = br.ReadBoolean();
        breakRealmRandomTimes = br.ReadShort();
        rebornTimes = br.ReadInt32();
        adVideoBuffNum = br.ReadInt32();
        br.ReadIntList(children);
        br.ReadIntList(pupils);
        // A missing array leaves the present values alone. A saved array longer than the field
        // would make CopyTo throw, so these fields must not be made shorter while older saves are
        // to load.
        br.ReadIntArray()?.CopyTo(produceProfessionId, 0);
        br.ReadIntArray()?.CopyTo(produceProfessionExp, 0);
        DecodePairs(br, bloods);
        // DecodeIds has read the id before the row is looked up, so an id that is no longer known
        // does not shift the data. Blood talents and other talents are two separate lists, in this
        // order.
        DecodeIds(br, talentId => AddBloodTalent(world.Known(RoleTalent.Find(talentId), "天赋")));
        DecodeIds(br, talentId => AddTalent(world.Known(RoleTalent.Find(talentId), "天赋")));
        DecodeIds(br, characterId => AddCharacter(world.Known(CharacterTmpl.Find(characterId), "性格")));
        DecodePairs(br, rootAttr);
        itemMgr.DecodeAllItem(br);
        DecodeBuffs(br);
        DecodeSkills(br);
        DecodeIds(br, eventGroup => completeEvents.Add(eventGroup));
        LoadBehavior(br);

        // Last, so that nothing that came back since has used them up or filled them.
        attValue[AttrShowType.attr_hp] = hp;
        attValue[AttrShowType.attr_mp] = mp;
        attValue[AttrShowType.attr_spirit] = spirit;
        attValue[AttrShowType.attr_drug] = drug;
    }

    private void PutInPlace(int savedForceId, int savedIslandId)
    {
        // No island means that the actor was still a candidate, so it goes back to waiting and is
        // not made a member.
        if (savedIslandId < 1)
        {
            SetForceRecruit(savedForceId);
            return;
        }

        var savedForce = world.GetForce(savedForceId);
        var savedIsland = world.GetIsland(savedIslandId);
        // The saved island counts only while it belongs to the saved force; otherwise the actor
        // gets the force's home, or no island if there is no force.
        SetIsland(savedIsland != null && savedIsland.force == savedForce ? savedIsland : savedForce?.GetHomeCenterIsland());
        SetForce(savedForce);
    }

    /// <summary>
    /// A count, then key and value in turn: 2, 5, 30, 7, 10 gives 5→30 and 7→10. A key that comes
    /// twice keeps its last value, and a count of 0 reads nothing more.
    /// </summary>
    private static void DecodePairs(IReadableBuffer br, OrderedDictionary<int, int> pairs)
    {
        for (var count = br.ReadInt16(); count > 0; count--)
        {
            int key = br.ReadShort();
            pairs[key] = br.ReadShort();
        }
    }

    private static void DecodeIds(IReadableBuffer br, Action<int> add)
    {
        for (var count = br.ReadInt16(); count > 0; count--)
        {
            add(br.ReadShort());
        }
    }

    private void DecodeBuffs(IReadableBuffer br)
    {
        for (var count = br.ReadInt16(); count > 0; count--)
        {
            var typeId = br.ReadInt32();
            var buff = new GSBuff(typeId, br.ReadFloat(), br.ReadByte());
            var endTime = br.ReadInt32();
            // All four values are read by now, so a buff can be dropped without harm to the next
            // one. It stays only if its row is known and storable and the actor has none of that
            // type yet; only then is it resumed.
            if (world.Known(BuffInfo.Find(typeId), "状态") is { isStorageBuff: > 0 } row && mapBuff.TryAdd(typeId, buff))
            {
                buff.Resume(this, row, endTime);
            }
        }
    }

    private void DecodeSkills(IReadableBuffer br)
    {
        for (var count = br.ReadInt16(); count > 0; count--)
        {
            // The four reads happen in the order of the arguments, which is the order in the data.
            loadAddSkill(br.ReadInt32(), br.ReadInt32(), br.ReadByte(), br.ReadBoolean());
        }
    }

    private void LoadBehavior(IReadableBuffer br)
    {
        // Only a journey has more data behind this byte. It is loaded before it starts, so that
        // the actor takes up a journey with its saved state.
        if (br.ReadByte() == Journey)
        {
            var journey = MoveToDestination.Aquire();
            journey.OnLoad(br);
            StartBehaviour(journey);
        }
    }
}
