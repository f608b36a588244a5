using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>The base of views that give orders for a whole island. They are opened with it, and close when it is lost.</summary>
public abstract class OwnIslandView : GameView, DataPool.IIslandDataListener
{
    protected IslandData island { get; private set; } = new();

    public override bool OnBeforeOpen(object? param)
    {
        if (param is not IslandData data)
        {
            return false;
        }

        island = data;
        return true;
    }

    void DataPool.IIslandDataListener.OnUpdated(IslandData data)
    {
        if (data.id == island.id && island.hostForce != DataCache.Instance.playerForceData.id)
        {
            Close();
        }
    }
}
