using Cangming.Game.Client;
using Cangming.Game.Display;

namespace Cangming.Game.UI.Views;

/// <summary>Lets the player choose what a building makes.</summary>
public static class ProduceChoice
{
    /// <summary>The recipes of a building, between its first and its last.</summary>
    public static List<MakingItemInfo> RecipesOf(BuildingInfo row) => row.buildingId is [var first, var last, ..]
        ? [.. Enumerable.Range(first, Math.Max(last - first + 1, 0)).Select(MakingItemInfo.Find).OfType<MakingItemInfo>()]
        : [];

    public static void OnProduceClicked(BuildData build, BuildingInfo row)
    {
        SelectProduceView.SetData(RecipesOf(row), OnSelectProduceCallBack, build);
        if (BuildTeam.RecipeOf(build) is { } current)
        {
            SelectProduceView.SetProduce(current.id);
        }

        SelectProduceView.SetActorId(BuildTeam.WorkersOf(build).FirstOrDefault());
        GameUI.Open<SelectProduceView>();
    }

    /// <summary>What a change to this recipe throws away; empty when nothing is under way, or goes on beside what is made at once.</summary>
    public static string DescribeLoss(BuildData build, MakingItemInfo chosen) =>
        chosen.makingTime > 0 && build.produces is [{ costItem: true } team, ..] && BuildTeam.RecipeOf(build) is { } current && current.id != chosen.id
            ? $"{current.itemName}已做到{ProduceTime.Of(team, current, GameScene.Current?.nowWorldTime ?? 0).Percent}%，换了便白费。"
            : "";

    public static void OnSelectPetClicked(BuildData build)
    {
        SelectItemView.SetData(CheckPetItemList(), OnSelectPetCallBack, build);
        SelectItemView.SetTitle("养哪一只灵兽");
        GameUI.Open<SelectItemView>();
    }

    public static List<ItemData> CheckPetItemList() =>
    [
        .. DataCache.Instance.playerForceData.items
            .Where(it => ItemTmpl.Find(it.itemTmplId) is { type: GSConstants.IT_Pet, makingId: > 0 })
            .OrderByDescending(it => it.itemTmplId),
    ];

    private static void OnSelectProduceCallBack(byte isOk, object? param)
    {
        var (build, chosen) = ((BuildData)param!, SelectProduceView.produceId);
        if (chosen == BuildTeam.RecipeOf(build)?.id)
        {
            return; // What is under way would be lost.
        }

        if (MakingItemInfo.Find(chosen) is { } recipe)
        {
            if (Refuse(recipe, build) is { } reason)
            {
                Tip.Show(reason);
                return;
            }

            MeritsManager.Instance.ChangeMerits(-recipe.meritPointCost);
        }

        GameApp.Instance.SendChangeBuildTeamProduce(build.islandId, build.buildId, chosen);
    }

    /// <summary>Why the recipe can't be chosen; none when it can. Only what is made at once needs everything now.</summary>
    private static string? Refuse(MakingItemInfo recipe, BuildData build) =>
        MeritsManager.Instance.merits < recipe.meritPointCost ? StringConfig.GetValue("Tip_13")
        : recipe.makingTime < 1 ? ProduceNeeds.Describe(build, recipe, isPaid: false).FirstOrDefault()
        : null;

    private static void OnSelectPetCallBack(byte isOk, object? param)
    {
        if (param is not BuildData build || SelectItemView.selectItem is not { } item
            || ItemTmpl.Find(item.itemTmplId) is not { makingId: > 0 } pet || pet.makingId == BuildTeam.RecipeOf(build)?.id)
        {
            return;
        }

        if (BuildingInfo.Find(build.typeId) is { } row && !RecipesOf(row).Exists(it => it.id == pet.makingId))
        {
            Tip.Show($"{row.name}还养不了{pet.name}，先升级吧。");
        }
        else if (MakingItemInfo.Find(pet.makingId) is { } recipe && DescribeLoss(build, recipe) is { Length: > 0 } loss)
        {
            MessageBox.Show($"{loss}\n仍要换成{pet.name}吗？", "确认", "取消", (result, _) =>
            {
                if (result == MessageBox.Confirmed)
                {
                    Raise();
                }
            });
        }
        else
        {
            Raise();
        }

        void Raise() => GameApp.Instance.SendChangeBuildTeamProduce(build.islandId, build.buildId, pet.makingId);
    }
}
