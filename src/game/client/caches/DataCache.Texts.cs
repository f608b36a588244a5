/*
 * Turns one actor's record into display text. GetAttrText chooses the form by attribute number:
 * stats are read from actor.attr through Value, the rest from the record's own fields or from the
 * RoleState and RoleSpiritRoot tables. Nothing is stored or changed here, so a text is only as
 * fresh as the record passed in.
 */
namespace Cangming.Game.Client;

/// <summary>A person's values in words.</summary>
partial class DataCache
{
    /// <summary>
    /// A realm without a row gives 0, so the experience text then reads like "120/0".
    /// </summary>
    public int GetMaxLevelUpExp(ActorData actor) => RoleState.Find(actor.realm)?.exp ?? 0;

    /// <summary>The spirit root with its elements, the strongest first.</summary>
    public string GetSpiritRootName(ActorData actor)
    {
        if (RoleSpiritRoot.Find(actor.root) is not { } row)
        {
            return "";
        }

        // Zip pairs type and value by position and stops at the shorter list. Equal values keep
        // their order: types 1, 2, 3 with values 20, 50, 20 come out as 2, 1, 3.
        var elements = actor.rootType.Zip(actor.rootValue)
            .OrderByDescending(it => it.Second)
            .Select(it => StringConfig.GetValue("Attr", it.First));
        // The row's name is a format string; the joined element names fill its {0}.
        return string.Format(row.name, string.Concat(elements));
    }

    public string GetAddress(ActorData actor) => "未知";

    /// <summary>The text of an attribute, numbered by <see cref="AttrShowType"/>.</summary>
    public string? GetAttrText(ActorData actor, int attrType) => attrType switch
    {
        AttrShowType.attr_life => $"{Value(actor, attrType)}岁",
        AttrShowType.attr_hp or AttrShowType.attr_mp => $"{Value(actor, attrType)}/{Value(actor, attrType + 1)}",
        AttrShowType.attr_level_prob or (>= AttrShowType.attr_search and <= AttrShowType.attr_cultivate) =>
            $"{Value(actor, attrType) / 100}%",
        > 0 and < AttrShowType.attr_max => $"{Value(actor, attrType)}",
        AttrShowType.attr_merits => $"{actor.merits}",
        AttrShowType.attr_exp => $"{actor.exp}",
        AttrShowType.attr_age => $"{actor.age}岁",
        AttrShowType.attr_level => RoleState.Find(actor.realm)?.stateName,
        AttrShowType.attr_root => GetSpiritRootName(actor),
        AttrShowType.attr_exp_info => $"{actor.exp}/{GetMaxLevelUpExp(actor)}",
        AttrShowType.attr_official => "无",
        AttrShowType.attr_address => GetAddress(actor),
        AttrShowType.attr_birth => $"{actor.rank}代族人",
        AttrShowType.attr_state => "空闲",
        AttrShowType.attr_sex => kSexStrs.ElementAtOrDefault(actor.sex),
        AttrShowType.attr_name => actor.name,
        _ => "",
    };

    /// <summary>
    /// A position outside the list reads as 0 instead of throwing.
    /// </summary>
    private static int Value(ActorData actor, int attribute) => actor.attr.ElementAtOrDefault(attribute);
}
