namespace Cangming.Game.Client;

/// <summary>What the window can ask the world for. Nothing leaves while no world is joined.</summary>
partial class GameApp
{
    /// <summary>Hands a request to the world, which owns the record from then on.</summary>
    public void Send(string route, DataObject? dataObject) => customChannel?.Send(route, dataObject);

    /// <summary>Sends a request whose route is its own name.</summary>
    public void Send(DataObject dataObject) => Send(dataObject.GetType().Name, dataObject);

    public void RequestForceLogData() => Send("GS.GetForceLogData", null);

    public void RequestForceFriendShipData() => Send("GS.GetFriendShipData", null);

    public void RequestSetForceNextLeaderId(int id) => Send("GS.SettingForce", new ForceSettingData { nextLeaderId = id });

    public void RequestAssignMarriage(int manId, int womenId) =>
        Send("GS.AssignMarriage", new AssignMarriage { man = manId, women = womenId });

    public void RequestOccupyIsland(int islandId) => Send("GS.OccupyIsland", new OccupyIsland { id = islandId });

    public void RequestActorsName(IEnumerable<int> actorsId) => RequestNames("GS.GetActorsName", actorsId);

    public void RequestForcesName(IEnumerable<int> forcesId) => RequestNames("GS.GetForcesName", forcesId);

    public void RequestIslandsName(IEnumerable<int> islandsId) => RequestNames("GS.GetIslandsName", islandsId);

    public void RequestStartExploreRelic(EntityRelicStartExplore req) => Send("GS.StartExploreRelic", req);

    public void RequestStopExploreRelic(EntityRelicStopExplore req) => Send("GS.StopExploreRelic", req);

    public void RequestDispatchActorToIsland(int actor_id, int island_id) =>
        Send("GS.DispatchActorToIsland", new ActorDispatchToIsland { actorId = actor_id, islandId = island_id });

    public void RequestAttentionActor(int id, bool isAttention) =>
        Send("GS.AttentionActor", new ActorAttention { actorId = id, attention = isAttention });

    public void RequestKickOutActor(int id) => Send("GS.KickOutActor", new ActorKickOut { actorId = id });

    public void RequestSetHomeCenterIsland(int island_id) =>
        Send("GS.SetHomeCenterIsland", new ChangeHomeCenterIsland { islandId = island_id });

    /// <summary>Puts up a building; <paramref name="x"/> and <paramref name="y"/> are its centre on the island's panel.</summary>
    public void RequestCreateIslandBuild(int islandId, int buildTmplId, float x, float y) =>
        Send("GS.CreateIslandBuild", new CreateIslandBuild { islandId = islandId, buildId = buildTmplId, x = Round(x), y = Round(y) });

    public void SendChangeIslandName(int islandId, string newIslandName) =>
        Send("GS.RenameIsland", new RenameIsland { id = (short)islandId, name = newIslandName });

    public void SendChangeBuildTeamActor(int islandId, int buildId, int index, int actorId) =>
        Send(new C2S_ChangeBuildTeamActor { islandId = islandId, buildId = buildId, index = index, actorId = actorId });

    public void SendChangeBuildTeamProduce(int islandId, int buildId, int produceId) =>
        Send(new C2S_ChangeBuildTeamProduce { islandId = islandId, buildId = buildId, produceId = produceId });

    public void SendChangeBuildTeamStart(int islandId, int buildId, bool start) =>
        Send(new C2S_ChangeBuildTeamStart { islandId = islandId, buildId = buildId, start = start });

    public void SendStartFight(int islandId) => Send(new C2S_StartFight { islandId = islandId });

    public void SendUseItem(int actorId, int itemId, int num) =>
        Send(new C2S_UseItem { actorId = actorId, itemId = itemId, num = num });

    public void SendEquipUp(int actorId, int itemId) => Send(new C2S_EquipUp { actorId = actorId, itemId = itemId });

    public void SendRecruitActor(int actorId, bool agree) => Send(new C2S_RecruitActor { actorId = actorId, agree = agree });

    public void SendAdvertReward(int id, int actorId) => Send(new C2S_AdvertReward { id = id, actorId = actorId });

    private void RequestNames(string route, IEnumerable<int> ids)
    {
        var request = DataObjectCache<GetName>.Get();
        request.ids.AddRange(ids);
        Send(route, request);
    }

    private static short Round(float coordinate) => (short)(coordinate + 0.5f);
}
