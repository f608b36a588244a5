using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.World;

namespace Cangming.Game.UI;

/// <summary>One thing about the family in words.</summary>
public sealed class ForceDataAttrLabel : DataLabel<ForceData>, ForceDataAttrEntry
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
        wareSize,
    }

    public DataType dataType { get; set; }

    public override long GetListenDataFieldsMask() => dataType switch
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
        DataType.wareSize => Flags(ForceData._FLAG_WARESIZE),
        _ => 0,
    };

    private static int Now => GameScene.Current?.nowWorldTime ?? 0;

    protected override string? Describe(ForceData data) => dataType switch
    {
        DataType.none => "",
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

        // An heir who has died or left will be passed over.
        DataType.nextLeaderId => Names.Actor(DataCache.Instance.TryGetActor(data.nextLeaderId)?.id ?? 0, "无"),
        DataType.level => DataCache.Instance.GetPlayerForceLevelString(),
        DataType.totalAllMortalsCount when data.id != GSWorld.kCustomPlayerForceId => "未知",
        DataType.totalAllMortalsCount => $"{GameScene.Current?.GetTotalPlayerIslandMortalsCount() ?? 0}",
        DataType.nowGeneration => GetGenerationCharacter(data.familyGenealogy, Now),
        DataType.money => $"{data.money}",
        _ => "-未实现-",
    };

    /// <summary>The character that the children of this time bear in their names.</summary>
    public static string GetGenerationCharacter(string? genealogy, int now) =>
        string.IsNullOrEmpty(genealogy) ? "" : genealogy[(GSForce.GetFamilyGeneration(now) - 1) % genealogy.Length].ToString();
}
