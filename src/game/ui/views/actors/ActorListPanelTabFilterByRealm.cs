using Cangming.Engine.UIKit;

namespace Cangming.Game.UI.Views;

/// <summary>A tab that keeps the people of some realms, and tells how many there are.</summary>
public sealed class ActorListPanelTabFilterByRealm : TabItem
{
    public string caption { get; set; } = "";

    public int minRealm { get; set; }

    public int maxRealm { get; set; } = 10;

    protected override Type StyleKeyOverride => typeof(TabItem);

    public bool Match(ActorData data) => data.realm >= minRealm && data.realm <= maxRealm;

    public void ShowActorNum(int num) => Content = $"{caption} {num}";
}
