using Avalonia.LogicalTree;

namespace Cangming.Game.UI.Views;

/// <summary>A place in the party for a relic.</summary>
public sealed class YiJiViewActorItem : ExploreRoleNode
{
    public YiJiViewActorItem() => Clicked += () => this.FindLogicalAncestorOfType<YiJiView>()?.OnSelectAcotrsClicked(this);

    /// <summary>0 while it is empty.</summary>
    public int actorId => actor?.id ?? 0;

    public void SetActorData(ActorData? data) => SetActor(data);
}
