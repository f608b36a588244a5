using Cangming.Engine.UIKit;

namespace Cangming.Game.UI.Views;

/// <summary>A tab that keeps some of the people, and tells how many there are.</summary>
public abstract class ActorListPanelTabFilter : TabItem
{
    public string caption { get; set; } = "";

    protected override Type StyleKeyOverride => typeof(TabItem);

    public abstract bool Match(ActorData data);

    public void ShowActorNum(int num) => Content = $"{caption} {num}";
}
