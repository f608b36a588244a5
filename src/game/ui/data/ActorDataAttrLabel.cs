using Cangming.Game.Client;
using Cangming.Game.UI.Views;

namespace Cangming.Game.UI;

/// <summary>One thing about a person in words.</summary>
public sealed partial class ActorDataAttrLabel : DataLabel<ActorData>, ActorDataAttrEntry
{
    public DataType dataType { get; set; }

    /// <summary>Without a link: for rows and buttons, which a click on the name shall reach.</summary>
    public bool isPlain { get; set; }

    public override long GetListenDataFieldsMask() => dataType switch
    {
        DataType.id or DataType.createTime => Flags(ActorData._FLAG_ID),
        DataType.name => Flags(ActorData._FLAG_NAME),
        DataType.faceValue => Flags(ActorData._FLAG_FACEVALUE),
        DataType.force => Flags(ActorData._FLAG_FORCEID),
        DataType.island => Flags(ActorData._FLAG_ISLANDID),
        DataType.x => Flags(ActorData._FLAG_X),
        DataType.y => Flags(ActorData._FLAG_Y),
        DataType.father => Flags(ActorData._FLAG_FATHER),
        DataType.mother => Flags(ActorData._FLAG_MOTHER),
        DataType.children => Flags(ActorData._FLAG_CHILDREN),
        DataType.spouse => Flags(ActorData._FLAG_SPOUSE),
        DataType.master => Flags(ActorData._FLAG_MASTER),
        DataType.sex => Flags(ActorData._FLAG_SEX),
        DataType.merits => Flags(ActorData._FLAG_MERITS),
        DataType.exp => Flags(ActorData._FLAG_EXP),
        DataType.expInfo => Flags(ActorData._FLAG_EXP, ActorData._FLAG_REALM),
        DataType.age => Flags(ActorData._FLAG_AGE),
        DataType.ageAndLife => Flags(ActorData._FLAG_AGE, ActorData._FLAG_ATTR),
        DataType.realm => Flags(ActorData._FLAG_REALM),
        DataType.root => Flags(ActorData._FLAG_ROOT, ActorData._FLAG_ROOTTYPE, ActorData._FLAG_ROOTVALUE),
        DataType.official => Flags(ActorData._FLAG_OFFICIAL),
        DataType.state => Flags(ActorData._FLAG_STATE),
        DataType.rank => Flags(ActorData._FLAG_RANK),
        DataType.pupils => Flags(ActorData._FLAG_PUPILS),
        DataType.items => Flags(ActorData._FLAG_ITEMS),
        DataType.equips => Flags(ActorData._FLAG_EQUIPS),
        DataType.skills => Flags(ActorData._FLAG_SKILLS),
        DataType.buffs => Flags(ActorData._FLAG_BUFFS),
        DataType.rootType => Flags(ActorData._FLAG_ROOTTYPE),
        DataType.rootValue => Flags(ActorData._FLAG_ROOTVALUE),
        DataType.loyalty => Flags(ActorData._FLAG_LOYALTY),
        DataType.money => Flags(ActorData._FLAG_MONEY),
        DataType.flair => Flags(ActorData._FLAG_FLAIR),
        DataType.levelProb => Flags(ActorData._FLAG_ATTR, ActorData._FLAG_REALM),
        DataType.attr or >= DataType.life => Flags(ActorData._FLAG_ATTR),
        _ => 0,
    };

    public void OnLookClicked()
    {
        if (dataType == DataType.name && Shown is { } actor)
        {
            RoleInfoView.Look(actor.id);
        }
    }

    protected override string? Describe(ActorData data) => dataType switch
    {
        DataType.none => "",
        DataType.id => $"{data.id}",
        DataType.name => Names.Actor(data.id, "未知", isPlain),
        DataType.force => Names.Force(data.forceId, "无"),
        DataType.island => Names.Island(data.islandId, "无"),
        DataType.father => Names.Actor(data.father, "未知"),
        DataType.mother => Names.Actor(data.mother, "未知"),
        DataType.children => Names.Actors(data.children),
        DataType.spouse => Names.Actor(data.spouse, "无", isPlain: DataCache.Instance.TryGetActor(data.spouse) is null),
        DataType.master => Names.Actor(data.master, "无"),
        DataType.sex => Constants.SEX_NAMES.ElementAtOrDefault(data.sex) ?? Constants.SEX_NAMES[0],
        DataType.merits => $"{data.merits}点",
        DataType.exp => $"{data.exp}",
        DataType.expInfo => $"{data.exp}/{DataCache.Instance.GetMaxLevelUpExp(data)}",
        DataType.age => $"{data.age}岁",
        DataType.ageAndLife => $"{data.age}岁/{data.attr.ElementAtOrDefault(0)}岁",
        DataType.realm => data.type == GSConstants.EAT_Role ? RoleState.Find(data.realm)?.stateName : RoleState.Find(data.realm)?.PetStateName,
        DataType.root => DataCache.Instance.GetSpiritRootName(data),
        DataType.official => "无",
        DataType.state => StringConfig.GetValue($"State_{data.state}") is { Length: > 0 } state ? state : "空闲",
        DataType.rank => data.rank switch { 0 => "客座弟子", > 1 => $"{data.rank}代弟子", _ => "初代族人" },
        DataType.pupils => Names.Actors(data.pupils),
        DataType.items => Names.Items(data.items),
        DataType.equips => Names.Items(data.equips),
        DataType.skills => Names.Skills(data.skills),
        DataType.buffs => Names.Buffs(data.buffs),
        DataType.loyalty => $"{data.loyalty}",
        DataType.money => $"{data.money}",
        DataType.flair => $"{data.flair}",
        >= DataType.life when Enum.IsDefined(dataType) => DescribeAttribute(data, dataType - DataType.life),
        _ => "-待实现-",
    };

    private static string DescribeAttribute(ActorData data, int attribute)
    {
        var value = data.attr.ElementAtOrDefault(attribute);
        return attribute switch
        {
            AttrShowType.attr_life => $"{value}岁",
            AttrShowType.attr_hp or AttrShowType.attr_mp or AttrShowType.attr_spirit or AttrShowType.attr_drug =>
                $"{value}/{data.attr.ElementAtOrDefault(attribute + 1)}",
            AttrShowType.attr_level_prob or (>= AttrShowType.attr_produce_start and <= AttrShowType.attr_produce_end)
                or (>= AttrShowType.attr_hit and <= AttrShowType.attr_undec_defense)
                or AttrShowType.attr_derate or AttrShowType.attr_underate
                or (>= AttrShowType.attr_dec_magic_defense and <= AttrShowType.attr_magic_uncrit) => $"{value / 100}%",
            _ => $"{value}",
        };
    }
}
