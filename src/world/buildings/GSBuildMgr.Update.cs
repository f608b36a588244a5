namespace Cangming.World;

/// <summary>The buildings' part of a period, and what stops or starts them together.</summary>
partial class GSBuildMgr
{
    public void Update()
    {
        foreach ((_, GSBuild build) in buildMap)
        {
            build.Update();
        }

        while (waitRemoveBuild.Count > 0 && island.force is { } host)
        {
            int buildId = waitRemoveBuild[0];
            waitRemoveBuild.RemoveAt(0);
            host.RemoveBuild(island.id, buildId);
        }
    }

    public void UpdateAllProduce()
    {
        foreach ((_, GSBuild build) in buildMap)
        {
            foreach ((_, GSProduceTeam team) in build.produceMap)
            {
                build.UpdateProduceEndTime(team);
            }
        }
    }

    /// <summary>Without reiki, whatever uses it stands still.</summary>
    public void StopReikiProduce()
    {
        if (island.reiki >= 1)
        {
            return;
        }

        foreach ((_, GSBuild build) in buildMap)
        {
            if (BuildingInfo.Find(build.typeId) is { reikiCost: >= 1 })
            {
                build.BookWork();
                build.TimeAnew();
            }
        }
    }

    /// <summary>What work costs the island in reiki, less what those in retreat do not use.</summary>
    public int GetReikiCost()
    {
        int cost = 0;
        foreach ((_, GSBuild build) in buildMap)
        {
            cost += build.GetReikiCost();
        }

        return cost;
    }
}
