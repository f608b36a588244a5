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

    private static double Share(double done, MakingItemInfo recipe) => recipe.makingTime < 1 ? 0 : Math.Clamp(done / recipe.makingTime, 0, 1);
}
