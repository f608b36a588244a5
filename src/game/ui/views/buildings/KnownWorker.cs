using Cangming.Game.Client;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>A person as the window knows them, for the world's own rules of work.</summary>
public sealed class KnownWorker(ActorData actor) : IWorkLeader
{
    public int Realm => actor.realm;

    // Whose professions are unknown is taken to have them.
    public int GetProduceProfessionId(int id) =>
        GSActor.ProduceProfessionIdToIndex(id) is >= 0 and var craft && craft < actor.produceProfessionId.Count ? actor.produceProfessionId[craft] : int.MaxValue;

    public bool HasItem(int itemId) => DataPool.Instance.IsHaveItem(actor, itemId, 1);

    public bool HasDone(int eventGroup) => actor.completeEvents.Contains(eventGroup);
}
