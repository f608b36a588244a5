using vrel.game.quest;

namespace Cangming.Player;

/// <summary>The quests, which teach a new player what there is to do.</summary>
partial class ScriptedPlayer
{
    private const int MostAtOneGood = 3;

    private int savings;    // for what the quest asks next

    private QuestTmpl? Quest => copy.Quest is { } quest ? QuestTmpl.Find(quest.id) : null;

    private void FollowQuest()
    {
        savings = 0;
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
            case GSQuest.QET_EquipItem:
                Dress();
                break;
            case GSQuest.QET_ShopBuy when copy.Shop.Where(static it => it.buyNum > 0).MinBy(PriceOf) is { } offer:
                window.Ask(new C2S_BuyShopItem { index = offer.index, typeId = offer.typeId, buyNum = 1 });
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
            case GSQuest.QET_UseItem when row.number == 1 && FindItem(row.parameter) is { } item:
                window.Ask(new C2S_UseItem { itemId = item.id, actorId = copy.Force.actorLeaderId, num = 1 });
                break;
        }
    }

    private void SaveFor(int typeId)
    {
        savings = BuildingInfo.Find(typeId)?.costMoney ?? 0;
        if (OwnIslands.Where(static it => it.actorsCount > 0).OrderByDescending(it => it == Home)
            .FirstOrDefault(it => Money >= savings && Ground.FindPlace(it, BuildsOn(it), BuildingInfo.Find(typeId)!) != null) is { } island)
        {
            TryBuild(island, typeId);
        }
    }

    private void PursueWorker(int typeId)
    {
        if (FindBuild(it => it.typeId == typeId) is not { } build)
        {
            SaveFor(typeId);
        }
        else
        {
            SendLeader(build);
        }
    }

    private void PursueRecipe(MakingItemInfo recipe)
    {
        var workshop = BuildingInfo.configs.Values.Where(it => IsInRange(it.id, recipe.id)).MinBy(static it => it.id)!;
        if (FindBuild(it => IsInRange(it.typeId, recipe.id)) is { } build)
        {
            if (recipe.makingTime == 0)
            {
                savings = recipe.lingShiCost;
                if (!CanPay(recipe))
                {
                    Procure(recipe);
                    return;
                }

                SendLeader(build);
            }

            window.Ask(new C2S_ChangeBuildTeamProduce { islandId = build.islandId, buildId = build.buildId, produceId = recipe.id });
        }
        else if (FindBuild(it => BuildingKind.Of(it.typeId) == BuildingKind.Of(workshop.id)) is { } lower)
        {
            savings = BuildingInfo.Find(lower.typeId + 1)!.upgradeMoney;
            TryRaise(lower, Money);
        }
        else
        {
            SaveFor(BuildingKind.FirstLevel(BuildingKind.Of(workshop.id)));
        }
    }

    /// <summary>A few buildings are set to make what the recipe lacks.</summary>
    private void Procure(MakingItemInfo recipe)
    {
        foreach (var item in recipe.needItem.Where((it, i) => Stock(it) < recipe.needItemNum[i]))
        {
            if (MakingItemInfo.configs.Values.FirstOrDefault(it => it.itemId == item && it.makingTime > 0) is { } source
                && OwnBuilds.Count(it => Makes(it, source.id)) < MostAtOneGood
                && FindBuild(it => IsInRange(it.typeId, source.id) && !Makes(it, source.id)) is { } build)
            {
                SendLeader(build);
                window.Ask(new C2S_ChangeBuildTeamProduce { islandId = build.islandId, buildId = build.buildId, produceId = source.id });
            }
        }
    }

    private static bool Makes(BuildData build, int recipeId) => build.produces.Exists(team => team.produceId == recipeId && team.endTime > 0);

    /// <summary>Somebody takes the first place there, if need be from other work.</summary>
    private void SendLeader(BuildData build)
    {
        int[] staff = [.. build.produces.SelectMany(static it => it.actorId)];
        if (AtHand.Where(it => it.islandId == build.islandId && it.type == GSConstants.EAT_Role && !staff.Contains(it.id))
            .MinBy(static it => it.state) is { } worker)
        {
            window.Ask(new C2S_UnsetActorProduce { actorId = worker.id });
            window.Ask(new C2S_ChangeBuildTeamActor { islandId = build.islandId, buildId = build.buildId, index = 0, actorId = worker.id });
        }
    }

    /// <summary>The best dressed gets whatever fits, even what is no better than his own.</summary>
    private void Dress()
    {
        if (Members.Where(static it => it.type == GSConstants.EAT_Role).MaxBy(static it => it.equips.Count) is { } wearer)
        {
            foreach (var item in copy.Force.items.Where(it => ItemTmpl.Find(it.itemTmplId) is { type: GSConstants.IT_Equip } row
                && wearer.realm >= row.state[0] && wearer.realm <= row.state[1]).ToArray())
            {
                window.Ask(new C2S_EquipUp { itemId = item.id, actorId = wearer.id });
            }
        }
    }

    private BuildData? FindBuild(Func<BuildData, bool> isWanted) => OwnBuilds.FirstOrDefault(isWanted);

    private static int PriceOf(ShopItemData offer) => ItemTmpl.Find(offer.typeId)?.price ?? int.MaxValue;
}
