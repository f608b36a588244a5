namespace Cangming.World;

/// <summary>The buildings' part of a period, and what stops or starts them together.</summary>
partial class GSBuildMgr
{
    public void Update()
    {
        foreach (var (_, build) in buildMap)
        {
            build.Update();
        }

        while (waitRemoveBuild.Count > 0 && island.force is { } host)
        {
            var buildId = waitRemoveBuild[0];
            waitRemoveBuild.RemoveAt(0);
            host.RemoveBuild(island.id, buildId);
        }
    }

    public void UpdateAllProduce()
    {
        foreach (var (_, build) in buildMap)
        {
            foreach (var (_, team) in build.produceMap)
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

        foreach (var (_, build) in buildMap)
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
        var cost = 0;
        foreach (var (_, build) in buildMap)
        {
            cost += build.GetReikiCost();
        }

        return cost;
    }
}
