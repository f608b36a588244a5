namespace Cangming.World;

/// <summary>The player's orders for a building on an island of the force.</summary>
partial class GSForce
{
    /// <summary>The island, when it belongs to this force.</summary>
    public GSIsland? FindOwnIsland(int islandId) =>
        world.GetIsland(islandId) is { } island && island.force == this ? island : null;

    public void BuildLevelUp(int islandId, int buildId)
    {
        if (FindOwnIsland(islandId) is { } island)
        {
            var error = island.buildMgr.BuildLevelUp(this, buildId);
            Send("S2C_BuildLevelUp", new S2C_BuildLevelUp { error = error });
        }
    }

    public void BuildRepair(int islandId, int buildId)
    {
        if (FindOwnIsland(islandId) is { } island)
        {
            var error = island.buildMgr.BuildRepair(this, buildId);
            Send("S2C_BuildRepair", new S2C_BuildRepair { error = error });
        }
    }

    public void RemoveBuild(int islandId, int buildId)
    {
        if (FindOwnIsland(islandId) is not { } island)
        {
            return;
        }

        if (island.buildMgr.FindBuild(buildId) is { } build)
        {
            island.RemoveBuild(build, BuildingInfo.Find(build.typeId));
        }
        else if (islands.Exists(it => it.buildMgr.FindBuild(buildId) != null))
        {
            // It stands elsewhere: the window is not to take it off the map.
            return;
        }

        Send("S2C_RemoveBuild", new S2C_RemoveBuild { buildId = buildId });
    }

    public void ChangeBuildGuard(int islandId, int buildId, int actorId) =>
        FindOwnIsland(islandId)?.buildMgr.ChangeGuard(this, buildId, actorId);

    public void BuildAutoSupplyReiki(int islandId, int buildId, bool auto) =>
        FindOwnIsland(islandId)?.buildMgr.BuildAutoSupplyReiki(this, buildId, auto);
}
