/*
 * Lists the photographs of the island and building views, with a second name where a view is taken
 * more than once. Param is a delegate, so a subject such as Home is looked up only when the shot
 * asks for it. Arrange gets the world to change, as RunDry does, and Then acts on the view, as
 * OpenList does.
 */
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using Cangming.World;
using static Cangming.Gallery.Subjects;

namespace Cangming.Gallery;

sealed class BuildingShots : IShots
{
    public IEnumerable<Shot> Shots =>
    [
        new(nameof(IslandDetailView)) { Param = () => Home },
        new(nameof(IslandDetailView), "dry") { Arrange = RunDry, Param = () => Home, Then = _ => OpenList() },
        new(nameof(BuildGradeView)) { Param = () => Workshop },
        new(nameof(BuildGradeView), "pills") { Param = () => OfKind(5) },
        new(nameof(BuildGradeView), "quiet") { Param = () => OfKind(20) },
        new(nameof(BuildGradeView), "stall") { Param = () => OfKind(17) },
        new(nameof(BuildGradeView), "tip") { Param = () => OfKind(18), Then = _ => Tip.Show("灵石-3000、青桅木-24", 3) },
        new(nameof(BuildGradeView), "dry") { Arrange = RunDry, Param = () => OfKind(18) },
        new(nameof(IslandView), "dry") { Arrange = RunDry, Param = () => Home },
        new(nameof(SelectProduceView)) { Param = () => ChooseFor(Workshop) },
        new(nameof(SelectProduceView), "pills") { Param = () => ChooseFor(OfKind(5)) },
    ];

    private static void RunDry(GSWorld world)
    {
        var home = world.playerForce!.GetHomeCenterIsland()!;
        // Takes away exactly what is there, which leaves 0.
        home.AddReiki(-home.reiki);
    }

    /// <summary>On the page whose buildings need more than stones.</summary>
    private static void OpenList()
    {
        var view = GameUI.FindView<IslandDetailView>()!;
        view.ToggleBuildings();
        view.pages.SelectedIndex = 3;
    }

    private static object? ChooseFor(BuildData build)
    {
        // This view takes its data through static calls, so they are made while the parameter is
        // asked for, and the parameter itself is null.
        SelectProduceView.SetData(ProduceChoice.RecipesOf(BuildingInfo.Find(build.typeId)!), null, build);
        SelectProduceView.SetActorId(Leader.id);
        return null;
    }

    /// <summary>
    /// A home without such a building gives the Workshop, so the shot still has a subject.
    /// </summary>
    private static BuildData OfKind(int kind) => Home.builds.Find(it => BuildingKind.Of(it.typeId) == kind) ?? Workshop;
}
