namespace Cangming.World;

/// <summary>What the two files of a save hold, in this order; the other half is GSWorld.LoadData.</summary>
partial class GSWorld
{
    private const byte VersionMark = 0xFF;

    private void BeginFile()
    {
        buf.Clear();
        buf.WriteByte(VersionMark);
        buf.WriteInt16(RECORD_DATA_VERSION);
    }

    /// <summary>What hardly changes during a run.</summary>
    private void SaveStableData()
    {
        BeginFile();
        buf.WriteInt16(tmpl.id);
        buf.WriteByte(difficulty);
        buf.WriteUTF8(uuid);
        buf.WriteInt16(forces.Count);
        foreach (GSForce force in forces.Values)
        {
            force.SaveStableData(buf);
        }

        buf.WriteInt16(islands.Count);
        foreach (GSIsland island in islands.Values)
        {
            island.SaveStableData(buf);
        }
    }

    private void SaveVolatileData()
    {
        BeginFile();
        SaveSummuryData();
        buf.WriteInt32(nowWorldTime);
        buf.WriteInt32(actorIdGen);
        buf.WriteInt16(forces.Count);
        foreach (GSForce force in forces.Values)
        {
            buf.WriteInt16(force.id);
            force.SaveVolatileData(buf);
        }

        buf.WriteInt16(islands.Count);
        foreach (GSIsland island in islands.Values)
        {
            buf.WriteInt16(island.id);
            island.SaveVolatileData(buf);
        }

        // The dead stay in the list until the next period.
        buf.WriteInt16(actors.Count(static it => !it.IsDead));
        for (int i = actors.Count - 1; i >= 0; i--)
        {
            if (!actors[i].IsDead)
            {
                actors[i].SaveData(buf);
            }
        }

        buf.WriteNarrowUnsigned(entityIdGen);
        buf.WriteInt16(entities.Count);
        for (int i = entities.Count - 1; i >= 0; i--)
        {
            entities[i].SaveData(buf);
        }

        SaveFightData();
        varContext.SaveData(buf);
        SaveDisasterData();
        SaveRewardAdTimes();
        SaveContestData();
        buf.WriteInt16(gatheringTeamList.Count);
        foreach (GSGatheringTeam team in gatheringTeamList)
        {
            team.SaveData(buf);
        }

        buf.WriteFloat(superAccelerationLastTime);
        buf.WriteInt32(GSFightMgr.fightId);
        buf.WriteInt32(forcesFriendship.Count);
        foreach ((int pair, int value) in forcesFriendship)
        {
            buf.WriteInt32(pair);
            buf.WriteNarrowShort(value);
        }

        playerForceLogData.AddMaskFlag(0);
        playerForceLogData.Encode(buf);
    }

    /// <summary>What the list of slots shows without loading the world.</summary>
    private void SaveSummuryData()
    {
        GSActor? leader = playerForce?.ActorLeader;
        new RecorderSummuryData
        {
            name = leader?.name ?? "",
            age = Narrow.ToShort(leader?.age ?? 0),
            realm = Narrow.ToByte(leader?.realm ?? 0),
            worldTime = nowWorldTime,
            realTime = DateTime.Now.ToBinary(),
        }.Encode(buf);
    }

    private void SaveFightData()
    {
        buf.WriteInt16(mapFight.Count);
        foreach (GSFightTeamData team in mapFight.Values)
        {
            UpdateFightTeamCostTime(team);
            buf.WriteInt32(team.id);
            buf.WriteInt32(team.selfIslandId);
            buf.WriteInt32(team.otherIslandId);
            buf.WriteInt32(team.otherEntityId);
            buf.WriteInt32(team.destX);
            buf.WriteInt32(team.destZ);
            buf.WriteInt32(team.costTime);
            buf.WriteInt32(team.needTime);
            buf.WriteBoolean(team.isBack);
            buf.WriteBoolean(team.isAttack);
            buf.WriteIntList(team.actorList);
        }
    }

    private void SaveDisasterData()
    {
        buf.WriteInt16(disaster?.tmpl.id ?? 0);
        if (disaster != null)
        {
            buf.WriteInt32(disaster.endTime);
        }
    }

    private void SaveRewardAdTimes()
    {
        buf.WriteInt32((lastTimeChangeRewardAdPlayedTimes - _REF_TIME).Days);
        buf.WriteIntFixedArray(rewardAdPlayedTimes);
    }

    private void SaveContestData()
    {
        buf.WriteInt16(contestMgr.contestMap.Count);
        foreach (GSContest contest in contestMgr.contestMap.Values)
        {
            buf.WriteInt32(contest.id);
            buf.WriteInt32(contest.time);
            buf.WriteInt16(contest.joinForce.Count);
            foreach ((int forceId, byte join) in contest.joinForce)
            {
                buf.WriteInt32(forceId);
                buf.WriteByte(join);
            }
        }
    }
}
