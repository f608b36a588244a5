using Cangming.Engine.UIKit;
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>One army in <see cref="ExplorationView"/>.</summary>
public sealed partial class ExplorationNode : ScrollItemsViewItem, ActorListView.ICallBack
{
    private FightTeamData? fight;

    public ExplorationNode()
    {
        InitializeComponent();
        lookBtn.Click += (_, _) => OnLookClicked();
    }

    string ActorListView.ICallBack.Title => "来犯的人";

    public void SetData(FightTeamData? team)
    {
        fight = team;
        if (team is not null)
        {
            actorName.ShowName(team.actors.FirstOrDefault().actorId);
            islandName.ShowName(team.defenseIsland);
            forceName.ShowName(team.attackForce);
            (count.Text, arrival.Text) = ($"{team.actors.Count}", StringConfig.GetTimeString(team.endTime));
        }
    }

    public void OnLookClicked() => GameUI.Open<ActorListView>(this);

    void ActorListView.ICallBack.GetShowActorList(List<ActorData> toList)
    {
        toList.Clear();
        toList.AddRange(fight?.actors.Select(it => DataPool.Instance.TryGetActorData(it.actorId)).OfType<ActorData>() ?? []);
    }

    void ActorListView.ICallBack.OnClicked(ActorData data) => GameUI.ShowActor(data.id);

    int ActorListView.ICallBack.MaxSupportSelectCount() => 1;

    void ActorListView.ICallBack.OnSelectFinishClicked(ActorListView alv)
    {
    }

    protected override void OnItemSourceChanged() => SetData((FightTeamData)ItemSource!);
}
