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

    public override long GetListenDataFieldsMask() => dataType switch
    {
        DataType.id or DataType.name => Flags(IslandData._FLAG_ID),
        DataType.hostActor => Flags(IslandData._FLAG_HOSTACTOR),
        DataType.hostForce => Flags(IslandData._FLAG_HOSTFORCE),
        DataType.state => Flags(IslandData._FLAG_STATE),
        DataType.freeMortalsNum or DataType.freeMortalsAdd => Flags(IslandData._FLAG_FREEMORTALSNUM),
        DataType.builds => Flags(IslandData._FLAG_BUILDS),
        DataType.type => Flags(IslandData._FLAG_TMPLID),
        DataType.actorNum or (>= DataType.realm1 and <= DataType.realm6) => Flags(IslandData._FLAG_ACTORSCOUNT),
        DataType.maxActor => Flags(IslandData._FLAG_MAXACTORNUM),
        DataType.reiki => Flags(IslandData._FLAG_REIKI, IslandData._FLAG_REIKIMAX),
        DataType.reikiRecover => Flags(IslandData._FLAG_REIKIRECOVER),
        DataType.reikiCost => Flags(IslandData._FLAG_REIKICOST),
        DataType.reikiState => Flags(IslandData._FLAG_REIKI, IslandData._FLAG_REIKIMAX, IslandData._FLAG_REIKIRECOVER, IslandData._FLAG_REIKICOST),
        _ => 0,
    };

    protected override string? Describe(IslandData data) => dataType switch
    {
        DataType.none => "",
        DataType.id => $"{data.id}",
        DataType.name => Names.Island(data.id, "未知"),
        DataType.hostActor => Names.Actor(data.hostActor, "无"),
        DataType.hostForce => Names.Force(data.hostForce, "无"),
        DataType.state => $"{data.state}",
        DataType.freeMortalsNum => $"{data.freeMortalsNum}/{IslandTmpl.Find(data.tmplId)?.maxPeopleNum}",
        DataType.freeMortalsAdd => $"{(int)(data.freeMortalsNum * GSIsland.MortalsGrowth)}",
        DataType.type => IslandTmpl.Find(data.tmplId)?.islandName ?? "",
        DataType.actorNum => $"{data.actorsCount}（{GetFreeStateActorNum()}空闲）",
        DataType.maxActor => StringConfig.GetFormatValue("Tip_1", data.maxActorNum),
        >= DataType.realm1 and <= DataType.realm6 => $"{GetRealmActorNum(dataType - DataType.realm1 + 1)}名",
        DataType.reiki => $"{data.reiki}/{data.reikiMax}",
        DataType.reikiRecover => $"{data.reikiRecover}",
        DataType.reikiCost => $"{data.reikiCost}",
        DataType.reikiState => data.reikiCost > data.reikiRecover ? "灵气超出" : "",
        DataType.builds => "-builds 未实现-",
        _ => "-未实现-",
    };
}
