using Cangming.Game.UI.Views;
using static Cangming.Gallery.Subjects;

namespace Cangming.Gallery;

sealed class BuildingShots : IShots
{
    public IEnumerable<Shot> Shots =>
    [
        new(nameof(IslandDetailView)) { Param = () => Home },
        new(nameof(BuildGradeView)) { Param = () => Workshop },
        new(nameof(SelectProduceView))
        {
            Param = () =>
            {
                SelectProduceView.SetData(ProduceChoice.RecipesOf(BuildingInfo.Find(Workshop.typeId)!), null, Workshop);
                SelectProduceView.SetActorId(Leader.id);
                return null;
            },
        },
    ];
}
