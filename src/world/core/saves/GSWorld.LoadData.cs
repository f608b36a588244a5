namespace Cangming.World;

/// <summary>How a saved world comes back; the other half is GSWorld.SaveData.</summary>
partial class GSWorld
{
    /// <summary>Whoever and whatever joins now was there before: nothing happens because of it.</summary>
    public bool isLoading { get; private set; }

    /// <summary>Version of the file that is read. What later versions have added is read only from theirs on.</summary>
    public int dataVersion { get; private set; } = RECORD_DATA_VERSION;

    /// <summary>
    /// The world of a slot, or null when the slot has none. Files that are damaged or of another version end in an
    /// exception whose message tells the player; they stay where they are. The save before the newest is read on demand.
    /// </summary>
    public static GSWorld? Load(string dirPath, int recordIndex, bool isPrevious = false)
    {
        var slot = new SaveSlot(dirPath, recordIndex);

        // Before the one that is read: another machine may save there meanwhile.
        var newest = isPrevious ? slot.Newest : null;
        if (slot.Read(isPrevious) is not { } save)
        {
            return null;
        }

        GSWorld world;
        try
        {
            world = LoadStableData(Reader(save.Stable), recordIndex);
            if (save.Volatile is { } changing)
            {
                world.LoadVolatileData(Reader(changing));
            }

            world.OnLoadFinish();
        }
        catch (Exception e) when (e is not (SaveVersionException or InvalidDataException))
        {
            throw new InvalidDataException(SaveBlock.Damaged, e);
        }

        world.defaultSaveRecordDirPath = dirPath;
        world.newestSave = newest ?? save.Digest;
        return world;
    }

    /// <summary>Refuses a file that was cut short or holds more than it should.</summary>
    private static void ExpectEnd(ByteBuffer br)
    {
        if (br.GetReadableBuff().Count > 0)
        {
            throw new InvalidDataException(SaveBlock.Damaged);
        }
    }

    private static GSWorld LoadStableData(ByteBuffer br, int recordIndex)
    {
        var version = CheckVersion('S', ReadSaveDataVersion(br));

        var sceneId = br.ReadInt16();
        var scene = SceneTmpl.Find(sceneId) ?? throw MissingRow(nameof(SceneTmpl), sceneId);
        var difficulty = br.ReadByte();
        if (difficulty >= GAMECFG.Instance.playerProtectionTime.Length)
        {
            throw new InvalidDataException($"存档的难度[{difficulty}]不存在!");
        }

        var uuid = br.ReadUTF8();
        var world = new GSWorld(scene, recordIndex, difficulty, uuid ?? "")
        {
            isLoading = true,
            dataVersion = version,
        };
        for (var count = br.ReadInt16(); count > 0; count--)
        {
            world.AddForce(GSForce.LoadStableData(br, world));
        }

        for (var count = br.ReadInt16(); count > 0; count--)
        {
            world.AddIsland(GSIsland.LoadStableData(br, world));
        }

        ExpectEnd(br);
        return world;
    }

    private void LoadVolatileData(ByteBuffer br)
    {
        dataVersion = CheckVersion('V', ReadSaveDataVersion(br));

        ReadSummuryData(br);
        SetWorldStartTime(br.ReadInt32());
        actorIdGen = br.ReadInt32();
        LoadForcesAndIslands(br);
        LoadActors(br);
        LoadEntities(br);
        LoadFightData(br);
        varContext.LoadData(br);
        LoadDisasterData(br);
        LoadRewardAdTimes(br);
        LoadContestData(br);
        LoadGatheringTeamData(br);
        superAccelerationLastTime = br.ReadFloat();
        GSFightMgr.UpdateFightId(br.ReadInt32());
        LoadFriendship(br);
        playerForceLogData.Clear();
        playerForceLogData.Decode(br);
        ExpectEnd(br);
    }

    /// <summary>Ties together what was read one by one.</summary>
    private void OnLoadFinish()
    {
        foreach (var force in forces.Values)
        {
            force.OnLoadFinish();
            SetForceName(force.id, force.name);
        }

        foreach (var actor in actors)
        {
            actor.OnLoadFinish();
            SetActorName(actor.id, actor.name);
        }

        entities.ForEach(static entity => entity.OnLoadFinish());
        foreach (var island in islands.Values)
        {
            island.OnLoadFinish();
            SetIslandName(island.id, island.name);
        }

        foreach (var force in forces.Values)
        {
            force.LoadInitExploreTime();
        }

        RestoreFightTeams();
        rankMgr.UpdateAllRank();
        isLoading = false;

        // Who was accepted stands in no save until taken in.
        playerForce?.UpdateAutoRecruitActor();
    }

    internal static InvalidDataException MissingRow(string table, int id) => new($"存档需要的数据[{table} {id}]不存在!");
}
