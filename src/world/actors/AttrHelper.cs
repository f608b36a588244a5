namespace Cangming.World;

/// <summary>How values and kinds of attributes are read.</summary>
public static class AttrHelper
{
    /// <summary>Beyond this, either way, a value stands for ten-thousandths of the base.</summary>
    public const int PercentageAttValue = 100000000;

    public static bool IsPercentageAttValue(int value) => value is > PercentageAttValue or < -PercentageAttValue;

    /// <summary>Whether the attribute is shown as a percentage.</summary>
    public static bool IsPercentageAttType(int type) => type is AttrShowType.attr_level_prob or AttrShowType.attr_level_dead_prob;

    /// <summary>The ten-thousandths of a share; other values as they are.</summary>
    public static int ChangePercentageAttValue(int value) => value switch
    {
        > PercentageAttValue => value - PercentageAttValue,
        < -PercentageAttValue => value + PercentageAttValue,
        _ => value,
    };

    /// <summary>Whether the attribute is a current value, which is used up and recovers instead of being computed.</summary>
    public static bool IsNoCalcAtt(int type) =>
        type is AttrShowType.attr_hp or AttrShowType.attr_mp or AttrShowType.attr_spirit or AttrShowType.attr_drug;

    /// <summary>The attribute that work in such a building calls for; −1 for none.</summary>
    public static int BuildTypeToAttrType(int type) => (type / 1000) switch
    {
        >= 1 and <= 4 => AttrShowType.attr_wuli,
        5 => AttrShowType.attr_medicine,
        6 => AttrShowType.attr_forging,
        7 or 23 => AttrShowType.attr_plant,
        8 => AttrShowType.attr_symbol,
        9 => AttrShowType.attr_zhenfa,
        10 => AttrShowType.attr_mining,
        12 or 25 => AttrShowType.attr_cultivate,
        13 or 14 => AttrShowType.attr_search,
        _ => -1,
    };
}
