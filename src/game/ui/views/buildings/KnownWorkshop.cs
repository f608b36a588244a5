using Cangming.Game.Client;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>A building of the family as the window knows it, for the world's own rules of work.</summary>
public sealed class KnownWorkshop(BuildData build) : IWorkshop
{
    public int Money => DataCache.Instance.playerForceData.money;

    public int Reiki => DataPool.Instance.TryGetIslandData(build.islandId)?.reiki ?? 0;

    public int Resource => build.resource;

    public int CountItem(int itemId) => DataPool.Instance.GetForceItemNum(itemId);
}
