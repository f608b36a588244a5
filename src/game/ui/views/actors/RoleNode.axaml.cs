using Cangming.Engine.UIKit;

namespace Cangming.Game.UI.Views;

/// <summary>A person in <see cref="RoleListView"/>.</summary>
public sealed partial class RoleNode : ScrollItemsViewItem
{
    public RoleNode() => InitializeComponent();

    public ActorData? actor { get; private set; }

    public void SetActor(ActorData data) => actorDataPanel.SetData(actor = data);

    public void OnClicked()
    {
        ActorListView.LeaveList(RoleListView.actorList);
        RoleInfoView.Look(actor!.id);
    }

    protected override void OnItemSourceChanged() => SetActor((ActorData)ItemSource!);

    protected override void OnPointerClick() => OnClicked();
}
