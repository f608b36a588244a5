using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.World;

namespace Cangming.Game.UI;

/// <summary>One thing about the family in words.</summary>
public sealed class ForceDataAttrLabel : DataLabel<ForceData>
{
    public enum DataType
    {
        none,
        id,
        name,
        actorLeader,
        homeCenterIslandId,
        mortalsCount,
        actorsCount,
        islandsCount,
        items,
        leaderServedTime,
        leaderGeneration,
        nextLeaderId,
        level,
        totalAllMortalsCount,
        nowGeneration,
        money,
    }

    public DataType dataType { get; set; }

    public override long listenDataTypesMask => dataType switch
    {
        DataType.id or DataType.name => Flags(ForceData._FLAG_ID),
        DataType.actorLeader => Flags(ForceData._FLAG_ACTORLEADERID),
        DataType.homeCenterIslandId => Flags(ForceData._FLAG_HOMECENTERISLANDID),
        DataType.mortalsCount => Flags(ForceData._FLAG_MORTALSCOUNT),
        DataType.actorsCount or DataType.level => Flags(ForceData._FLAG_ACTORSCOUNT),
        DataType.islandsCount => Flags(ForceData._FLAG_ISLANDSCOUNT),
        DataType.items => Flags(ForceData._FLAG_ITEMS),
        DataType.leaderServedTime => Flags(ForceData._FLAG_LEADERSERVEDTIME),
        DataType.leaderGeneration => Flags(ForceData._FLAG_LEADERGENERATION),
        DataType.nextLeaderId => Flags(ForceData._FLAG_NEXTLEADERID),
        DataType.money => Flags(ForceData._FLAG_MONEY),
        _ => 0,
    };

    private static int Now => GameScene.Current?.nowWorldTime ?? 0;

    protected override string? Describe(ForceData data) => dataType switch
    {
        DataType.id => $"{data.id}",
        DataType.name => Names.Force(data.id, "未知"),
        DataType.actorLeader => Names.Actor(data.actorLeaderId, "未知"),
        DataType.homeCenterIslandId => Names.Island(data.homeCenterIslandId, "未知"),
        DataType.mortalsCount => $"{data.mortalsCount}",
        DataType.actorsCount => $"{data.actorsCount}",
        DataType.islandsCount => $"{data.islandsCount}",
        DataType.items => Names.Items(data.items),
        DataType.leaderServedTime => Now - data.leaderServedTime is > GSWorld.PeriodsOfYear and var served
            ? $"族长在位{served / GSWorld.PeriodsOfYear}年"
            : "族长在位不足1年",
        DataType.leaderGeneration => data.leaderGeneration >= 2 ? $"第{data.leaderGeneration}任族长" : "初代族长",
        DataType.nextLeaderId => Names.Actor(data.nextLeaderId, "无"),
        DataType.level => DataCache.Instance.GetPlayerForceLevelString(),
        DataType.totalAllMortalsCount => $"{GameScene.Current?.GetTotalPlayerIslandMortalsCount() ?? 0}",
        DataType.nowGeneration => GetGenerationCharacter(data.familyGenealogy, Now),
        DataType.money => $"{data.money}",
        _ => "",
    };

    /// <summary>The character that the children of this time bear in their names.</summary>
    public static string GetGenerationCharacter(string? genealogy, int now) =>
        string.IsNullOrEmpty(genealogy) ? "" : genealogy[(GSForce.GetFamilyGeneration(now) - 1) % genealogy.Length].ToString();
}
