namespace Cangming.World;

/// <summary>How work goes on: its speed, what is done, and when the cycle ends.</summary>
partial class GSBuild
{
    /// <summary>The building's team, made when it is first asked for.</summary>
    public GSProduceTeam TryGetProduceTeam()
    {
        var teamId = GSBuildMgr.GetProduceTeamId(buildId, 1);
        if (!produceMap.TryGetValue(teamId, out var team))
        {
            team = new GSProduceTeam { teamId = teamId };
            produceMap.Add(teamId, team);
        }

        return team;
    }

    public bool IsProducing(GSProduceTeam data) => data is { start: true, produceId: > 0 } && data.endTime != 0;

    /// <summary>Books the work done so far, at the speed that still holds. To be called before anything changes it.</summary>
    public void UpdateProduceUseTime(GSProduceTeam data)
    {
        if (GetWorkDone(data) is not { } done)
        {
            Stop(data);
            return;
        }

        data.costTime = done;
        data.startTime = GSWorld.NowWorldTime;
    }

    /// <summary>Starts or times the cycle anew; without what it takes, it stops.</summary>
    public void UpdateProduceEndTime(GSProduceTeam data)
    {
        if (data is not { start: true, produceId: > 0 } || Host == null
            || BuildingInfo.Find(typeId) is not { } row
            || MakingItemInfo.Find(data.produceId) is not { makingTime: > 0 } recipe
            || GetSpeed(data, row, recipe) is not (> 0 and var speed)
            || !CanProduce(row, recipe, data))
        {
            Stop(data);
            return;
        }

        var rest = Math.Max(recipe.makingTime - data.costTime, 0);
        data.speed = speed;
        data.startTime = GSWorld.NowWorldTime;
        data.endTime = data.startTime + (int)(rest / speed);
        if (!data.reikiCost)
        {
            data.reikiCost = true;
            OnReikiCostChanged(row);
        }
    }

    public void SendProduceTeamData(GSProduceTeam team) =>
        Host?.channel?.Send("S2C_SyncProduceTeamData", team.GetSnapData().CopyForSend());

    /// <summary>What the cycle has behind it now, in periods at full speed; null when nobody can go on with it.</summary>
    internal int? GetWorkDone(GSProduceTeam data)
    {
        if (Host == null || data is not { start: true, costItem: true }
            || BuildingInfo.Find(typeId) is not { } row
            || MakingItemInfo.Find(data.produceId) is not { makingTime: > 0 } recipe
            || (row.minPeople >= 1 && !(FindWorker(data.actorId[0])?.realm >= recipe.needState)))
        {
            return null;
        }

        return data.endTime == 0
            ? data.costTime
            : data.costTime + (int)(GetSpeed(data, row, recipe) * (GSWorld.NowWorldTime - data.startTime));
    }

    internal void BookWork()
    {
        foreach (var (_, team) in produceMap)
        {
            UpdateProduceUseTime(team);
        }
    }

    /// <summary>Times the cycle anew, and tells the window.</summary>
    internal void TimeAnew()
    {
        foreach (var (_, team) in produceMap)
        {
            TimeAnew(team);
        }
    }

    private void TimeAnew(GSProduceTeam team)
    {
        UpdateProduceEndTime(team);
        SendProduceTeamData(team);
    }

    /// <summary>A team that waits starts by itself as soon as it has what it takes.</summary>
    private void TryStart(GSProduceTeam team)
    {
        UpdateProduceEndTime(team);
        if (team.endTime != 0)
        {
            SendProduceTeamData(team);
        }
    }

    private void Stop(GSProduceTeam data)
    {
        data.endTime = 0;
        ReduceReikiCost(BuildingInfo.Find(typeId), data);
    }

    private float GetSpeed(GSProduceTeam data, BuildingInfo row, MakingItemInfo recipe)
    {
        var points = 0;
        foreach (var id in data.actorId)
        {
            points += FindWorker(id)?.GetBuildAttValue(typeId) ?? 0;
        }

        if (recipe.buildingAdditionId > 0 && isLand.buildMgr.GetTypeBuild(recipe.buildingAdditionId) is { } support
            && BuildingInfo.Find(support.typeId) is { } supportRow)
        {
            foreach (var (_, helpers) in support.produceMap)
            {
                foreach (var id in helpers.actorId)
                {
                    points += WorkRules.HelpOf(FindWorker(id)?.GetBuildAttValue(typeId) ?? 0, supportRow);
                }
            }
        }

        return WorkRules.SpeedOf(row, points);
    }
}
