using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>Whom the family would send to a contest, as its people are today.</summary>
public static class ContestTeam
{
    private const int SendsNobody = 0;
    private const int SendsAny = 2;
    private const int MostNames = 5;

    public static string Describe(ActivityTmpl row, ContestData contest)
    {
        if (contest.joinState == SendsNobody)
        {
            return "本家谁也不去。";
        }

        if (!(ForcesLvTmpl.GetPowerLvTmpl(DataCache.Instance.GetTotalActorsPower())?.id >= row.forcesLv))
        {
            return "照眼下看，家族等级不够，谁也去不成。";
        }

        var years = contest.time - (GameScene.Current?.nowWorldTime ?? 0) / GSWorld.PeriodsOfYear;
        var able = DataCache.Instance.GetActorList().Where(it => it.islandId != 0 && ContestRules.Admits(row, it.realm, it.age + years, it.state)).ToList();
        if (able.Count == 0)
        {
            return "照眼下看，到那天没有合条件的人。";
        }

        if (contest.joinState == SendsAny && able.Count > row.maxPeople)
        {
            return $"照眼下看，从{able.Count}人里抽{row.maxPeople}人。";
        }

        var team = able.OrderByDescending(it => GSActor.ScoreOf(it.attr)).ThenByDescending(it => it.realm).Take(row.maxPeople).ToList();
        return $"照眼下看，去的是{string.Join('、', team.Take(MostNames).Select(it => it.name))}{(team.Count > MostNames ? $"等{team.Count}人" : "")}。";
    }
}
