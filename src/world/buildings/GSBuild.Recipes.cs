namespace Cangming.World;

/// <summary>What the building is set to make.</summary>
partial class GSBuild
{
    /// <summary>Chooses the recipe, 0 for none. What was begun is lost, and so is what it cost.</summary>
    public void SetTeamProduce(int produceId)
    {
        var team = TryGetProduceTeam();
        if (produceId < 1)
        {
            ClearCycle(team);
            team.produceId = 0;
            TimeAnew(team);
            Host?.PushBuildDataUpdated(this);
            return;
        }

        if (BuildingInfo.Find(typeId) is not { } row || !IsInRange(row, produceId)
            || MakingItemInfo.Find(produceId) is not { } recipe)
        {
            return;
        }

        if (recipe.makingTime > 0)
        {
            ResetCycle(team);
            team.produceId = produceId;
            UpdateProduceEndTime(team);
        }
        else if (IsAble(row, recipe, team) && TryPay(recipe))
        {
            GetProduceReward(row, recipe, team);
            if (recipe.eventType > 0 && Host is { } host)
            {
                isLand.world.eventProc.TriggerForceEvent(host, recipe.eventType);
            }
        }

        SendProduceTeamData(team);
        Host?.CheckAllQuestEvent(GSQuest.QET_BuildProduce, produceId, 0);
    }

    /// <summary>Lets the team work or rest; what it has done stays done.</summary>
    public void SetProduceStart(bool start)
    {
        var team = TryGetProduceTeam();
        UpdateProduceUseTime(team);
        team.start = start;
        TimeAnew(team);
    }

    /// <summary>A new cycle of the same recipe, not begun and not paid.</summary>
    private void ResetCycle(GSProduceTeam team)
    {
        var hadPlant = team.plantId != 0;
        ClearCycle(team);
        if (hadPlant)
        {
            Host?.PushBuildDataUpdated(this);
        }
    }

    private static void ClearCycle(GSProduceTeam team)
    {
        team.startTime = 0;
        team.endTime = 0;
        team.costTime = 0;
        team.costItem = false;
        team.plantId = 0;
    }
}
