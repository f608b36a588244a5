namespace Cangming.Game.UI.Views;

/// <summary>The great realms, as tabs and switches name them.</summary>
public static class RealmTiers
{
    public static readonly string[] Names = ["炼气", "筑基", "金丹", "元婴", "化神以上"];

    public static readonly string[] Tabs = ["全部", .. Names];

    /// <summary>Whether a person belongs on that tab; the last takes all above it.</summary>
    public static bool Holds(ActorData actor, int tab) =>
        tab <= 0 || (RoleState.Find(actor.realm) is { } row && tab == Math.Min(row.stateLv, Names.Length));
}
