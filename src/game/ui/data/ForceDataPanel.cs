using Cangming.Game.Client;

namespace Cangming.Game.UI;

/// <summary>Shows the player's family.</summary>
public class ForceDataPanel : DataPanel<ForceData>, DataPool.IForceDataListener
{
    void DataPool.IForceDataListener.OnUpdated(ForceData data) => Redraw(data);
}
