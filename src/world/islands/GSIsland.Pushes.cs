namespace Cangming.World;

/// <summary>What the window learns of the island.</summary>
partial class GSIsland
{
    private const string UpdateRoute = "GS.AddOrUpdateIsland";

    /// <summary>The full record, refreshed. The island keeps it: send a copy.</summary>
    public IslandData GetSnapData()
    {
        snapData.id = id;
        snapData.tmplId = (short)tmpl.id;
        snapData.col = (short)col_min;
        snapData.row = (short)row_min;
        snapData.hostActor = hostActor;
        snapData.hostForce = forceId;
        snapData.state = state;
        snapData.freeMortalsNum = freeMortalsNum;
        snapData.maxActorNum = maxActorNum;
        snapData.actorsCount = Narrow.ToShort(actors.Count);
        snapData.openedFov = playerOpenedFov;
        PutReiki(snapData);
        PutAutoDispatch(snapData);
        var builds = snapData.GetBuilds(true);
        builds.Clear();
        foreach (var (_, build) in buildMgr.buildMap)
        {
            if (build.active)
            {
                builds.Add(build.GetSnapData());
            }
        }

        return snapData;
    }

    public void ChangeName(string newIslandName)
    {
        if (newIslandName != name)
        {
            name = newIslandName;
            world.ChangeIslandName(id, name);
            PushUpdateName();
        }
    }

    public void PushUpdateActorsCount() =>
        Push(static (data, it) => data.actorsCount = Narrow.ToShort(it.actors.Count));

    public void PushUpdateReiki()
    {
        sentReiki = reiki;
        Push(static (data, it) => it.PutReiki(data));
    }

    public void PushUpdateMortalsNum() => Push(static (data, it) =>
    {
        data.freeMortalsNum = it.freeMortalsNum;
        data.maxActorNum = it.maxActorNum;
    });

    public void PushUpdateHostActor() => Push(static (data, it) => data.hostActor = it.hostActor);

    public void PushUpdateState() => Push(static (data, it) => data.state = it.state);

    public void PushUpdateName() => Push(static (_, _) => { });

    public void PushForceAutoDispatchData() => Push(static (data, it) => it.PutAutoDispatch(data));

    private void Push(Action<IslandData, GSIsland> put)
    {
        if (force?.channel is { } channel)
        {
            var data = new IslandData { id = id };
            put(data, this);
            channel.Send(UpdateRoute, data);
        }
    }

    private void PutReiki(IslandData data)
    {
        data.reiki = reiki;
        data.reikiMax = reikiMax;
        data.reikiRecover = reikiRecover;
        data.reikiCost = reikiCost;
    }

    private void PutAutoDispatch(IslandData data)
    {
        data.isAutoDispatch = isAutoDispatch;
        data.ClearAutoDispatchLvNum();
        data.ClearAutoDispatchRootLimit();
        data.GetAutoDispatchLvNum(true).AddRange(autoDispatchLvNum);
        data.GetAutoDispatchRootLimit(true).AddRange(autoDispatchRootLimit);
    }
}
