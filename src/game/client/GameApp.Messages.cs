using System.Collections.Frozen;
using Cangming.Game.Display;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using Cangming.World;

namespace Cangming.Game.Client;

/// <summary>What the world tells, and who takes it.</summary>
partial class GameApp : CustomChannel.IReciveHandler
{
    private readonly Lock messageGate = new();
    private Queue<(string Route, DataObject? Record)> msgQue = [];
    private Queue<(string Route, DataObject? Record)> dispatched = [];

    private static readonly FrozenDictionary<string, Action<DataObject?>> handlers = new Dictionary<string, Action<DataObject?>>
    {
        ["GS.ShowActorEvent"] = On<ActorEventData>(it => ShowEvent(it.eventId, it.overrideDesc, 2)),
        ["GS.ShowForceEvent"] = On<ForceEventData>(it => ShowEvent(it.eventId, it.overrideDesc, 0)),
        ["GS.ShowIslandEvent"] = On<IslandEventData>(it => ShowEvent(it.eventId, it.overrideDesc, 1)),
        ["GS.ShowWorldEvent"] = On<WorldEventData>(it => ShowEvent(it.eventId, it.overrideDesc, 0)),
        ["GS.SetWorldData"] = On<WorldData>(it => Scene?.InitWorldData(it)),
        ["GS.InitForceData"] = On<ForceData>(InitForce),
        ["GS.UpdateForceData"] = On<ForceData>(UpdateForce),
        ["GS.AddOrUpdateIsland"] = On<IslandData>(it =>
        {
            Scene?.AddOrUpdateIsland(it);
            Pool.AddOrUpdateIslandData(it);
            Pool.AddIslandBuildData(it);
        }),
        ["GS.AddOrUpdateActor"] = On<ActorData>(it =>
        {
            Pool.AddOrUpdateActorData(it);
            Family.TryUpdateActorList(it);
        }),
        ["S2C_RemoveActor"] = On<S2C_RemoveActor>(it =>
        {
            Family.RemoveActor(it.actorId);
            Pool.RemoveActor(it.actorId);
        }),
        ["GS.AddItem"] = On<ItemData>(it => Pool.TryUpdateItem(it)),
        ["S2C_ItemDelete"] = On<S2C_ItemDelete>(it => Pool.RemoveItem(it.itemId, it.actorId, it.forceId, it.pos)),
        ["S2C_ItemChangePos"] = On<S2C_ItemChangePos>(it => Pool.ItemChangePos(it)),
        ["GS.SetActorsName"] = On<SetName>(it => SetNames(it, Pool.SetActorName, Names.updatedActorName)),
        ["GS.SetForcesName"] = On<SetName>(it => SetNames(it, Pool.SetForceName, Names.updatedForceName)),
        ["GS.SetIslandsName"] = On<SetName>(it => SetNames(it, Pool.SetIslandName, Names.updatedIslandName)),
        ["GS.AddBuildData"] = On<BuildData>(it =>
        {
            Pool.AddIslandBuild(it);
            Pool.AddOrUpdateBuildData(it);
        }),
        ["S2C_SyncProduceTeamData"] = On<ProduceTeamData>(it => Pool.AddOrUpdateProduceTeamData(it)),
        ["S2C_FightResult"] = On<S2C_FightResult>(it => GameUI.Open<BattleView>(it)),
        ["S2C_ExploreResult"] = On<S2C_ExploreResult>(ExploreResult),
        ["S2C_BuildTeamProduceResult"] = On<S2C_BuildTeamProduceResult>(ProduceResult),
        ["S2C_BatchPlant"] = On<S2C_BatchPlant>(it => ShowError("Plant_", it.error)),
        ["S2C_LookIsland"] = On<S2C_LookIsland>(it => GameUI.Open<IslandView>(it)),
        ["GS.AddOrUpdateFightTeam"] = On<FightTeamData>(it =>
        {
            Pool.TryUpdateFightTeamData(it);
            Scene?.AddOrUpdateWar(it);
        }),
        ["S2C_DeleteFightTeam"] = On<S2C_DeleteFightTeam>(it =>
        {
            Pool.RemoveFightTeamData(it.id);
            Scene?.RemoveWar(it.id);
        }),
        ["S2C_UseItem"] = On<S2C_UseItem>(it => ShowResult("Item_", it.error)),
        ["GS.GameOver"] = _ => Instance.EndGame(),
        ["S2C_RecruitActor"] = On<S2C_RecruitActor>(it => ShowResult("Recruit_", it.error)),
        ["GS.UpdateSkillData"] = On<SkillData>(it => Pool.TryUpdateSkill(it)),
        ["S2C_RemoveSkill"] = On<S2C_RemoveSkill>(it => Pool.RemoveSkill(it.actorId, it.skillId)),
        ["S2C_LearnSkill"] = On<S2C_LearnSkill>(it => ShowResult("Skill_", it.error)),
        ["GS.ShowMessageBox"] = On<Result>(it => MessageBox.Show(it.info ?? "")),
        ["GS.AddFightMail"] = On<FightMailData>(it => Family.AddFightMail(it)),
        ["S2C_DeleteFightMail"] = On<S2C_DeleteFightMail>(it => Family.DeleteFightMail(it.id)),
        ["GS.AddShopItemData"] = On<ShopItemData>(it => Family.AddShopItem(it)),
        ["S2C_ClearShopItem"] = _ => Family.ClearShopItem(),
        ["S2C_BuildLevelUp"] = On<S2C_BuildLevelUp>(it =>
        {
            ShowError("Build_", it.error);
            if (it.error != 0)
            {
                GameUI.FindOpenView<BuildLevelView>()?.OnRefused();
            }
        }),
        ["S2C_BuildRepair"] = On<S2C_BuildRepair>(it => ShowError("Build_", it.error)),
        ["S2C_RemoveBuild"] = On<S2C_RemoveBuild>(it => Pool.RemoveBuildData(it.buildId)),
        ["GS.ActionShow.AddActorMove"] = On<AddActorMove>(it => Scene?.AddOrUpdateMoveActorAction(it)),
        ["GS.ActionShow.RemoveActorMove"] = On<RemoveActorMove>(it => Scene?.RemoveMoveActorEvent(it.actionId)),
        ["S2C_ShowMessage"] = On<S2C_ShowMessage>(it => GameUI.Instance?.PushMessage("", it.content, it.type)),
        ["S2C_SellUpItem"] = On<S2C_SellUpItem>(it => Family.SellUpItem(it.typeId, it.num)),
        ["S2C_SellDownItem"] = On<S2C_SellDownItem>(it => Family.SellDownItem(it.typeId)),
        ["S2C_ShowRewardItem"] = On<S2C_ShowRewardItem>(it => GameUI.Open<RewardView>(it)),
        ["S2C_ShowTip"] = On<S2C_ShowTip>(it => Tip.Show(it.str)),
        ["S2C_AddQuest"] = On<S2C_AddQuest>(it => Family.AddQuest(it.quest)),
        ["S2C_DeleteQuest"] = On<S2C_DeleteQuest>(it => Family.DeleteQuest(it.id)),
        ["GS.FriendShipData"] = On<ForceFriendShip>(it =>
        {
            GameUI.FindView<WJForceView>()?.SetData(it);
            GameUI.FindOpenView<AttackView>()?.ShowRelation(it);
        }),
        ["GS.ForceLogData"] = On<ForceLogData>(it => GameUI.FindView<FamilyLogView>()?.SetData(it)),
        ["GS.ItemAwardData"] = On<ItemAwardData>(it => Family.AddItemAward(it)),
        ["S2C_AddContestData"] = On<S2C_AddContestData>(it => Family.AddContest(it.data)),
        ["S2C_DelContestData"] = On<S2C_DelContestData>(it => Family.DeleteContest(it.id)),
        ["GS.AddOrUpdateEntity"] = On<EntityData>(it => Scene?.AddOrUpdateEntity(it)),
        ["GS.RemoveEntity"] = On<EntityData>(it => Scene?.RemoveEntity(it.id)),
        ["GS.MoveEntity"] = On<EntityMove>(it => Scene?.MoveEntity(it)),
        ["S2C_GetForceRankList"] = On<S2C_GetForceRankList>(it => GameUI.FindOpenView<RankListView>()?.UpdateForceRankList(it.rank)),
        ["S2C_GetActorRankList"] = On<S2C_GetActorRankList>(it => GameUI.FindOpenView<RankListView>()?.UpdateActorRankList(it.rank)),
        ["S2C_EquipSpirit"] = On<S2C_EquipSpirit>(it => ShowError("Item_", it.error)),
        ["S2C_EquipUpgrade"] = On<S2C_EquipUpgrade>(it => ShowError("Item_", it.error)),
        ["S2C_LookActor"] = On<S2C_LookActor>(it =>
        {
            if (Pool.TryGetActorData(it.actorId) is { } actor)
            {
                RoleInfoView.OnLooked(actor);
            }
        }),
        ["S2C_UpdateMeritShopData"] = On<S2C_UpdateMeritShopData>(it => Family.UpdateMeritShopData(it.id, it.num)),
        ["GS.StartExploreRelicEntity"] = On<EntityRelicExploreProgress>(it => Scene?.EntityExploreRelicProgress(it)),
    }.ToFrozenDictionary();

