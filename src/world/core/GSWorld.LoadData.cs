/*
 * Rebuilds a world from the two files of a slot. The stable file comes first and creates the
 * forces and islands; the volatile file, if there is one, then fills these by id and adds actors,
 * entities, fights and the rest. OnLoadFinish finally links the objects, registers their names and
 * ends the loading state. The formats carry no field names, so every read must keep the order and
 * width in which the data was written. The list of slots reads only the summary at the start of
 * the volatile file.
 */
namespace Cangming.World;

/// <summary>How a saved world comes back; the other half is GSWorld.SaveData.</summary>
partial class GSWorld
{
    /// <summary>
    /// Upper limit of what the list of slots reads from a file; version and summary have to fit
    /// into it.
    /// </summary>
    private const int SummaryBytes = 256;

    /// <summary>Whoever and whatever joins now was there before: nothing happens because of it.</summary>
    public bool isLoading { get; private set; }

    /// <summary>
    /// The world of a slot, or null when the slot has none. Files that are damaged or of another version end in an
    /// exception whose message tells the player; they stay where they are.
    /// </summary>
    public static GSWorld? Load(string dirPath, int recordIndex)
    {
        var slot = new SaveSlot(dirPath, recordIndex);
        // The stable file decides whether a slot is used; a missing volatile file is accepted, and
        // the world then has only its stable half.
        if (!slot.HasStable)
        {
            return null;
        }

        ByteBuffer stable = Reader(slot.ReadStable());
        ByteBuffer? changing = slot.HasVolatile ? Reader(slot.ReadVolatile()) : null;
        GSWorld world;
        try
        {
            world = LoadStableData(stable, recordIndex);
            if (changing != null)
            {
                world.LoadVolatileData(changing);
            }
        }
        catch (Exception e) when (e is not (SaveVersionException or InvalidDataException))
        {
            // Reading past the end or a bad value can throw almost anything, so it is turned into
            // one message for the player with the cause kept inside. The two excepted kinds
            // already carry such a message.
            throw new InvalidDataException(SaveBlock.Damaged, e);
        }

        // Links are made only after both halves are read, because objects may refer to others that
        // come later in the files.
        world.OnLoadFinish();
        world.defaultSaveRecordDirPath = dirPath;
        return world;
    }

    private static ByteBuffer Reader(byte[] bytes) => new(bytes, 0, bytes.Length);

    /// <summary>Refuses a file that was cut short or holds more than it should.</summary>
    private static void ExpectEnd(ByteBuffer br)
    {
        if (br.GetReadableBuff().Count > 0)
        {
            throw new InvalidDataException(SaveBlock.Damaged);
        }
    }

    private static int ReadSaveDataVersion(ByteBuffer br)
    {
        // A marked file holds the mark and then a 16-bit version. Without the mark the byte
        // belongs to the data, so the reader goes back to the start and the version counts as 0.
        if (br.Length > 0 && br.ReadByte() == VersionMark)
        {
            return br.ReadInt16();
        }

        br.Seek(0);
        return 0;
    }

    private static GSWorld LoadStableData(ByteBuffer br, int recordIndex)
    {
        int version = ReadSaveDataVersion(br);
        if (version < MIN_SURPPORT_RECORD_DATA_VERSION)
        {
            throw new SaveVersionException($"存档S数据版本[{version}]不支持!");
        }

        int sceneId = br.ReadInt16();
        SceneTmpl scene = SceneTmpl.Find(sceneId) ?? throw MissingRow(nameof(SceneTmpl), sceneId);
        byte difficulty = br.ReadByte();
        // The difficulty must be an index into playerProtectionTime: with 3 entries, 0 to 2 pass
        // and 3 is refused.
        if (difficulty >= GAMECFG.Instance.playerProtectionTime.Length)
        {
            throw new InvalidDataException($"存档的难度[{difficulty}]不存在!");
        }

        string? uuid = br.ReadUTF8();
        // A save without a uuid marks the stable half as changed. isLoading is set before the
        // first force or island is read, so that their joining counts as a return and not as news.
        var world = new GSWorld(scene, recordIndex, difficulty, uuid ?? "")
        {
            isStableDataDirty = string.IsNullOrEmpty(uuid),
            isLoading = true,
        };
        // Forces are in the world before the first island is read, and both before the volatile
        // half looks them up by id.
        for (int count = br.ReadInt16(); count > 0; count--)
        {
            world.AddForce(GSForce.LoadStableData(br, world));
        }

        for (int count = br.ReadInt16(); count > 0; count--)
        {
            world.AddIsland(GSIsland.LoadStableData(br, world));
        }

        ExpectEnd(br);
        return world;
    }

