using Cangming.Game.Client;
using Cangming.World;

namespace Cangming.Game.UI;

/// <summary>One thing about an island in words.</summary>
public sealed class IslandDataAttrLabel : DataLabel<IslandData>, IslandDataAttrEntry
{
    public enum DataType
    {
        none = 0,
        id = 1,
        name = 2,
        hostActor = 3,
        hostForce = 4,
        state = 5,
        ore1Count = 6,
        ore1MiningProgress = 7,
        ore2Count = 8,
        ore2MiningProgress = 9,
        ore3Count = 10,
        ore3MiningProgress = 11,
        ore4Count = 12,
        ore4MiningProgress = 13,
        ore5Count = 14,
        ore5MiningProgress = 15,
        freeMortalsNum = 16,
        familyMortalsNum = 17,
        builds = 18,
        type = 19,
        actorNum = 20,
        maxActor = 21,
        freeMortalsAdd = 22,
        realm1 = 23,
        realm2 = 24,
        realm3 = 25,
        realm4 = 26,
        realm5 = 27,
        realm6 = 28,
        reiki = 29,
        reikiRecover = 30,
        reikiCost = 31,
        reikiState = 32,
    }

    public DataType dataType { get; set; }

    private IEnumerable<ActorData> People => Known.Where(it => it.islandId == Shown?.id);

    // On an island that was won, strangers who were once seen there are still known.
    private IEnumerable<ActorData> Known =>
        Shown?.hostForce == DataCache.Instance.playerForceData.id ? DataCache.Instance.GetActorList() : DataPool.Instance.GetActorMap().Values;

    public int GetFreeStateActorNum() => People.Count(it => it.state == 0);

    public int GetRealmActorNum(int type) => People.Count(it => RoleState.Find(it.realm)?.stateLv == type);

    protected override (long Fields, Func<IslandData, string?> Text) Entry => dataType switch
    {
        DataType.none => (0, _ => ""),
        DataType.id => (Flags(IslandData._FLAG_ID), it => $"{it.id}"),
        DataType.name => (Flags(IslandData._FLAG_ID), it => Names.Island(it.id, "未知")),
        DataType.hostActor => (Flags(IslandData._FLAG_HOSTACTOR), it => Names.Actor(it.hostActor, "无")),
        DataType.hostForce => (Flags(IslandData._FLAG_HOSTFORCE), it => Names.Force(it.hostForce, "无")),
        DataType.state => (Flags(IslandData._FLAG_STATE), it => $"{it.state}"),
        DataType.freeMortalsNum => (Flags(IslandData._FLAG_FREEMORTALSNUM), it => $"{it.freeMortalsNum}/{IslandTmpl.Find(it.tmplId)?.maxPeopleNum}"),
        DataType.freeMortalsAdd => (Flags(IslandData._FLAG_FREEMORTALSNUM), it => $"{(int)(it.freeMortalsNum * GSIsland.MortalsGrowth)}"),
        DataType.builds => (Flags(IslandData._FLAG_BUILDS), _ => "-builds 未实现-"),
        DataType.type => (Flags(IslandData._FLAG_TMPLID), it => IslandTmpl.Find(it.tmplId)?.islandName ?? ""),
        DataType.actorNum => (Flags(IslandData._FLAG_ACTORSCOUNT), it => $"{it.actorsCount}（{GetFreeStateActorNum()}空闲）"),
        DataType.maxActor => (Flags(IslandData._FLAG_MAXACTORNUM), it => StringConfig.GetFormatValue("Tip_1", it.maxActorNum)),
        >= DataType.realm1 and <= DataType.realm6 => (Flags(IslandData._FLAG_ACTORSCOUNT), _ => $"{GetRealmActorNum(dataType - DataType.realm1 + 1)}名"),
        DataType.reiki => (Flags(IslandData._FLAG_REIKI, IslandData._FLAG_REIKIMAX), it => $"{it.reiki}/{it.reikiMax}"),
        DataType.reikiRecover => (Flags(IslandData._FLAG_REIKIRECOVER), it => $"{it.reikiRecover}"),
        DataType.reikiCost => (Flags(IslandData._FLAG_REIKICOST), it => $"{it.reikiCost}"),
        DataType.reikiState => (
            Flags(IslandData._FLAG_REIKI, IslandData._FLAG_REIKIMAX, IslandData._FLAG_REIKIRECOVER, IslandData._FLAG_REIKICOST),
            it => it.reikiCost > it.reikiRecover ? "灵气超出" : ""),
        _ => (0, _ => "-未实现-"),
    };
}
