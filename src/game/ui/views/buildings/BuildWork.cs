using Cangming.Game.Client;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>What a building does now: what it makes and how far that is, or in a word what it waits for.</summary>
public readonly record struct BuildWork(string? Product, ProduceTime? Time, string? Waits)
{
    /// <summary>It lacks nothing: the next period begins it.</summary>
    public const string Ready = "正要开工";

    private const int Fields = 7;
    private const int Pets = 25;

    public static BuildWork Of(BuildData build, BuildingInfo row, int now)
    {
        if (row.buildingId.Length == 0)
        {
            return default;
        }

        var team = build.produces.FirstOrDefault();
        if (team is null || MakingItemInfo.Find(team.produceId) is not { } recipe)
        {
            return new BuildWork(null, null, GSBuildMgr.GetBuildType(build.typeId) switch
            {
                Fields => "还没下种",
                Pets => "还没选灵兽",
                _ => "还没选活计",
            });
        }

        return new BuildWork(recipe.itemName, ProduceTime.Of(team, recipe, now), team.endTime != 0 ? null : Missing(build, row, team, recipe));
    }

    private static string Missing(BuildData build, BuildingInfo row, ProduceTeamData team, MakingItemInfo recipe)
    {
        var leader = DataPool.Instance.TryGetActorData(team.actorId[0]);
        if (!team.start)
        {
            return "已停工";
        }

        if (row.minPeople >= 1)
        {
            if (leader is null)
            {
                return "缺人主持";
            }

            if (ProduceNeeds.LacksRealm(recipe, leader))
            {
                return "主持者境界不够";
            }

            if (ProduceNeeds.LacksProfession(recipe, leader))
            {
                return "主持者技艺不够";
            }

            if (ProduceNeeds.HasDoneIt(recipe, leader))
            {
                return "要换人主持";
            }
        }

        return ProduceNeeds.LacksFormula(recipe, leader) ? "缺图谱"
            : !team.costItem && ProduceNeeds.LacksStuff(recipe) ? "缺材料"
            : !team.costItem && DataCache.Instance.playerForceData.money < recipe.lingShiCost ? "缺灵石"
            : row.reikiCost >= 1 && DataPool.Instance.TryGetIslandData(build.islandId)?.reiki < 1 ? "岛上没有灵气"
            : build.resource < recipe.costResource ? "等存量恢复"
            : Ready;
    }
}
