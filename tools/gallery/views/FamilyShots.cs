/*
 * Describes how the views of the family, its offices, work, buffs and islands are opened for
 * photographs. Shot.All creates the class by reflection and collects its list. The lambdas run
 * only when a shot is taken, so they choose people and islands from the loaded game: Param or Show
 * while opening, Then once the open view has settled.
 */
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using static Cangming.Gallery.Subjects;

namespace Cangming.Gallery;

sealed class FamilyShots : IShots
{
    /// <summary>
    /// Shots whose view depends on data pass a lambda rather than a value, because this list is
    /// built before any particular family is loaded.
    /// </summary>
    public IEnumerable<Shot> Shots =>
    [
        new(nameof(FamilyView)),
        new(nameof(FamilyView), "marriage")
        {
            Then = _ =>
            {
                var marriage = GameUI.FindView<FamilyView>()!.assignMarriagePanel;
                marriage.Show();
                // With no man among the members this passes null, and the panel opens without a
                // chosen actor.
                marriage.SetManActor(Members.FirstOrDefault(it => it.sex == GSConstants.ES_Man));
            },
        },
        new(nameof(PositionView)),
        new(nameof(PositionView), "editor") { Then = _ => GameUI.FindView<PositionView>()!.OnSetClicked(11) },
        new(nameof(RoleListView)),
        new(nameof(WorkView)),
        new(nameof(BuffView)) { Param = () => Members.MaxBy(it => it.buffs.Count) },
        new(nameof(IslandListView)),
        new(nameof(IslandView)) { Param = () => Newest },
        new(nameof(IslandView), "foreign")
        {
            Show = () => GameIsland.LookIslandInfo(Islands.Where(it => it.hostForce != Family.id).MaxBy(it => it.actorsCount)!.id),
        },
        new(nameof(WeirenView)) { Param = () => Newest },
    ];

    /// <summary>
    /// Read from the pool at each use, foreign islands included, so callers filter by hostForce.
    /// </summary>
    private static IEnumerable<IslandData> Islands => DataPool.Instance.GetIslandMap().Values;

    /// <summary>Not the home, if the family has another.</summary>
    private static IslandData Newest => Islands.LastOrDefault(it => it.hostForce == Family.id && it != Home) ?? Home;
}
