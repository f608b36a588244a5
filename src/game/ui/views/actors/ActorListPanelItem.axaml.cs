using Avalonia.VisualTree;
using Cangming.Engine.UIKit;
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>A person in <see cref="ActorListView"/>.</summary>
public sealed partial class ActorListPanelItem : ScrollItemsViewItem
{
    private ActorData? mActorData;

    public ActorListPanelItem()
    {
        InitializeComponent();
        unset.Click += (_, _) => OnUnsetClicked();
    }

    private bool IsAtWork => mActorData?.state is >= GSConstants.EAST_BuildWorkStart and <= GSConstants.EAST_BuildWorkEnd;

    protected override void OnItemSourceChanged()
    {
        mActorData = (ActorData)ItemSource!;
        dataPanel.SetData(mActorData);
        npc.IsVisible = mActorData.forceId != DataCache.Instance.playerForceData.id;
        ShowUnset();
    }

    internal void ShowUnset() => unset.IsVisible = IsAtWork && !npc.IsVisible;

    protected override void OnPointerClick()
    {
        if (mActorData is { } actor && this.FindAncestorOfType<ActorListView>() is { } view)
        {
            view.OnRowClicked(actor);
            OnSelectedChanged(view.selectedActors.Contains(actor.id));
        }
    }

    private void OnUnsetClicked()
    {
        if (IsAtWork)
        {
            GameApp.Instance.Send(new C2S_UnsetActorProduce { actorId = mActorData!.id });
            unset.IsVisible = false;
        }
    }
}
