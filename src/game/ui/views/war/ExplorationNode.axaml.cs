using Cangming.Engine.UIKit;
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>One army in <see cref="ExplorationView"/>.</summary>
public sealed partial class ExplorationNode : ScrollItemsViewItem
{
    private FightTeamData? fight;

    public ExplorationNode()
    {
        InitializeComponent();
        lookBtn.Click += (_, _) => OnLookClicked();
    }

    public void SetData(FightTeamData? team)
    {
        fight = team;
        if (team is not null)
        {
            actorName.ShowName(team.actors.FirstOrDefault().actorId);
            islandName.ShowName(team.defenseIsland);
            forceName.ShowName(team.attackForce);
            defenders.Text = $"{HomeGuard.Count(team.defenseIsland)}";
            (count.Text, arrival.Text) = ($"{team.actors.Count}", StringConfig.GetTimeString(team.endTime));
        }
    }

    public void OnLookClicked()
    {
        if (fight is not null)
        {
            GameUI.Open<ActorListView>(new Invaders(fight));
        }
    }

    protected override void OnItemSourceChanged() => SetData((FightTeamData)ItemSource!);
}
