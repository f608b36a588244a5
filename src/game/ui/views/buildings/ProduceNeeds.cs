using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>What a recipe asks for and the family or the worker who leads lacks.</summary>
public static class ProduceNeeds
{
    /// <summary>Profession ids count kind × 1000 + grade.</summary>
    private const int ProfessionKind = 1000;

    public static bool LacksRealm(MakingItemInfo recipe, ActorData? leader) =>
        recipe.needState >= 1 && !(leader?.realm >= recipe.needState);

    public static bool LacksProfession(MakingItemInfo recipe, ActorData? leader) =>
        recipe.lifeProfessionId > 0 && (leader is null || !HasProfession(leader, recipe.lifeProfessionId));

    public static bool LacksStuff(MakingItemInfo recipe) =>
        recipe.needItem.Zip(recipe.needItemNum).Any(it => DataPool.Instance.GetForceItemNum(it.First) < it.Second);

    public static bool LacksFormula(MakingItemInfo recipe, ActorData? leader) => recipe.formulaItemId > 0
        && !DataPool.Instance.IsHaveItem(recipe.formulaItemId, 1)
        && (leader is null || !DataPool.Instance.IsHaveItem(leader, recipe.formulaItemId, 1));

    /// <summary>Some things a person can do only once in a life.</summary>
    public static bool HasDoneIt(MakingItemInfo recipe, ActorData? leader) =>
        recipe.eventTypeGroup > 0 && leader?.completeEvents.Contains(recipe.eventTypeGroup) == true;

    /// <summary>Whether an actor knows a profession at that grade; one whose professions are unknown passes.</summary>
    public static bool HasProfession(ActorData actor, int professionId)
    {
        var kind = professionId / ProfessionKind;
        return kind < 1 || actor.produceProfessionId.Count < kind || actor.produceProfessionId[kind - 1] >= professionId;
    }

    /// <summary>What keeps a recipe from being made, each in a line for the player.</summary>
    public static IEnumerable<string> Describe(MakingItemInfo recipe, ActorData? leader, bool isPaid)
    {
        if (LacksRealm(recipe, leader))
        {
            yield return $"主持的人要到{RoleState.Find(recipe.needState)?.stateName}";
        }

        if (LacksProfession(recipe, leader))
        {
            yield return $"主持的人要有{LifeProfessionInfo.Find(recipe.lifeProfessionId)?.name}的技艺";
        }

        if (HasDoneIt(recipe, leader))
        {
            yield return "主持的人已做过一回，要换一位";
        }

        if (!isPaid && LacksStuff(recipe))
        {
            yield return "材料不够";
        }

        if (!isPaid && DataCache.Instance.playerForceData.money < recipe.lingShiCost)
        {
            yield return "灵石不够";
        }

        if (!isPaid && LacksFormula(recipe, leader))
        {
            yield return $"缺少{ItemTmpl.Find(recipe.formulaItemId)?.name}";
        }
    }
}
