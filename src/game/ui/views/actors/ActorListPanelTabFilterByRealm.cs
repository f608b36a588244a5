namespace Cangming.Game.UI.Views;

/// <summary>Keeps the people of some realms.</summary>
public sealed class ActorListPanelTabFilterByRealm : ActorListPanelTabFilter
{
    public int minRealm { get; set; }

    public int maxRealm { get; set; } = 10;

    public override bool Match(ActorData data) => data.realm >= minRealm && data.realm <= maxRealm;
}
