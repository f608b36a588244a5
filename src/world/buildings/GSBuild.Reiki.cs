namespace Cangming.World;

/// <summary>The building's share in the island's reiki cost.</summary>
partial class GSBuild
{
    internal bool IsSpring => GetBuildType() == GSBuildMgr.ReikiOreBuild;

    /// <summary>What the work here uses up. It is negative where people in retreat need nothing of what they would use elsewhere.</summary>
    internal int GetReikiCost()
    {
        var cost = 0;
        foreach (var (_, team) in produceMap)
        {
            if (team.reikiCost)
            {
                cost += BuildingInfo.Find(typeId)?.reikiCost ?? 0;
            }

            if (IsRetreat)
            {
                cost -= GetReikiSpared(team);
            }
        }

        return cost;
    }

    /// <summary>A team that stands still leaves the island its reiki.</summary>
    public void ReduceReikiCost(BuildingInfo? buildProto, GSProduceTeam? data)
    {
        if (buildProto != null && data is { reikiCost: true } && !IsProducing(data))
        {
            data.reikiCost = false;
            OnReikiCostChanged(buildProto);
        }
    }

    private int GetReikiSpared(GSProduceTeam team)
    {
        var spared = 0;
        foreach (var id in team.actorId)
        {
            if (FindWorker(id) is { } worker && worker.island == isLand)
            {
                spared += RoleState.GetRealm(worker.realm)?.reikiCost ?? 0;
            }
        }

        return spared;
    }

    private void OnReikiCostChanged(BuildingInfo row)
    {
        if (row.reikiCost > 0)
        {
            isLand.ChangeReikiCost();
        }
    }
}
