/*
 * Takes the orders that concern a whole island: occupying, naming, choosing the home centre, and
 * sending members there by hand or by rule. Most entries use OfIsland and so drop requests for
 * islands that are not the sender's. Rename and Dispatch add conditions of their own and ignore a
 * request that fails them, without an answer.
 */
namespace Cangming.World;

/// <summary>Islands as a whole, and who lives on them.</summary>
static class IslandCommands
{
    /// <summary>
    /// Occupying and looking use Of because the island need not belong to the sender; OfIsland
    /// would drop such a request before it ran.
    /// </summary>
    public static readonly ForceCommand[] All =
    [
        ForceCommand.Of<OccupyIsland>("GS.OccupyIsland", static (force, it) => force.world.GetIsland(it.id)?.SetHostForce(force.id, false)),
        ForceCommand.OfIsland<RenameIsland>("GS.RenameIsland", static it => it.id, Rename),
        ForceCommand.OfIsland<ChangeHomeCenterIsland>("GS.SetHomeCenterIsland", static it => it.islandId,
            static (island, _) => island.force!.SetHomeCenterIsland(island.id)),
        ForceCommand.Of<C2S_LookIsland>("C2S_LookIsland", static (force, it) => force.LookIslandInfo(it.islandId)),
        ForceCommand.OfIsland<ActorDispatchToIsland>("GS.DispatchActorToIsland", static it => it.islandId, Dispatch),
        ForceCommand.OfIsland<C2S_ChangeAutoDispatch>("C2S_ChangeAutoDispatch", static it => it.islandId,
            static (island, it) => island.ChangeAutoDispatch(it.auto)),
        ForceCommand.OfIsland<C2S_ChangeAutoDispatchlvNum>("C2S_ChangeAutoDispatchlvNum", static it => it.islandId,
            static (island, it) => island.ChangeAutoDispatchLv(it.index, it.num)),
        ForceCommand.OfIsland<C2S_ChangeAutoDispatchRoot>("C2S_ChangeAutoDispatchRoot", static it => it.islandId,
            static (island, it) => island.ChangeAutoDispatchRoot(it.index, it.auto)),
    ];

    private static void Rename(GSIsland island, RenameIsland request)
    {
        // Null and empty names are refused, and so are those longer than SaveBlock.LongestName; a
        // name of exactly that length passes.
        if (request.name is { Length: > 0 and <= SaveBlock.LongestName })
        {
            island.ChangeName(request.name);
        }
    }

    private static void Dispatch(GSIsland island, ActorDispatchToIsland request)
    {
        // One pattern covers two refusals: an actor outside the island's force is not found, and a
        // member that is not idle fails on state.
        if (island.force!.FindActor(request.actorId) is { state: GSConstants.EAST_IDLE } actor)
        {
            actor.DispatchToIsland(island);
        }
    }
}
