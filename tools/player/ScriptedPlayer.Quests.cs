using vrel.game.quest;

namespace Cangming.Player;

/// <summary>The quests, which teach a new player what there is to do.</summary>
partial class ScriptedPlayer
{
    private const int MostAtOneGood = 3;
    private const int MostAtOnce = 3;   // more are left to the yearly pills

    private int savings;    // for what the quest asks next
    private (int Item, int Num)[] needs = [];   // likewise

    private QuestTmpl? Quest => copy.Quest is { } quest ? QuestTmpl.Find(quest.id) : null;

    private void FollowQuest()
    {
        savings = 0;
        needs = [];
        if (copy.Quest is not { } quest || Quest is not { } row)
        {
            return;
        }

        if (quest.num >= row.number)
        {
            window.Ask(new C2S_CompleteQuest { id = quest.id });
            if (Quest != row)
            {
                // At once, before the reward is put to another use.
                FollowQuest();
            }

            return;
        }

        switch (row.type)
        {
            case GSQuest.QET_CreateBuild or GSQuest.QET_HaveBuild:
                SaveFor(row.parameter);
                break;
            case GSQuest.QET_BuildActor:
                PursueWorker(row.parameter);
                break;
            case GSQuest.QET_BuildProduce:
                PursueRecipe(MakingItemInfo.Find(row.parameter)!);
                break;
            case GSQuest.QET_LeaderRealm when copy.Actors.GetValueOrDefault(copy.Force.actorLeaderId) is { } leader:
                FurnishRoom(leader);
                break;
            case GSQuest.QET_EquipItem:
                Dress();
                break;
            case GSQuest.QET_ShopBuy when copy.Shop.Where(static it => it.buyNum > 0).MinBy(PriceOf) is { } offer:
                window.Ask(new C2S_BuyShopItem { index = offer.index, typeId = offer.typeId, buyNum = 1 });
                break;
            case GSQuest.QET_ShopSellUp when FindBuild(static it => BuildingKind.Of(it.typeId) == BuildingKind.Market) == null:
                SaveFor(BuildingKind.FirstLevel(BuildingKind.Market));
                break;
            case GSQuest.QET_ShopSellUp when copy.Force.items.MaxBy(static it => it.num) is { } goods:
                Offer(goods.itemTmplId, goods.num / 2 + 1);
                break;
            case GSQuest.QET_Explore when copy.Force.exploreActors.Count == 0
                && AtHand.Where(it => it.id != copy.Force.actorLeaderId).MaxBy(Strength) is { } scout:
                window.Ask(new C2S_UnsetActorProduce { actorId = scout.id });
                window.Ask(new C2S_ChangeExploreActor { id = scout.id, index = 0 });
                break;
            case GSQuest.QET_Cangjingge when copy.Force.items.Find(static it => ItemTmpl.Find(it.itemTmplId) is { skillId: > 0 }) is { } book:
                window.Ask(new C2S_AddSkillLearn { group = GSConstants.MaxSkillLearnGroup - 1, itemId = book.id });
                break;
            case GSQuest.QET_UseItem when row.number <= MostAtOnce && FindItem(row.parameter) is { } item && FindUser(item) is { } user:
                needs = [(row.parameter, row.number - quest.num)];
                window.Ask(new C2S_UseItem { itemId = item.id, actorId = user.id, num = (short)(row.number - quest.num) });
                break;
        }
    }

    private void SaveFor(int typeId)
    {
        var row = BuildingInfo.Find(typeId)!;
        savings = row.costMoney;
        if (TryProcure(row.Needs()) && Money >= savings && OwnIslands.Where(static it => it.actorsCount > 0).OrderByDescending(it => it == Home)
            .FirstOrDefault(it => HasRoomFor(it, row) && Ground.FindPlace(it, BuildsOn(it), row) != null) is { } island)
        {
            TryBuild(island, typeId);
        }
    }

