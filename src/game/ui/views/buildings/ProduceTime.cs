using Cangming.Game.Client;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>How far a batch is, and how many periods it still takes.</summary>
public readonly record struct ProduceTime(int Left, double Progress)
{
    public int Percent => (int)(Progress * 100);

    public static ProduceTime Of(ProduceTeamData team, MakingItemInfo recipe, int now)
    {
        if (team.endTime == 0)
        {
            return new ProduceTime(recipe.makingTime - team.costTime, Share(team.costTime, recipe));
        }

        var left = Math.Max(team.endTime - now, 0);
        return new ProduceTime(left, Share(recipe.makingTime - team.speed * left, recipe));
    }

    /// <summary>The periods that a batch takes with those who work there now; none while nobody does.</summary>
    public static int? OfBatch(BuildData build, MakingItemInfo recipe)
    {
        if (BuildingInfo.Find(build.typeId) is not { } row)
        {
            return null;
        }

        var workers = BuildTeam.WorkersOf(build).Select(DataPool.Instance.TryGetActorData).OfType<ActorData>();
        var trade = BuildTrade.Of(build.typeId);
        var points = workers.Sum(it => trade?.SkillOf(it) ?? WorkRules.FullSpeed);
        return points > 0 || row.minPeople == 0
            ? Math.Max((int)(recipe.makingTime / WorkRules.SpeedOf(row, points + (BuildTeam.HelpFor(build, row)?.Points ?? 0))), 1)
            : null;
    }

    /// <summary>How often there is a batch with those who work there now; none while nobody does. Many hands soon wait for the stock.</summary>
    public static string? DescribePace(BuildData build, MakingItemInfo recipe)
    {
        var growth = BuildingInfo.Find(build.typeId)?.resourceAdd ?? 0;
        var stocking = growth > 0 ? (recipe.costResource + growth - 1) / growth : 0;
        return OfBatch(build, recipe) is not { } work ? null
            : stocking > work ? $"存量每{stocking}旬够一份"
            : $"每{work}旬一份";
    }

    private static double Share(double done, MakingItemInfo recipe) => recipe.makingTime < 1 ? 0 : Math.Clamp(done / recipe.makingTime, 0, 1);
}
