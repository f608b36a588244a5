using Cangming.Game.Client;
using Cangming.Game.Display;

namespace Cangming.Game.UI;

/// <summary>Shows one island.</summary>
public class IslandDataPanel : DataPanel<IslandData>, DataPool.IIslandDataListener, DataPool.IActorDataListener, DataCache.IActorListDataListener
{
    private const long ResidentFlags = 1L << ActorData._FLAG_STATE | 1L << ActorData._FLAG_REALM;

    /// <summary>Leaves all views for the island on the map.</summary>
    public void ShowIslandFov()
    {
        if (Data is { } island)
        {
            GameScene.Current?.SetLookAtIsland(island.id);
            GameUI.CloseAllView();
        }
    }

    void DataPool.IIslandDataListener.OnUpdated(IslandData data)
    {
        if (data.id == Data?.id)
        {
            Redraw(data);
        }
    }

    // The island's record tells nothing of who is idle, and comes before the news of who has died or moved.
    void DataPool.IActorDataListener.OnUpdated(ActorData data) => RedrawSoon(data.CheckMaskFlag(ActorData._FLAG_ISLANDID)
        || (data.TestMaskValue(ResidentFlags) && DataPool.Instance.TryGetActorData(data.id)?.islandId == Data?.id));

    void DataCache.IActorListDataListener.OnAdded(int id)
    {
    }

    void DataCache.IActorListDataListener.OnUpdated(ActorData updateData)
    {
    }

    void DataCache.IActorListDataListener.OnRemoved(int id) => RedrawSoon();

    protected override void Redraw() => Redraw(1L << IslandData._FLAG_ACTORSCOUNT);
}
