/*
 * Turns the window's building orders into calls on the sender's force or on the building manager
 * of one of its islands. ForceCommand checks the record type and, for OfIsland and OfActor, the
 * ownership before a handler runs, so a request that fails there ends silently. Creation has its
 * own method because it restricts the level and sends an answer from here.
 */
using vrel.game.build;

namespace Cangming.World;

/// <summary>Buildings, their staff and what they make.</summary>
static class BuildCommands
{
    /// <summary>
    /// Entries made with Of hand islandId and buildId to the force unchecked, so finding the island
    /// is left to the force's method. Entries made with OfIsland start from an island already found
    /// for the sender. C2S_UnsetActorProduce starts from the member instead and does nothing while
    /// that actor is on no island.
    /// </summary>
    public static readonly ForceCommand[] All =
    [
        ForceCommand.OfIsland<CreateIslandBuild>("GS.CreateIslandBuild", static it => it.islandId, Create),
        ForceCommand.Of<C2S_BuildLevelUp>("C2S_BuildLevelUp", static (force, it) => force.BuildLevelUp(it.islandId, it.buildId)),
        ForceCommand.Of<C2S_BuildRepair>("C2S_BuildRepair", static (force, it) => force.BuildRepair(it.islandId, it.buildId)),
        ForceCommand.Of<C2S_RemoveBuild>("C2S_RemoveBuild", static (force, it) => force.RemoveBuild(it.islandId, it.buildId)),
        ForceCommand.Of<C2S_ChangeBuildGuard>("C2S_ChangeBuildGuard",
            static (force, it) => force.ChangeBuildGuard(it.islandId, it.buildId, it.actorId)),
        ForceCommand.Of<C2S_BuildAutoSupplyReiki>("C2S_BuildAutoSupplyReiki",
            static (force, it) => force.BuildAutoSupplyReiki(it.islandId, it.buildId, it.auto)),
        ForceCommand.OfIsland<C2S_ChangeBuildTeamActor>("C2S_ChangeBuildTeamActor", static it => it.islandId,
            static (island, it) => island.buildMgr.SetTeamActor(it.buildId, it.actorId, it.index, true)),
        ForceCommand.OfIsland<C2S_ChangeBuildTeamProduce>("C2S_ChangeBuildTeamProduce", static it => it.islandId,
            static (island, it) => island.buildMgr.SetTeamProduce(it.buildId, it.produceId)),
        ForceCommand.OfIsland<C2S_ChangeBuildTeamStart>("C2S_ChangeBuildTeamStart", static it => it.islandId,
            static (island, it) => island.buildMgr.SetProduceStart(it.buildId, it.start)),
        ForceCommand.OfIsland<C2S_UnsetBuildAllActor>("C2S_UnsetBuildAllActor", static it => it.islandId,
            static (island, _) => island.buildMgr.RemoveAllBuildActor()),
        ForceCommand.OfActor<C2S_UnsetActorProduce>("C2S_UnsetActorProduce", static it => it.actorId,
            static (actor, _) => actor.island?.buildMgr.CancelActor(actor)),
        ForceCommand.OfIsland<C2S_BuildUseItem>("C2S_BuildUseItem", static it => it.islandId,
            static (island, it) => island.buildMgr.UseItem(it.buildId, it.itemId)),
        ForceCommand.OfIsland<C2S_BatchPlant>("C2S_BatchPlant", static it => it.islandId,
            static (island, it) => island.buildMgr.BatchPlant(island.force!, it.itemId, it.num)),
        ForceCommand.OfIsland<C2S_RemoveBuildPlant>("C2S_RemoveBuildPlant", static it => it.islandId,
            static (island, it) => island.buildMgr.RemoveBuildPlant(it.lv)),
    ];

    /// <summary>
    /// The request's buildId is a row of BuildingInfo, not the id of a standing building: by kind ×
    /// 1000 + level, 5001 is level 1 of kind 5 and goes on to CreateBuild, while 5002 is answered
    /// with GSIsland.NoRow and builds nothing.
    /// </summary>
    private static void Create(GSIsland island, CreateIslandBuild request)
    {
        // Higher levels have no price of their own: they are reached from the first.
        var error = BuildingKind.LevelOf(request.buildId) == 1 ? island.CreateBuild(request.buildId, request.x, request.y, false, true) : GSIsland.NoRow;
        // Creation reports on the level-up route, refusals included. The force is taken as present
        // because OfIsland passes on only what FindOwnIsland returned for the sender.
        island.force!.Send("S2C_BuildLevelUp", new S2C_BuildLevelUp { error = error });
    }
}
