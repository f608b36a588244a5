using System.Text.Json;

namespace Cangming.Game.Client;

/// <summary>The servers that this version can use, by zone, and the news.</summary>
public sealed class CustomServerlistData
{
    public const string HISTORICAL_ZONE_NAME = "曾经登陆";

    private CustomZoneData? historicalZone;

    private CustomServerlistData(RemoteServerlistData data)
    {
        // A null among them would end the start of the game.
        noticeInfo = [.. (data.notice ?? []).OfType<RemoteNoticeData>()];
        recommendServer = data.recommendServer;
        overrideUpdateABUrl = data.overrideUpdateABUrl;
        zones = [.. (data.servs ?? []).OfType<RemoteServData>().Where(IsForThisVersion).GroupBy(it => it.zone ?? "").Select(it => new CustomZoneData(it.Key, [.. it]))];
    }

    /// <summary>None until the service, or the program's own list, told of servers. The first list of a run stays.</summary>
    public static CustomServerlistData? Instance { get; private set; }

    public RemoteNoticeData[] noticeInfo { get; }

    public short recommendServer { get; }

    public string? overrideUpdateABUrl { get; }

    public CustomZoneData[] zones { get; }

    /// <summary>False when the text is no list of servers.</summary>
    public static bool InitInstanceByJson(string json)
    {
        try
        {
            Instance ??= JsonSerializer.Deserialize(json, AccountJson.Plain.RemoteServerlistData) is { } data ? new CustomServerlistData(data) : null;
        }
        catch (JsonException error)
        {
            Log.Error(error);
        }

        return Instance is not null;
    }

    public RemoteServData? GetServer(short servId) => zones.Select(it => it.GetServer(servId)).FirstOrDefault(it => it is not null);

    public string TryGetServerName(short servId) => GetServer(servId)?.name ?? "";

    public CustomZoneData? GetZone(string? zoneName) =>
        zoneName == HISTORICAL_ZONE_NAME ? GetHistoricalZone() : Array.Find(zones, it => it.name == zoneName && it.name.Length > 0);

    /// <summary>The servers that the player has been on, the last one first.</summary>
    public CustomZoneData? GetHistoricalZone()
    {
        if (historicalZone is null)
        {
            var servs = LoginDataCache.Instance.GetHistoricalLoginedServs().AsEnumerable().Reverse().Select(GetServer).OfType<RemoteServData>().ToArray();
            historicalZone = servs.Length > 0 ? new CustomZoneData(HISTORICAL_ZONE_NAME, servs) : null;
        }

        return historicalZone;
    }

    /// <summary>The newest zone first, and last the one of the past.</summary>
    public List<string> GetShowZoneNameList()
    {
        List<string> names = [.. zones.Select(it => it.name).Reverse()];
        if (GetHistoricalZone() is { } past)
        {
            names.Add(past.name);
        }

        return names;
    }

    internal static void Reset() => Instance = null;

    private static bool IsForThisVersion(RemoteServData server) =>
        Version.TryParse(server.minSupportVersion, out var least) && Version.TryParse(server.maxSupportVersion, out var most)
        && least <= GameVersion.Version && GameVersion.Version <= most;
}