    private bool HasRoomFor(IslandData island, BuildingInfo row) =>
        row.IslandMaxBuilding < 1 || BuildsOn(island).Count(it => BuildingKind.Of(it.typeId) == BuildingKind.Of(row.id)) < row.IslandMaxBuilding;

    /// <summary>The one that is nearest to that level goes up to it step by step; without one, the first step is a new one.</summary>
    private void SaveForLevel(int typeId)
    {
        if (OwnBuilds.Where(it => BuildingKind.Of(it.typeId) == BuildingKind.Of(typeId) && it.typeId < typeId).MaxBy(static it => it.typeId) is not { } build)
        {
            SaveFor(BuildingKind.FirstLevel(BuildingKind.Of(typeId)));
            return;
        }

        var next = BuildingInfo.Find(build.typeId + 1)!;
        savings = next.upgradeMoney;
        if (TryProcure(next.Needs()))
        {
            TryRaise(build, Money);
        }
    }

    /// <summary>Where the leader lives, there must be the quiet room that his next great break-through asks for.</summary>
    private void FurnishRoom(ActorData leader)
    {
        var room = RoleState.configs.Values.Where(it => it.id >= leader.realm && it.needBuildingId > 0).MinBy(static it => it.id)?.needBuildingId ?? 0;
        if (room == 0 || copy.Islands.GetValueOrDefault(leader.islandId) is not { } island || island.hostForce != family)
        {
            return;
        }

        var rooms = BuildsOn(island).Where(it => BuildingKind.Of(it.typeId) == BuildingKind.Of(room)).ToArray();
        if (rooms.MaxBy(static it => it.typeId) is not { } best)
        {
            TryBuild(island, BuildingKind.FirstLevel(BuildingKind.Of(room)));
        }
        else if (best.typeId < room && BuildingInfo.Find(best.typeId + 1) is { } next)
        {
            savings = next.upgradeMoney;
            if (TryProcure(next.Needs()))
            {
                TryRaise(best, Money);
            }
        }
    }

    private void PursueWorker(int typeId)
    {
        if (FindBuild(it => it.typeId == typeId) is { } build)
        {
            SendLeader(build);
        }
        else
        {
            SaveForLevel(typeId);
        }
    }

    private void PursueRecipe(MakingItemInfo recipe)
    {
        needs = [.. recipe.needItem.Zip(recipe.needItemNum)];
        if (FindBuild(it => IsInRange(it.typeId, recipe.id)) is not { } build)
        {
            SaveForLevel(LowestFor(recipe)!.id);
            return;
        }

        if (recipe.makingTime == 0)
        {
            savings = recipe.lingShiCost;
            if (!TryProcure(needs) || !CanPay(recipe))
            {
                return;
            }

            SendLeader(build);
        }
        else
        {
            SendLeader(build, recipe);
        }

        window.Ask(new C2S_ChangeBuildTeamProduce { islandId = build.islandId, buildId = build.buildId, produceId = recipe.id });
    }

    /// <summary>A few buildings are set to make what is lacking; true when nothing is.</summary>
    private bool TryProcure(IEnumerable<(int Item, int Num)> goods)
    {
        (int Item, int Num)[] missing = [.. goods.Where(it => Stock(it.Item) < it.Num)];
        needs = [.. needs.Union(goods)];
        foreach (var (item, _) in missing)
        {
            if (RecipeFor(item) is { } source)
            {
                Procure(source);
            }
        }

        return missing.Length == 0;
    }

    private void Procure(MakingItemInfo source)
    {
        if (FindBuild(it => IsInRange(it.typeId, source.id)) == null)
        {
            if (LowestFor(source) is { } workshop && !workshop.Needs().Any())
            {
                SaveForLevel(workshop.id);
            }
        }
        else if (OwnBuilds.Count(it => Makes(it, source.id)) < MostAtOneGood
            && TryProcure(source.needItem.Zip(source.needItemNum))
            && FindBuild(it => IsInRange(it.typeId, source.id) && !Makes(it, source.id) && !WorksForHead(it)
                && (IsLed(it, source) || FindLeader(it, source) != null)) is { } build)
        {
            SendLeader(build, source);
            window.Ask(new C2S_ChangeBuildTeamProduce { islandId = build.islandId, buildId = build.buildId, produceId = source.id });
        }
    }

