using Cangming.Game.Client;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>What a building lacks for a recipe, as the world judges it.</summary>
public static class ProduceNeeds
{
    private static readonly WorkLack[] ofRecipe =
        [WorkLack.Realm, WorkLack.Profession, WorkLack.OtherLeader, WorkLack.Items, WorkLack.Money, WorkLack.Formula];

    public static bool Lacks(BuildData build, WorkLack what, MakingItemInfo recipe) =>
        BuildingInfo.Find(build.typeId) is { } row && WorkRules.Lacks(what, row, recipe, new KnownWorkshop(build), LeaderOf(build));

    /// <summary>The first thing that keeps the work from going on.</summary>
    public static WorkLack Find(BuildData build, BuildingInfo row, MakingItemInfo recipe) =>
        WorkRules.FindLack(row, recipe, new KnownWorkshop(build), LeaderOf(build), build.produces[0].costItem);

    /// <summary>What keeps a recipe from being made, each in a line for the player.</summary>
    public static IEnumerable<string> Describe(BuildData build, MakingItemInfo recipe, bool isPaid) =>
        from lack in ofRecipe
        where !(isPaid && lack is WorkLack.Items or WorkLack.Money or WorkLack.Formula) && Lacks(build, lack, recipe)
        select lack switch
        {
            WorkLack.Realm => $"主持的人要到{RoleState.Find(recipe.needState)?.stateName}",
            WorkLack.Profession => $"主持的人要有{LifeProfessionInfo.Find(recipe.lifeProfessionId)?.name}的技艺",
            WorkLack.OtherLeader => "主持的人已做过一回，要换一位",
            WorkLack.Items => "材料不够",
            WorkLack.Money => "灵石不够",
            _ => $"缺少{ItemTmpl.Find(recipe.formulaItemId)?.name}",
        };

    /// <summary>The grade that a recipe asks for; none for one that any beginner may try.</summary>
    public static LifeProfessionInfo? CraftFor(MakingItemInfo recipe) =>
        recipe.lifeProfessionId % 1000 > 0 ? LifeProfessionInfo.Find(recipe.lifeProfessionId) : null;

    /// <summary>Names the materials of which the family has too few.</summary>
    public static string DescribeMissing(MakingItemInfo recipe) => "缺" + string.Join('、',
        from need in recipe.needItem.Zip(recipe.needItemNum)
        let item = ItemTmpl.Find(need.First)
        where item is not null && DataPool.Instance.GetForceItemNum(item.id) < need.Second
        select item.name);

    private static KnownWorker? LeaderOf(BuildData build) => BuildTeam.LeaderOf(build) is { } leader ? new KnownWorker(leader) : null;
}
