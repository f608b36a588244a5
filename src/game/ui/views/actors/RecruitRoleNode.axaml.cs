using Avalonia.VisualTree;
using Cangming.Engine.UIKit;
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>Somebody who asks to join the family.</summary>
public sealed partial class RecruitRoleNode : ScrollItemsViewItem
{
    public RecruitRoleNode()
    {
        InitializeComponent();
        agree.Click += (_, _) => OnAgreeClicked();
        refuse.Click += (_, _) => OnRefuseClicked();
        link.LinkClicked += _ => ActorListView.LeaveList(this.FindAncestorOfType<RecruitView>()!.waiting);
    }

    public void SetActor(ActorData data) => actorDataPanel.SetData(data);

    protected override void OnItemSourceChanged() => SetActor((ActorData)ItemSource!);

    private void OnAgreeClicked() => Answer(true);

    private void OnRefuseClicked() => Answer(false);

    private void Answer(bool isAccepted) => GameApp.Instance.SendRecruitActor(((ActorData)ItemSource!).id, isAccepted);
}
