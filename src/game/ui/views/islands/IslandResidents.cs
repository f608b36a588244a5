using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>Who lives on an island.</summary>
public static class IslandResidents
{
    /// <summary>The family's own people, or on a foreign island those whom the world has named.</summary>
    public static void Fill(List<ActorData> toList, IslandData? island, S2C_LookIsland? lookData)
    {
        toList.Clear();
        toList.AddRange(lookData is null || island?.hostForce == DataCache.Instance.playerForceData.id
            ? DataCache.Instance.GetActorList().Where(it => it.islandId == island?.id)
            : lookData.actors.Select(DataPool.Instance.TryGetActorData).OfType<ActorData>());
    }
}
