using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>Lists the people of one army, also when its row in <see cref="ExplorationView"/> shows the next.</summary>
public sealed class Invaders(FightTeamData army) : ActorListView.ICallBack
{
    public string Title => "来犯的人";

    public void GetShowActorList(List<ActorData> toList)
    {
        toList.Clear();
        toList.AddRange(army.actors.Select(it => DataPool.Instance.TryGetActorData(it.actorId)).OfType<ActorData>());
    }

    public void OnClicked(ActorData data) => RoleInfoView.Look(data.id);

    public int MaxSupportSelectCount() => 1;

    public void OnSelectFinishClicked(ActorListView alv)
    {
    }
}
