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

    protected override (long Fields, Func<ForceData, string?> Text) Entry => dataType switch
    {
        DataType.none => (0, _ => ""),
        DataType.id => (Flags(ForceData._FLAG_ID), it => $"{it.id}"),
        DataType.name => (Flags(ForceData._FLAG_ID), it => Names.Force(it.id, "未知")),
        DataType.actorLeader => (Flags(ForceData._FLAG_ACTORLEADERID), it => Names.Actor(it.actorLeaderId, "未知")),
        DataType.homeCenterIslandId => (Flags(ForceData._FLAG_HOMECENTERISLANDID), it => Names.Island(it.homeCenterIslandId, "未知")),
        DataType.mortalsCount => (Flags(ForceData._FLAG_MORTALSCOUNT), it => $"{it.mortalsCount}"),
        DataType.actorsCount => (Flags(ForceData._FLAG_ACTORSCOUNT), it => $"{it.actorsCount}"),
        DataType.islandsCount => (Flags(ForceData._FLAG_ISLANDSCOUNT), it => $"{it.islandsCount}"),
        DataType.items => (Flags(ForceData._FLAG_ITEMS), it => Names.Items(it.items)),
        DataType.leaderServedTime => (Flags(ForceData._FLAG_LEADERSERVEDTIME), it => Now - it.leaderServedTime is > GSWorld.PeriodsOfYear and var served
            ? $"族长在位{served / GSWorld.PeriodsOfYear}年"
            : "族长在位不足1年"),
        DataType.leaderGeneration => (Flags(ForceData._FLAG_LEADERGENERATION), it => it.leaderGeneration >= 2 ? $"第{it.leaderGeneration}任族长" : "初代族长"),

        // An heir who has died or left will be passed over.
        DataType.nextLeaderId => (Flags(ForceData._FLAG_NEXTLEADERID), it => Names.Actor(DataCache.Instance.TryGetActor(it.nextLeaderId)?.id ?? 0, "无")),
        DataType.level => (Flags(ForceData._FLAG_ACTORSCOUNT), _ => DataCache.Instance.GetPlayerForceLevelString()),
        DataType.totalAllMortalsCount => (0, it => it.id == GSWorld.kCustomPlayerForceId ? $"{GameScene.Current?.GetTotalPlayerIslandMortalsCount() ?? 0}" : "未知"),
        DataType.nowGeneration => (0, it => GetGenerationCharacter(it.familyGenealogy, Now)),
        DataType.money => (Flags(ForceData._FLAG_MONEY), it => $"{it.money}"),
        DataType.wareSize => (Flags(ForceData._FLAG_WARESIZE), _ => "-未实现-"),
        _ => (0, _ => "-未实现-"),
    };

    private static int Now => GameScene.Current?.nowWorldTime ?? 0;

    /// <summary>The character whose turn it is by the years. Children of the family bear the one after their father's.</summary>
    public static string GetGenerationCharacter(string? genealogy, int now) =>
        string.IsNullOrEmpty(genealogy) ? "" : genealogy[(GSForce.GetFamilyGeneration(now) - 1) % genealogy.Length].ToString();
}