    private void LoadVolatileData(ByteBuffer br)
    {
        int version = ReadSaveDataVersion(br);
        if (version < MIN_SURPPORT_RECORD_DATA_VERSION)
        {
            throw new SaveVersionException($"存档V数据版本[{version}]不支持!");
        }

        // Decoded only to move the reader past the summary; its values are not used here.
        new RecorderSummuryData().Decode(br);
        SetWorldStartTime(br.ReadInt32());
        actorIdGen = br.ReadInt32();
        for (int count = br.ReadInt16(); count > 0; count--)
        {
            // The force must be known from the stable file. Without it the length of its record is
            // unknown, so the rest could not be read either.
            int forceId = br.ReadInt16();
            (GetForce(forceId) ?? throw MissingRow(nameof(GSForce), forceId)).LoadVolatileData(br);
        }

        for (int count = br.ReadInt16(); count > 0; count--)
        {
            int islandId = br.ReadInt16();
            (GetIsland(islandId) ?? throw MissingRow(nameof(GSIsland), islandId)).LoadVolatileData(br);
        }

        for (int count = br.ReadInt16(); count > 0; count--)
        {
            // A record that yields no actor is dropped, and reading goes on with the next.
            if (GSActor.LoadData(br, this) is { } actor)
            {
                AddActor(actor);
                // Keeps new ids above every loaded one: a saved counter of 40 and an actor 57 give
                // 57.
                actorIdGen = Math.Max(actorIdGen, actor.id);
            }
        }

        entityIdGen = br.ReadInt16();
        for (int count = br.ReadInt16(); count > 0; count--)
        {
            if (GSEntity.LoadData(br, this) is { } entity)
            {
                entities.Add(entity);
                entityIdGen = Math.Max(entityIdGen, entity.id);
            }
        }

        LoadFightData(br);
        varContext.LoadData(br);
        LoadDisasterData(br);
        LoadRewardAdTimes(br);
        LoadContestData(br);
        for (int count = br.ReadInt16(); count > 0; count--)
        {
            if (GSGatheringTeam.LoadData(br, this) is { } team)
            {
                gatheringTeamList.Add(team);
            }
        }

        // From here to the end come single values and the friendships, still in the order of the
        // file.
        superAccelerationLastTime = br.ReadFloat();
        GSFightMgr.UpdateFightId(br.ReadInt32());
        for (int count = br.ReadInt32(); count > 0; count--)
        {
            int pair = br.ReadInt32();
            // The key is already packed as TryGetPair makes it, so the value is stored directly
            // without passing through Change.
            forcesFriendship[pair] = br.ReadShort();
        }

        playerForceLogData.Clear();
        playerForceLogData.Decode(br);
        // Bytes left over mean that some read above did not match the file, which is treated as
        // damage.
        ExpectEnd(br);
    }

    private void LoadFightData(ByteBuffer br)
    {
        for (int count = br.ReadInt16(); count > 0; count--)
        {
            // An object initializer runs its reads from top to bottom, so the order of these lines
            // is the order in the file and must not be rearranged.
            var team = new GSFightTeamData
            {
                id = br.ReadInt32(),
                selfIslandId = br.ReadInt32(),
                otherIslandId = br.ReadInt32(),
                otherEntityId = br.ReadInt32(),
                destX = br.ReadInt32(),
                destZ = br.ReadInt32(),
                costTime = br.ReadInt32(),
                needTime = br.ReadInt32(),
                isBack = br.ReadBoolean(),
                isAttack = br.ReadBoolean(),
            };
            br.ReadIntList(team.actorList);
            // The end time is not read but worked out, so the team's other fields have to be
            // filled first.
            UpdateFightTeamEndTime(team);
            UpdateFightTeamCreateId(team.id);
            mapFight[team.id] = team;
        }
    }

    private void LoadDisasterData(ByteBuffer br)
    {
        int id = br.ReadInt16();
        // An id of 0 stands for no disaster, and no end time follows it in the file.
        if (id == 0)
        {
            return;
        }

        int endTime = br.ReadInt32();
        // The end time is read before this test, so the reader stands right even when the disaster
        // is over or its row is gone and nothing is restored.
        if (nowWorldTime < endTime && DisasterTmpl.Find((short)id) is { } row)
        {
            disaster = new GSDisaster(row, endTime);
        }
    }