    private static BuildingInfo? LowestFor(MakingItemInfo recipe) =>
        BuildingInfo.configs.Values.Where(it => IsInRange(it.id, recipe.id)).MinBy(static it => it.id);

    private static bool Makes(BuildData build, int recipeId) => build.produces.Exists(team => team.produceId == recipeId && team.endTime > 0);

    /// <summary>Somebody takes the first place there, if need be from other work, unless whoever has it is up to the recipe.</summary>
    private void SendLeader(BuildData build, MakingItemInfo? recipe = null)
    {
        if (!IsLed(build, recipe) && FindLeader(build, recipe) is { } worker)
        {
            window.Ask(new C2S_UnsetActorProduce { actorId = worker.id });
            window.Ask(new C2S_ChangeBuildTeamActor { islandId = build.islandId, buildId = build.buildId, index = 0, actorId = worker.id });
        }
    }

    private bool IsLed(BuildData build, MakingItemInfo? recipe) => recipe != null
        && copy.Actors.GetValueOrDefault(build.produces.FirstOrDefault()?.actorId[0] ?? 0) is { } leader && CanLead(leader, recipe);

    private ActorData? FindLeader(BuildData build, MakingItemInfo? recipe)
    {
        int[] staff = [.. OwnBuilds.Where(it => it == build || WorksForHead(it)).SelectMany(static it => it.produces).SelectMany(static it => it.actorId)];
        return AtHand.Where(it => it.islandId == build.islandId && it.type == GSConstants.EAT_Role && !staff.Contains(it.id)
            && (recipe == null || CanLead(it, recipe))).MinBy(static it => it.state);
    }

    /// <summary>The best dressed gets whatever fits, even what is no better than his own; for what he lacks a workshop is found.</summary>
    private void Dress()
    {
        if (Members.Where(static it => it.type == GSConstants.EAT_Role).MaxBy(static it => it.equips.Count) is not { } wearer)
        {
            return;
        }

        foreach (var item in copy.Force.items.Where(it => IsWearable(it.itemTmplId, wearer)).ToArray())
        {
            window.Ask(new C2S_EquipUp { itemId = item.id, actorId = wearer.id });
        }

        if (MakingItemInfo.configs.Values.FirstOrDefault(it => IsWearable(it.itemId, wearer)
            && !wearer.equips.Exists(worn => worn.pos == ItemTmpl.Find(it.itemId)!.equipmentParts)
            && FindBuild(build => IsInRange(build.typeId, it.id)) != null) is { } recipe && TryProcure(recipe.needItem.Zip(recipe.needItemNum)))
        {
            PursueRecipe(recipe);
        }
    }

    /// <summary>The leader, or else the best whose realm allows it; who had one before may have had his fill.</summary>
    private ActorData? FindUser(ItemData item) => ItemTmpl.Find(item.itemTmplId) is { } row
        ? Members.Where(it => it.type == GSConstants.EAT_Role && it.realm >= row.state[0] && it.realm <= row.state[1])
            .OrderBy(it => it.buffs.Exists(buff => buff.tmplId == row.buffId))
            .ThenByDescending(it => it.id == copy.Force.actorLeaderId).ThenByDescending(static it => it.realm).FirstOrDefault()
        : null;

    private static bool IsWearable(int typeId, ActorData wearer) =>
        ItemTmpl.Find(typeId) is { type: GSConstants.IT_Equip } row && wearer.realm >= row.state[0] && wearer.realm <= row.state[1];

    private BuildData? FindBuild(Func<BuildData, bool> isWanted) => OwnBuilds.FirstOrDefault(isWanted);

    private static int PriceOf(ShopItemData offer) => ItemTmpl.Find(offer.typeId)?.price ?? int.MaxValue;
}
