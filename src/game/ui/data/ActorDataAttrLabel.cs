using Cangming.Game.Client;
using Cangming.Game.UI.Views;

namespace Cangming.Game.UI;

/// <summary>One thing about a person in words.</summary>
public sealed partial class ActorDataAttrLabel : DataLabel<ActorData>, ActorDataAttrEntry
{
    // Events let those go who are no more loyal than this.
    private const int LoyaltyOfLeavers = 5000;

    public DataType dataType { get; set; }

    /// <summary>Without a link: for rows and buttons, which a click on the name shall reach.</summary>
    public bool isPlain { get; set; }

    protected override (long Fields, Func<ActorData, string?> Text) Entry => dataType switch
    {
        DataType.none => (0, _ => ""),
        DataType.id => (Flags(ActorData._FLAG_ID), it => $"{it.id}"),
        DataType.createTime => (Flags(ActorData._FLAG_ID), ToDo),
        DataType.name => (Flags(ActorData._FLAG_NAME), it => Names.Actor(it.id, "未知", isPlain)),
        DataType.faceValue => (Flags(ActorData._FLAG_FACEVALUE), ToDo),
        DataType.force => (Flags(ActorData._FLAG_FORCEID), it => Names.Force(it.forceId, "无")),
        DataType.island => (Flags(ActorData._FLAG_ISLANDID), it => Names.Island(it.islandId, "无")),
        DataType.x => (Flags(ActorData._FLAG_X), ToDo),
        DataType.y => (Flags(ActorData._FLAG_Y), ToDo),
        DataType.father => (Flags(ActorData._FLAG_FATHER), it => Names.Actor(it.father, "未知")),
        DataType.mother => (Flags(ActorData._FLAG_MOTHER), it => Names.Actor(it.mother, "未知")),
        DataType.children => (Flags(ActorData._FLAG_CHILDREN), it => Names.Actors(it.children)),
        DataType.spouse => (Flags(ActorData._FLAG_SPOUSE), it => Names.Actor(it.spouse, "无")),
        DataType.master => (Flags(ActorData._FLAG_MASTER), it => Names.Actor(it.master, "无")),
        DataType.sex => (Flags(ActorData._FLAG_SEX), it => Constants.SEX_NAMES.ElementAtOrDefault(it.sex) ?? Constants.SEX_NAMES[0]),
        DataType.merits => (Flags(ActorData._FLAG_MERITS), it => $"{it.merits}点"),
        DataType.exp => (Flags(ActorData._FLAG_EXP), it => $"{it.exp}"),
        DataType.expInfo => (Flags(ActorData._FLAG_EXP, ActorData._FLAG_REALM), it => $"{it.exp}/{DataCache.Instance.GetMaxLevelUpExp(it)}"),
        DataType.age => (Flags(ActorData._FLAG_AGE), it => $"{it.age}岁"),
        DataType.ageAndLife => (Flags(ActorData._FLAG_AGE, ActorData._FLAG_ATTR), it => $"{it.age}岁/{it.attr.ElementAtOrDefault(0)}岁"),
        DataType.realm => (Flags(ActorData._FLAG_REALM), it => it.type == GSConstants.EAT_Role ? RoleState.Find(it.realm)?.stateName : RoleState.Find(it.realm)?.PetStateName),
        DataType.root => (Flags(ActorData._FLAG_ROOT, ActorData._FLAG_ROOTTYPE, ActorData._FLAG_ROOTVALUE), it => DataCache.Instance.GetSpiritRootName(it)),
        DataType.official => (Flags(ActorData._FLAG_OFFICIAL), _ => "无"),
        DataType.state => (Flags(ActorData._FLAG_STATE), it => StringConfig.GetValue($"State_{it.state}") is { Length: > 0 } state ? state : "空闲"),
        DataType.rank => (Flags(ActorData._FLAG_RANK), it => it.rank switch { 0 => "客座弟子", > 1 => $"{it.rank}代弟子", _ => "初代族人" }),
        DataType.pupils => (Flags(ActorData._FLAG_PUPILS), it => Names.Actors(it.pupils)),
        DataType.items => (Flags(ActorData._FLAG_ITEMS), it => Names.Items(it.items)),
        DataType.equips => (Flags(ActorData._FLAG_EQUIPS), it => Names.Items(it.equips)),
        DataType.skills => (Flags(ActorData._FLAG_SKILLS), it => Names.Skills(it.skills)),
        DataType.buffs => (Flags(ActorData._FLAG_BUFFS), it => Names.Buffs(it.buffs)),
        DataType.attr => (Flags(ActorData._FLAG_ATTR), ToDo),
        DataType.rootType => (Flags(ActorData._FLAG_ROOTTYPE), ToDo),
        DataType.rootValue => (Flags(ActorData._FLAG_ROOTVALUE), ToDo),
        DataType.loyalty => (Flags(ActorData._FLAG_LOYALTY), it => it.loyalty > LoyaltyOfLeavers ? $"{it.loyalty}" : $"<color=#A5402A>{it.loyalty}</color>"),
        DataType.money => (Flags(ActorData._FLAG_MONEY), it => $"{it.money}"),
        DataType.flair => (Flags(ActorData._FLAG_FLAIR), it => $"{it.flair}"),
        DataType.levelProb => (Flags(ActorData._FLAG_ATTR, ActorData._FLAG_REALM), it => ActorDataPanel.IsAtSummit(it) ? "已到顶" : DescribeAttribute(it)),
        >= DataType.life when Enum.IsDefined(dataType) => (Flags(ActorData._FLAG_ATTR), DescribeAttribute),
        _ => (0, ToDo),
    };

    public void OnLookClicked()
    {
        if (dataType == DataType.name && Shown is { } actor)
        {
            RoleInfoView.Look(actor.id);
        }
    }

    private static string ToDo(ActorData data) => "-待实现-";

    private string DescribeAttribute(ActorData data)
    {
        var attribute = dataType - DataType.life;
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
