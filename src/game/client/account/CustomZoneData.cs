/*
 * Groups the servers of one zone and finds one by id, or null when none matches.
 */
namespace Cangming.Game.Client;

/// <summary>Servers that belong together.</summary>
public sealed record CustomZoneData(string name, RemoteServData[] servs)
{
    public RemoteServData? GetServer(short servId) => Array.Find(servs, it => it.id == servId);
}
