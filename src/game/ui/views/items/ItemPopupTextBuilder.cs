/*
 * Puts into words what is known of an item or of a kind of item: its name, the realms that can use
 * it, what it gives and its description. The methods keep no state, and GetName and BuildPropDesc
 * accept a null item, for which the template alone speaks. BuildGainInfo and BuildPropDesc both
 * write attributes through DescribeAttribute; the former also cuts its result at the last space,
 * so a change of that format affects the ranges.
 */
using System.Globalization;
using Cangming.Game.Client;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>What is to be said of an item.</summary>
public static class ItemPopupTextBuilder
{
    /// <summary>Its own name or its kind's, and for equipment how good it is.</summary>
    public static string GetName(ItemData? item, ItemTmpl proto)
    {
        var name = string.IsNullOrEmpty(item?.name) ? proto.name : item.name;
        return proto.type == GSConstants.IT_Equip ? name + DataPool.GetItemScoreName(item, proto) : name;
    }

    /// <summary>The realms of those who can use it.</summary>
    public static string BuildItemNeedLevelInfo(ItemTmpl proto) =>
        proto.state is [var lowest, var highest, ..] ? $"{RoleState.Find(lowest)?.stateName}-{RoleState.Find(highest)?.stateName}" : "无";

    /// <summary>Nobody uses timber or seeds on themselves.</summary>
    public static bool IsForPeople(ItemTmpl proto) =>
        proto.type is GSConstants.IT_Medicine or GSConstants.IT_Equip or GSConstants.IT_Gongfu || proto.eatItem >= 1;

    /// <summary>What every new piece of equipment gives, from the poorest to the best.</summary>
    public static string BuildGainInfo(ItemTmpl proto) => string.Join('、',
        from groupId in proto.equipGenerateId
        let rows = GSItemCreator.FindGenerateGroup(groupId)?.Rows ?? []
        where rows.DistinctBy(row => row.attributeType1).Count() == 1
        let least = DescribeAttribute(rows[0].attributeType1, rows.Min(row => row.attributeValue1[0]))
        let most = DescribeAttribute(rows[0].attributeType1, rows.Max(row => Math.Max(row.attributeValue1[1] - 1, row.attributeValue1[0])))
        select least == most ? least : $"{least}～{most[(most.LastIndexOf(' ') + 1)..].TrimStart('+')}");

    /// <summary>
    /// The order is the item's attributes, the spirit's name and progress, the spirit's attributes
    /// and then the kind's description. Blank lines are dropped at the end, so an attribute without
    /// a row leaves no gap. A spirit level without a row loses only its name and progress.
    /// </summary>
    public static string BuildPropDesc(ItemData? item, ItemTmpl proto)
    {
        var lines = (item?.att ?? []).Select(it => DescribeAttribute(it.type, it.value));
        if (item is { spriteLv: > 0 })
        {
            if (EquipSpiritualTmpl.Find(item.spriteLv) is { } spirit)
            {
                lines = lines.Append(spirit.name).Append($"灵性：{item.spriteExp}/{spirit.exp}");
            }

            lines = lines.Concat(item.spriteAtt.Select(it => DescribeAttribute(it.type, it.value)));
        }

        return string.Join('\n', lines.Append(proto.describe).Where(it => !string.IsNullOrWhiteSpace(it)));
    }

    public static string DescribeAttribute(int type, int value)
    {
        if (UnitAttrConfig.GetAttrTmpl(type) is not { } row)
        {
            return "";
        }

        // Either the value itself or its row can mark a percentage. Points are then hundredths of
        // a percent: 250 becomes 2.5 and is written as +2.5%.
        var isPercent = AttrHelper.IsPercentageAttValue(value) || row.valueType == 1;
        var points = AttrHelper.ChangePercentageAttValue(value);
        object number = isPercent ? Math.Round(points * 0.01, 2) : points;
        // A descFmt receives only the number, so a plus or percent sign has to be part of the
        // format itself.
        return string.IsNullOrEmpty(row.descFmt)
            ? string.Create(CultureInfo.InvariantCulture, $"{row.name}: {(points < 0 ? "" : "+")}{number}{(isPercent ? "%" : "")}")
            : string.Format(CultureInfo.InvariantCulture, row.descFmt, number);
    }
}
