using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>The row's buttons. A picker keeps the building it was opened for: the row may show another when it answers.</summary>
partial class ProduceTeamNode
{
    public List<ActorData> CheckActorList(int selectId) => BuildTeam.CheckActorList(build, selectId);

    public void SelectActor(int index) => BuildTeam.SelectActor(build, index);

    public void OnSelectClicked0() => SelectActor(0);

    public void OnSelectClicked1() => SelectActor(1);

    public void OnSelectClicked2() => SelectActor(2);

    public void OnAutoSelectClicked()
    {
        if (Row is { } row)
        {
            BuildTeam.AutoSelect(build, row);
        }
    }

    public void OnAutoUnSelectClicked()
    {
        for (var place = 0; place < actorNodes.Length; place++)
        {
            GameApp.Instance.SendChangeBuildTeamActor(build.islandId, build.buildId, place, 0);
        }
    }

    public void OnProduceClicked()
    {
        if (Row is { } row)
        {
            ProduceChoice.OnProduceClicked(build, row);
        }
    }

    public void OnStartClicked()
    {
        if (data is not null)
        {
            GameApp.Instance.SendChangeBuildTeamStart(build.islandId, build.buildId, !data.start);
        }
    }
}
