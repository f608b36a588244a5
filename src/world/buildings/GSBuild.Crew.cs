namespace Cangming.World;

/// <summary>What happens to the whole staff at once.</summary>
partial class GSBuild
{
    /// <summary>Sends everybody home, the guard excepted.</summary>
    internal void ReleaseAll(BuildingInfo row)
    {
        foreach (var (_, team) in produceMap)
        {
            UpdateProduceUseTime(team);
            foreach (var id in team.actorId)
            {
                if (FindWorker(id) is { } worker)
                {
                    Release(worker, row);
                }
            }

            Array.Clear(team.actorId);
        }
    }

    /// <summary>The building has a new level: its workers get what that gives instead.</summary>
    internal void ChangeWorkerEffects(BuildingInfo row, BuildingInfo next)
    {
        foreach (var (_, team) in produceMap)
        {
            foreach (var id in team.actorId)
            {
                if (FindWorker(id) is { } worker)
                {
                    UnSetActorEffect(row, worker, false);
                    SetActorEffect(next, worker);
                }
            }
        }
    }

    /// <summary>After loading: those who work or stand guard here are at it again.</summary>
    internal void Resume(BuildingInfo row)
    {
        FindWorker(guardId)?.SetState(GetBuildType());
        foreach (var (_, team) in produceMap)
        {
            foreach (var id in team.actorId)
            {
                if (FindWorker(id) is { } worker)
                {
                    SetActorEffect(row, worker);
                    worker.SetReborn(worker.canReborn || IsRebirthBuild);
                }
            }
        }
    }

    /// <summary>After loading: what was paid goes on. The rest starts by itself, so that loading takes nothing from the warehouse.</summary>
    internal void ResumeCycle()
    {
        foreach (var (_, team) in produceMap)
        {
            if (team.costItem)
            {
                UpdateProduceEndTime(team);
            }
        }
    }
}
