/*
 * Turns a building's first produce team, its recipe and the current time into what a view can
 * show. Of yields nothing at all, a waiting word alone, or a product with its time and perhaps a
 * word. IsHalted puts the same question to ProduceNeeds but answers only yes or no, and leaves out
 * a stock that is still recovering.
 */
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>What a building does now: what it makes and how far that is, or in a word what it waits for.</summary>
public readonly record struct BuildWork(string? Product, ProduceTime? Time, string? Waits)
{
    /// <summary>It lacks nothing: the next period begins it.</summary>
    public const string Ready = "正要开工";

    public static BuildWork Of(BuildData build, BuildingInfo row, int now)
    {
        // A row with an empty buildingId gives default, so Product, Time and Waits are all null.
        if (row.buildingId.Length == 0)
        {
            return default;
        }

        var team = build.produces.FirstOrDefault();
        // A produceId without a recipe counts like having no team: only the word is set.
        if (team is null || MakingItemInfo.Find(team.produceId) is not { } recipe)
        {
            return new BuildWork(null, null, BuildingKind.Of(build.typeId) switch
            {
                BuildingKind.Field => "还没下种",
                BuildingKind.PetGarden => "还没选灵兽",
                _ => "还没选活计",
            });
        }

        // A team whose endTime is not 0 is at work and has no word. At 0, a started team is told
        // what it lacks, a stopped one that it has stopped.
        return new BuildWork(recipe.itemName, ProduceTime.Of(team, recipe, now), team.endTime != 0 ? null : team.start ? NameOf(ProduceNeeds.Find(build, row, recipe)) : "已停工");
    }

    /// <summary>Somebody was sent there to work, and can't.</summary>
    public static bool IsHalted(BuildData build) =>
        build.produces.FirstOrDefault() is { start: true, endTime: 0 } team && Array.Exists(team.actorId, static it => it > 0)
        && BuildingKind.Of(build.typeId) is >= GSBuildMgr.ProduceBuildStart and <= GSBuildMgr.ProduceBuildEnd
        && BuildingInfo.Find(build.typeId) is { } row && BuildTeam.RecipeOf(build) is { } recipe
        && ProduceNeeds.Find(build, row, recipe) is not (WorkLack.None or WorkLack.Resource);

    /// <summary>
    /// None has no arm of its own and falls through to Ready, as would a lack added later without
    /// one.
    /// </summary>
    private static string NameOf(WorkLack lack) => lack switch
    {
        WorkLack.Leader => "缺人主持",
        WorkLack.Realm => "主持者境界不够",
        WorkLack.Profession => "主持者技艺不够",
        WorkLack.OtherLeader => "要换人主持",
        WorkLack.Formula => "缺图谱",
        WorkLack.Items => "缺材料",
        WorkLack.Money => "缺灵石",
        WorkLack.Reiki => "岛上没有灵气",
        WorkLack.Resource => "等存量恢复",
        _ => Ready,
    };
}
