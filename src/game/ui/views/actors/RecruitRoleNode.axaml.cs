using Avalonia.Interactivity;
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

        // By the second press of a double click, the next one stands here.
        refuse.AddHandler(PointerPressedEvent, (_, e) => e.Handled = e.ClickCount % 2 == 0, RoutingStrategies.Tunnel);
    }

    public void SetActor(ActorData data) => actorDataPanel.SetData(data);

    protected override void OnItemSourceChanged() => SetActor((ActorData)ItemSource!);

    private void OnAgreeClicked() => Answer(true);

    private void OnRefuseClicked() => Answer(false);

    private void Answer(bool isAccepted) => GameApp.Instance.SendRecruitActor(((ActorData)ItemSource!).id, isAccepted);
}
