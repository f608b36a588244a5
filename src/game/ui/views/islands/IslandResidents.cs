using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>Lists who lives on an island, also when the view that opened the list shows the next one.</summary>
public sealed class IslandResidents(IslandData? island, S2C_LookIsland? lookData) : ActorListView.ICallBack
{
    public string Title => "岛上的人";

    /// <summary>The family's own people, or on a foreign island those whom the world has named.</summary>
    public void GetShowActorList(List<ActorData> toList)
    {
        toList.Clear();
        toList.AddRange(lookData is null || island?.hostForce == DataCache.Instance.playerForceData.id
            ? DataCache.Instance.GetActorList().Where(it => it.islandId == island?.id)
            : lookData.actors.Select(DataPool.Instance.TryGetActorData).OfType<ActorData>());
    }

    public void OnClicked(ActorData data) => RoleInfoView.Look(data.id);

    public int MaxSupportSelectCount() => 1;

    public void OnSelectFinishClicked(ActorListView alv)
    {
    }
}
