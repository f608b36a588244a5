/*
 * Frees the building's people and takes back its buff before it leaves buildMap, then pays the
 * host by the row. An island without a host pays nobody.
 */
namespace Cangming.World;

partial class GSBuildMgr
{
    /// <summary>Takes the building off the map, and pays what it leaves; <see cref="GSIsland.RemoveBuild"/> does the rest.</summary>
    public void RemoveBuild(GSBuild build, BuildingInfo proto)
    {
        var helped = build.BookHelped(proto);
        build.ReleaseAll(proto);
        build.SetGuard(null);
        IslandActorRemoveBuff(build, proto);
        buildMap.Remove(build.buildId);
        // An id still waiting in the list would make Update ask for the same removal again.
        waitRemoveBuild.Remove(build.buildId);
        // Comes after the building has left the map, so that only those that remain are stopped;
        // it does nothing while the island has reiki.
        StopReikiProduce();
        helped?.TimeAnew();
        if (island.force is not { } host)
        {
            return;
        }

        if (proto.dismantleReward > 0)
        {
            GSRewardMgr.GetReward(proto.dismantleReward, null, host, true);
        }

        if (proto.dismantleLingShi > 0)
        {
            host.AddMoney(proto.dismantleLingShi);
        }
    }
}
