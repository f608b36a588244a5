using Cangming.Engine.UIKit;

namespace Cangming.Game.UI.Views;

/// <summary>A candidate in <see cref="SelectRoleListView"/>.</summary>
public sealed partial class SelectRoleNode : ScrollItemsViewItem
{
    public SelectRoleNode() => InitializeComponent();

    public void SetActor(ActorData actor, bool bSelect)
    {
        actorDataPanel.SetData(actor);
        var trade = SelectRoleListView.post?.Trade;
        skill.IsVisible = trade is not null;
        (skillName.Text, skillValue.Text) = (trade?.Name, trade?.PercentOf(actor));
        mark.Opacity = SelectRoleListView.showSelect && bSelect ? 1 : 0;
    }

    protected override void OnItemSourceChanged()
    {
        var actor = (ActorData)ItemSource!;
        SetActor(actor, SelectRoleListView.selectRole.Contains(actor.id));
    }

    protected override void OnPointerClick() => OnClicked();

    private void OnClicked() => SelectRoleListView.Choose(((ActorData)ItemSource!).id);
}
