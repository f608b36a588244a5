namespace Cangming.World;

/// <summary>What the two files of a save hold, in this order; the other half is GSWorld.LoadData.</summary>
partial class GSWorld
{
    private static void WriteSaveDataVersion()
    {
        buf.WriteByte(VersionMark);
        buf.WriteInt16(RECORD_DATA_VERSION);
    }

    /// <summary>What hardly changes during a run.</summary>
    private void SaveStableData()
    {
        buf.Clear();
        WriteSaveDataVersion();
        buf.WriteInt16(tmpl.id);
        buf.WriteByte(difficulty);
        buf.WriteUTF8(uuid);
        buf.WriteInt16(forces.Count);
        foreach (var force in forces.Values)
        {
            force.SaveStableData(buf);
        }

        buf.WriteInt16(islands.Count);
        foreach (var island in islands.Values)
        {
            island.SaveStableData(buf);
        }
    }

    private void SaveVolatileData()
    {
        buf.Clear();
        WriteSaveDataVersion();
        SaveSummuryData();
        buf.WriteInt32(nowWorldTime);
        buf.WriteInt32(actorIdGen);
        SaveForcesAndIslands();
        SaveActors();
        SaveEntities();
        SaveFightData();
        varContext.SaveData(buf);
        SaveDisasterData();
        SaveRewardAdTimes();
        SaveContestData();
        SaveGatheringTeamData();
        buf.WriteFloat(superAccelerationLastTime);
        buf.WriteInt32(GSFightMgr.GetFightId());
        SaveFriendship();
        playerForceLogData.AddMaskFlag(0);
        playerForceLogData.Encode(buf);
    }
}
