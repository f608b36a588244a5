/*
 * Registers the orders for automatic staffing and for the family's offices, passing the record's
 * fields to the sender's force. Nothing is checked or answered here.
 */
using vrel.game.produce;

namespace Cangming.World;

/// <summary>Offices, and how the family staffs its buildings by itself.</summary>
static class ProduceCommands
{
    /// <summary>
    /// The building index is a place in a list, not a kind of building: in GSForce.autoBuildProduce
    /// index 0 is 5000, but index 6 is 12000, as 11000 is left out. Reordering that list would
    /// change what an index means.
    /// </summary>
    public static readonly ForceCommand[] All =
    [
        ForceCommand.Of<C2S_ChangeAutoProduceTime>("C2S_ChangeAutoProduceTime",
            static (force, it) => force.ChangeAutoProduceTime(it.index)),
        ForceCommand.Of<C2S_ChangeAutoProduceBuild>("C2S_ChangeAutoProduceBuild",
            static (force, it) => force.ChangeAutoProduceBuild(it.index, it.auto)),
        ForceCommand.Of<C2S_ChangeAutoProducelv>("C2S_ChangeAutoProducelv",
            static (force, it) => force.ChangeAutoProduceLv(it.index, it.auto)),
        ForceCommand.Of<C2S_ChangeAutoProduceRoot>("C2S_ChangeAutoProduceRoot",
            static (force, it) => force.ChangeAutoProduceRoot(it.index, it.auto)),
        ForceCommand.Of<C2S_ChangePositionName>("C2S_ChangePositionName",
            static (force, it) => force.ChangePositionName(it.index, it.name)),
        ForceCommand.Of<C2S_ChangePositionProduce>("C2S_ChangePositionProduce",
            static (force, it) => force.ChangePositionProduce(it.index, it.data)),
    ];
}
