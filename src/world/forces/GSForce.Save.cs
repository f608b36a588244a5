/*
 * Writes and reads a force as two parts. The stable part holds what the constructor needs, so
 * LoadStableData creates the object from it; LoadVolatileData then fills in the changing state,
 * and OnLoadFinish links the leader once the actors can be found. The fields carry no tags, so
 * writer and reader must agree on order and width, and a field added to one has to be added at the
 * same place in the other.
 */
namespace Cangming.World;

/// <summary>The force's blocks in a save.</summary>
partial class GSForce
{
    /// <summary>
    /// Bridges the time between reading the leader's id and OnLoadFinish, where it is turned into
    /// an actor.
    /// </summary>
    private int __temp_recordActorLeaderId;

    public void SaveStableData(IWritableBuffer bw)
    {
        bw.WriteNarrowUnsigned(id);
        bw.WriteNarrowUnsigned(tmpl.id);
        bw.WriteNarrowUnsigned(familyBlood);
        bw.WriteUTF8(familyGenealogy);
        bw.WriteUTF8(name);
    }

    public static GSForce LoadStableData(IReadableBuffer br, GSWorld world)
    {
        var id = br.ReadInt16();
        var tmplId = br.ReadInt16();
        var familyBlood = br.ReadInt16();
        var genealogy = br.ReadUTF8();
        // A null name becomes empty, whereas a null genealogy is kept: GetFamilyGenerationName
        // then answers null.
        var name = br.ReadUTF8() ?? "";
        // An id without a template row stops the load here with an exception, before any force is
        // built.
        var tmpl = FamilyTmpl.Find(tmplId) ?? throw GSWorld.MissingRow(nameof(FamilyTmpl), tmplId);
        return new GSForce(world, id, tmpl, name, familyBlood, genealogy);
    }

    public void SaveVolatileData(IWritableBuffer bw)
    {
        // Comes before the write because exploreCostTime is part of the block.
        UpdateExploreCostTime();
        SaveBlock.Write(bw, this, static (b, it) => it.WriteVolatileData(b));
    }

    /// <summary>What cannot be read keeps the values of a new force.</summary>
    public void LoadVolatileData(IReadableBuffer br) => world.ReadBlock(br, "势力", ReadVolatileData);

    public void SaveItems(IWritableBuffer bw) => itemMgr.EncodeAllItem(bw);

    public void LoadItems(IReadableBuffer br) => itemMgr.DecodeAllItem(br);

    /// <summary>Ties the force to what was read after it.</summary>
    public void OnLoadFinish()
    {
        // Assigned directly and not through SetActorLeader, which would restart the term of
        // office, raise leaderGeneration, clear the named successor and add a line to the
        // chronicle.
        ActorLeader = world.FindActor(__temp_recordActorLeaderId);
        UpdateShopSpecialTimes();
        // Follows the leader's assignment, as a quest accepted here may at once count the leader's
        // realm, the members or the buildings.
        ResumeQuests();
    }

    private void WriteVolatileData(IWritableBuffer bw)
    {
        bw.WriteInt32(actorLeaderId);
        bw.WriteInt32(leaderServedTime);
        bw.WriteInt16(leaderGeneration);
        bw.WriteInt32(nextLeaderId);
        bw.WriteNarrowUnsigned(homeCenterIslandId);
        bw.WriteInt32(mortalsCount);
        bw.WriteInt32(money);
        bw.WriteNarrowUnsigned(exploreId);
        bw.WriteBoolean(autoExplore);
        bw.WriteInt32(exploreCostTime);
        bw.WriteIntList(exploreActorList);
        bw.WriteBoolean(autoRecruit);
        bw.WriteBooleanArray(autoRecruitRoot);
        bw.WriteBooleanArray(autoRecruitTalent);
        bw.WriteBooleanArray(autoRecruitAttentionRoot);
        bw.WriteInt16(shopRefreshTimes);
        bw.WriteShort(autoRecruitFlair);
        bw.WriteShort(autoRecruitWuxin);
        bw.WriteBoolean(autoEquip);
        bw.WriteBoolean(autoSellSpriteEquip);
        bw.WriteShort(shopSpecialTimes);
        SaveItems(bw);
        SaveCompleteEvents(bw);
        // The sections for the player's family alone stand at two places, around the fight mail.
        // The reader branches on isPlayerForce at the same points, so the flag must have the same
        // value when loading as it had when saving.
        if (isPlayerForce)
        {
            SaveSkillLearn(bw);
        }

        SaveFightMail(bw);
        if (isPlayerForce)
        {
            SaveShopItem(bw);
            SaveAutoProduce(bw);
            SavePosition(bw);
            SaveQuest(bw);
            SaveItemAward(bw);

            // These ties close the block, and ReadVolatileData ends before them. Anything it is
            // meant to read has to be written above this line.
            GSWorld.SaveTies(bw, world.uuid, world.stableDigest);
        }
    }

    private void ReadVolatileData(IReadableBuffer br)
    {
        __temp_recordActorLeaderId = br.ReadInt32();
        leaderServedTime = br.ReadInt32();
        leaderGeneration = br.ReadShort();
        nextLeaderId = br.ReadInt32();
        homeCenterIslandId = br.ReadInt16();
        mortalsCount = br.ReadInt32();
        money = br.ReadInt32();
        exploreId = br.ReadInt16();
        autoExplore = br.ReadBoolean();
        exploreCostTime = br.ReadInt32();
        // Fills the existing list, unlike the arrays below, which are replaced.
        br.ReadIntList(exploreActorList);
        autoRecruit = br.ReadBoolean();
        // A null array keeps the present one. Otherwise the array that was read takes its place,
        // so its length comes from the save.
        autoRecruitRoot = br.ReadBooleanArray() ?? autoRecruitRoot;
        autoRecruitTalent = br.ReadBooleanArray() ?? autoRecruitTalent;
        autoRecruitAttentionRoot = br.ReadBooleanArray() ?? autoRecruitAttentionRoot;
        shopRefreshTimes = br.ReadShort();
        autoRecruitFlair = br.ReadShort();
        autoRecruitWuxin = br.ReadShort();
        autoEquip = br.ReadBoolean();
        autoSellSpriteEquip = br.ReadBoolean();
        shopSpecialTimes = br.ReadShort();
        LoadItems(br);
        LoadCompleteEvents(br);
        // Mirrors the branches of WriteVolatileData; reading a section that was not written would
        // shift every field after it.
        if (isPlayerForce)
        {
            LoadSkillLearn(br);
        }

        LoadFightMail(br);
        if (isPlayerForce)
        {
            LoadShopItem(br);
            LoadAutoProduce(br);
            LoadPosition(br);
            LoadQuest(br);
            LoadItemAward(br);
        }
    }
}
