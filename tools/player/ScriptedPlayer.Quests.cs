using vrel.game.quest;

namespace Cangming.Player;

/// <summary>The quests, which teach a new player what there is to do.</summary>
partial class ScriptedPlayer
{
    private void FollowQuest()
    {
        if (copy.Quest is not { } quest || QuestTmpl.Find(quest.id) is not { } row)
        {
            return;
        }

        if (quest.num >= row.number)
        {
            window.Ask(new C2S_CompleteQuest { id = quest.id });
            return;
        }

        switch (row.type)
        {
            case GSQuest.QET_CreateBuild or GSQuest.QET_HaveBuild when Home is { } home:
                TryBuild(home, row.parameter);
                break;
            case GSQuest.QET_BuildActor when FindBuild(it => it.typeId == row.parameter) is { } build:
                Staff(build);
                break;
            case GSQuest.QET_BuildProduce:
                PursueRecipe(row.parameter);
                break;
            case GSQuest.QET_ShopBuy when copy.Shop.Where(static it => it.buyNum > 0).MinBy(PriceOf) is { } offer:
                window.Ask(new C2S_BuyShopItem { index = offer.index, typeId = offer.typeId, buyNum = 1 });
                break;
            case GSQuest.QET_ShopSellUp when copy.Force.items.MaxBy(static it => it.num) is { } goods:
                window.Ask(new C2S_SellUpItem { itemId = goods.itemTmplId, num = (short)(goods.num / 2 + 1) });
                break;
            case GSQuest.QET_Explore when copy.Force.exploreActors.Count == 0
                && AtHand.Where(it => it.id != copy.Force.actorLeaderId).MaxBy(Strength) is { } scout:
                window.Ask(new C2S_UnsetActorProduce { actorId = scout.id });
                window.Ask(new C2S_ChangeExploreActor { id = scout.id, index = 0 });
                break;
            case GSQuest.QET_Cangjingge when copy.Force.items.Find(static it => ItemTmpl.Find(it.itemTmplId) is { skillId: > 0 }) is { } book:
                window.Ask(new C2S_AddSkillLearn { group = GSConstants.MaxSkillLearnGroup - 1, itemId = book.id });
                break;
            case GSQuest.QET_UseItem when FindItem(row.parameter) is { } item:
                window.Ask(new C2S_UseItem { itemId = item.id, actorId = copy.Force.actorLeaderId, num = 1 });
                break;
        }
    }

    private void PursueRecipe(int recipeId)
    {
        if (FindBuild(it => IsInRange(it.typeId, recipeId)) is { } build && CanPay(MakingItemInfo.Find(recipeId)!))
        {
            window.Ask(new C2S_ChangeBuildTeamProduce { islandId = build.islandId, buildId = build.buildId, produceId = recipeId });
        }
    }

    private BuildData? FindBuild(Func<BuildData, bool> isWanted) =>
        copy.Builds.Values.FirstOrDefault(it => copy.Islands.GetValueOrDefault(it.islandId)?.hostForce == family && isWanted(it));

    private static int PriceOf(ShopItemData offer) => ItemTmpl.Find(offer.typeId)?.price ?? int.MaxValue;
}
