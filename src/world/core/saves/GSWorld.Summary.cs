namespace Cangming.World;

/// <summary>What the list of slots shows without loading a world.</summary>
partial class GSWorld
{
    private const int SummaryBytes = 64;

    private void SaveSummuryData()
    {
        var leader = playerForce?.ActorLeader;
        new RecorderSummuryData
        {
            name = leader?.name ?? "",
            age = Narrow.ToShort(leader?.age ?? 0),
            realm = Narrow.ToByte(leader?.realm ?? 0),
            worldTime = nowWorldTime,
            realTime = DateTime.Now.ToBinary(),
        }.Encode(buf);
    }

    /// <summary>What the list of slots shows; null when the file cannot be read.</summary>
    public static string? LoadOnlySummaryData(string dirPath, int recordIndex, bool isPrevious = false)
    {
        try
        {
            byte[] bytes = [.. new SaveSlot(dirPath, recordIndex).Read(isPrevious)!.Volatile!.Take(SummaryBytes)];
            if (bytes.Length == 0)
            {
                return "存档数据错误!";
            }

            var br = Reader(bytes);
            var version = ReadSaveDataVersion(br);
            if (version < MIN_SURPPORT_RECORD_DATA_VERSION)
            {
                return "存档数据不兼容!";
            }

            if (version > RECORD_DATA_VERSION)
            {
                return SavedByNewerGame;
            }

            return GetSummaryDataInfo(ReadSummuryData(br), version);
        }
        catch (Exception e)
        {
            Logger.Error(e);
            return null;
        }
    }

    public static string GetSummaryDataInfo(RecorderSummuryData data, int dataVersion)
    {
        var who = string.IsNullOrEmpty(data.name)
            ? ""
            : $"角色:{data.name},年龄:{data.age},境界:{RoleState.GetRealm(data.realm)?.stateName},";
        var year = data.worldTime / PeriodsOfYear + 1;
        var month = data.worldTime % PeriodsOfYear / 3 + 1;
        return $"{who}进度:第{year}年{month}月,数据版本:{dataVersion},存档时间:{DateTime.FromBinary(data.realTime):yyyy-MM-dd HH:mm:ss}";
    }
}
