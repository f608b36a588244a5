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
        new(nameof(BuildGradeView)) { Param = () => Workshop },
        new(nameof(BuildGradeView), "pills") { Param = () => OfKind(5) },
        new(nameof(BuildGradeView), "stall") { Param = () => OfKind(17) },
        new(nameof(BuildGradeView), "tip") { Param = () => OfKind(18), Then = _ => Tip.Show("灵石-3000、青桅木-24", 3) },
        new(nameof(SelectProduceView)) { Param = () => ChooseFor(Workshop) },
        new(nameof(SelectProduceView), "pills") { Param = () => ChooseFor(OfKind(5)) },
    ];

    private static object? ChooseFor(BuildData build)
    {
        SelectProduceView.SetData(ProduceChoice.RecipesOf(BuildingInfo.Find(build.typeId)!), null, build);
        SelectProduceView.SetActorId(Leader.id);
        return null;
    }

    private static BuildData OfKind(int kind) => Home.builds.Find(it => BuildingKind.Of(it.typeId) == kind) ?? Workshop;
}
