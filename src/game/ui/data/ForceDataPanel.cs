using Cangming.Game.Client;

namespace Cangming.Game.UI;

/// <summary>Shows the player's family.</summary>
public class ForceDataPanel : DataPanel<ForceData>, DataPool.IForceDataListener, DataCache.IActorListDataListener
{
    void DataPool.IForceDataListener.OnUpdated(ForceData data) => Redraw(data);

    void DataCache.IActorListDataListener.OnAdded(int id)
    {
    }

    // The family's level is that of its members: the record only counts them, and comes before the news of a death.
    void DataCache.IActorListDataListener.OnUpdated(ActorData updateData) => RedrawSoon(updateData.CheckMaskFlag(ActorData._FLAG_REALM));

    void DataCache.IActorListDataListener.OnRemoved(int id) => RedrawSoon();

    protected override void Redraw() => Redraw(1L << ForceData._FLAG_ACTORSCOUNT);
}
