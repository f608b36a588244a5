using Cangming.Game.Client;
using Cangming.Game.Display;

namespace Cangming.Game.UI;

/// <summary>Shows one island.</summary>
public class IslandDataPanel : DataPanel<IslandData>, DataPool.IIslandDataListener, DataPool.IActorDataListener
{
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

    // The island's record tells nothing of who is idle.
    void DataPool.IActorDataListener.OnUpdated(ActorData data)
    {
        RedrawSoon(data.CheckMaskFlag(ActorData._FLAG_STATE) && DataPool.Instance.TryGetActorData(data.id)?.islandId == Data?.id);
    }

    protected override void Redraw() => Redraw(1L << IslandData._FLAG_ACTORSCOUNT);
}
