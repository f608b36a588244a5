using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>The base of views that concern one person. They follow that person, and close when they are gone.</summary>
public abstract class PersonView : GameView, DataCache.IActorListDataListener
{
    /// <summary>None for the whole family.</summary>
    protected ActorData? Owner { get; set; }

    void DataCache.IActorListDataListener.OnAdded(int id)
    {
    }

    void DataCache.IActorListDataListener.OnUpdated(ActorData updateData) => RedrawSoon(updateData.id == Owner?.id);

    void DataCache.IActorListDataListener.OnRemoved(int id)
    {
        if (id == Owner?.id)
        {
            Close();
        }
    }
}
