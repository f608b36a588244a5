using Cangming.Game.Client;
using Cangming.Game.Display;

namespace Cangming.Game.UI;

/// <summary>Shows one island.</summary>
public class IslandDataPanel : DataPanel<IslandData>, DataPool.IIslandDataListener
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

    protected override void OnEnable()
    {
        DataPool.Instance.AddIslandDataListener(this);
        base.OnEnable();
    }

    protected override void OnDisable()
    {
        DataPool.Instance.RemoveIslandDataListener(this);
        base.OnDisable();
    }
}
