namespace Cangming.World;

/// <summary>The smaller parts of a save: how each is written, and read again.</summary>
partial class GSWorld
{
    private void SaveFightData()
    {
        buf.WriteInt16(mapFight.Count);
        foreach (var team in mapFight.Values)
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

    private void LoadFightData(ByteBuffer br)
    {
        for (var count = br.ReadInt16(); count > 0; count--)
        {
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
            UpdateFightTeamEndTime(team);
            UpdateFightTeamCreateId(team.id);
            mapFight[team.id] = team;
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

    private void LoadDisasterData(ByteBuffer br)
    {
        var id = br.ReadInt16();
        if (id == 0)
        {
            return;
        }

        var endTime = br.ReadInt32();
        if (nowWorldTime < endTime && DisasterTmpl.Find((short)id) is { } row)
        {
            disaster = new GSDisaster(row, endTime);
        }
    }

    private void SaveRewardAdTimes()
    {
        buf.WriteInt32((lastTimeChangeRewardAdPlayedTimes - _REF_TIME).Days);
        buf.WriteIntFixedArray(rewardAdPlayedTimes);
    }

    private void LoadRewardAdTimes(ByteBuffer br)
    {
        lastTimeChangeRewardAdPlayedTimes = _REF_TIME.AddDays(br.ReadInt32());
        br.ReadIntFixedArray(rewardAdPlayedTimes);
    }

    private void SaveContestData()
    {
        buf.WriteInt16(contestMgr.contestMap.Count);
        foreach (var contest in contestMgr.contestMap.Values)
        {
            buf.WriteInt32(contest.id);
            buf.WriteInt32(contest.time);
            buf.WriteInt16(contest.joinForce.Count);
            foreach (var (forceId, join) in contest.joinForce)
            {
                buf.WriteInt32(forceId);
                buf.WriteByte(join);
            }
        }
    }

    private void LoadContestData(ByteBuffer br)
    {
        for (var count = br.ReadInt16(); count > 0; count--)
        {
            var id = br.ReadInt32();
            var time = br.ReadInt32();

            // One that the game no longer knows is read past.
            var contest = ActivityTmpl.Find(id) is { } row ? new GSContest(row) { time = time } : null;
            for (var joined = br.ReadInt16(); joined > 0; joined--)
            {
                var forceId = br.ReadInt32();
                var join = br.ReadByte();
                contest?.joinForce[forceId] = join;
            }

            if (contest != null)
            {
                contestMgr.contestMap[id] = contest;
            }
        }
    }

    private void SaveGatheringTeamData()
    {
        buf.WriteInt16(gatheringTeamList.Count);
        foreach (var team in gatheringTeamList)
        {
            team.SaveData(buf);
        }
    }

    private void LoadGatheringTeamData(ByteBuffer br)
    {
        for (var count = br.ReadInt16(); count > 0; count--)
        {
            if (GSGatheringTeam.LoadData(br, this) is { } team)
            {
                gatheringTeamList.Add(team);
            }
        }
    }

    private void SaveFriendship()
    {
        buf.WriteInt32(forcesFriendship.Count);
        foreach (var (pair, value) in forcesFriendship)
        {
            buf.WriteInt32(pair);
            buf.WriteNarrowShort(value);
        }
    }

    private void LoadFriendship(ByteBuffer br)
    {
        for (var count = br.ReadInt32(); count > 0; count--)
        {
            var pair = br.ReadInt32();
            forcesFriendship[pair] = br.ReadShort();
        }
    }
}