    private static GameScene? Scene => GameScene.Current;

    private static DataPool Pool => DataPool.Instance;

    private static DataCache Family => DataCache.Instance;

    private static UpdateContext Names => Instance.frameUpdateContext;

    /// <summary>Called by the world on its own thread.</summary>
    public void OnChannelRecived(string route, DataObject? dataObject)
    {
        lock (messageGate)
        {
            msgQue.Enqueue((route, dataObject));
        }
    }

    /// <summary>Hands out everything that came since the last step. What fails is logged and costs only itself.</summary>
    public void ProcCustomChannelMessageQueue()
    {
        lock (messageGate)
        {
            (msgQue, dispatched) = (dispatched, msgQue);
        }

        while (dispatched.TryDequeue(out var message))
        {
            try
            {
                OnMessage(message.Route, message.Record);
            }
            catch (Exception error)
            {
                Log.Error(error);
            }
        }
    }

    public void OnMessage(string route, DataObject? record)
    {
        if (!handlers.TryGetValue(route, out var handler))
        {
            throw new InvalidOperationException("route = " + route);
        }

        handler(record);
    }

    private static Action<DataObject?> On<T>(Action<T> handler) => record =>
    {
        if (record is T expected)
        {
            handler(expected);
        }
    };

    private void ForgetMessages()
    {
        lock (messageGate)
        {
            msgQue.Clear();
        }

        dispatched.Clear();
    }

    private void EndGame()
    {
        IsGameOver = true;
        SetPausing(true);

        // A replay or an advert that is still open ends the pause when it closes.
        CustomGSWorld?.StopUpdateThread();
        GameUI.Open<GameOverView>();
    }

    private static void InitForce(ForceData data)
    {
        var copy = new ForceData();
        copy.Reset(data);
        Family.InitForceData(copy);
        Pool.AddOrUpdateForceData(copy);
        DataObjectCache<ForceData>.Put(data);
    }

    private static void UpdateForce(ForceData data)
    {
        Family.UpdateForceData(data);
        Pool.UpdateForceData(data);
        DataObjectCache<ForceData>.Put(data);
    }

    private static void SetNames(SetName data, Action<int, string?> set, HashSet<int> updated)
    {
        foreach (var (id, name) in data.ids.Zip(data.names))
        {
            set(id, name);
            updated.Add(id);
        }

        Pool.TellNamesArrived();
        DataObjectCache<SetName>.Put(data);
    }
}