    private void LoadRewardAdTimes(ByteBuffer br)
    {
        // The day is saved as a number of days after _REF_TIME: 31 gives 1 February 2022. Counts
        // of an older day are cleared at their first use.
        lastTimeChangeRewardAdPlayedTimes = _REF_TIME.AddDays(br.ReadInt32());
        br.ReadIntFixedArray(rewardAdPlayedTimes);
    }

    private void LoadContestData(ByteBuffer br)
    {
        for (int count = br.ReadInt16(); count > 0; count--)
        {
            int id = br.ReadInt32();
            // A contest cannot exist without its row, so a missing one ends the load, unlike a
            // missing disaster row.
            ActivityTmpl row = ActivityTmpl.Find(id) ?? throw MissingRow(nameof(ActivityTmpl), id);
            var contest = new GSContest(row) { time = br.ReadInt32() };
            for (int joined = br.ReadInt16(); joined > 0; joined--)
            {
                int forceId = br.ReadInt32();
                contest.joinForce[forceId] = br.ReadByte();
            }

            contestMgr.contestMap[id] = contest;
        }
    }

    /// <summary>Ties together what was read one by one.</summary>
    private void OnLoadFinish()
    {
        // Names are registered here because loading sets them on the objects without going through
        // the naming methods.
        foreach (GSForce force in forces.Values)
        {
            force.OnLoadFinish();
            SetForceName(force.id, force.name);
        }

        foreach (GSActor actor in actors)
        {
            actor.OnLoadFinish();
            SetActorName(actor.id, actor.name);
        }

        foreach (GSEntity entity in entities)
        {
            entity.OnLoadFinish();
        }

        foreach (GSIsland island in islands.Values)
        {
            island.OnLoadFinish();
            SetIslandName(island.id, island.name);
        }

        // A second pass over the forces, since this step waits until actors, entities and islands
        // have finished as well.
        foreach (GSForce force in forces.Values)
        {
            force.LoadInitExploreTime();
        }

        RestoreFightTeams();
        // The ranks are not saved; they are counted again once forces, islands and actors are
        // linked.
        rankMgr.UpdateAllRank();
        // Cleared last, so that everything above still runs as loading.
        isLoading = false;
    }

    internal static InvalidDataException MissingRow(string table, int id) => new($"存档需要的数据[{table} {id}]不存在!");

    /// <summary>What the list of slots shows; null when the file cannot be read.</summary>
    public static string? LoadOnlySummaryData(string dirPath, int recordIndex)
    {
        try
        {
            byte[] bytes = new SaveSlot(dirPath, recordIndex).ReadVolatileStart(SummaryBytes);
            // An empty result gets a text of its own, while null is kept for a read that threw.
            if (bytes.Length == 0)
            {
                return "存档数据错误!";
            }

            var br = Reader(bytes);
            // Follows the opening of LoadVolatileData, version and then summary; a change to one
            // has to be made in the other.
            int version = ReadSaveDataVersion(br);
            if (version < MIN_SURPPORT_RECORD_DATA_VERSION)
            {
                return "存档数据不兼容!";
            }

            var summary = new RecorderSummuryData();
            summary.Decode(br);
            return GetSummaryDataInfo(summary, version);
        }
        catch (Exception e)
        {
            Logger.Error(e);
            return null;
        }
    }

    public static string GetSummaryDataInfo(RecorderSummuryData data, int dataVersion)
    {
        // Without a name the whole part about the person is left out, and the text starts with the
        // progress.
        string who = string.IsNullOrEmpty(data.name)
            ? ""
            : $"角色:{data.name},年龄:{data.age},境界:{RoleState.GetRealm(data.realm)?.stateName},";
        // worldTime counts periods from 0, with three to a month, and years and months are shown
        // from 1: a remainder of 4 gives 4 / 3 + 1 = month 2.
        int year = data.worldTime / PeriodsOfYear + 1;
        int month = data.worldTime % PeriodsOfYear / 3 + 1;
        return $"{who}进度:第{year}年{month}月,数据版本:{dataVersion},存档时间:{DateTime.FromBinary(data.realTime):yyyy-MM-dd HH:mm:ss}";
    }
}
