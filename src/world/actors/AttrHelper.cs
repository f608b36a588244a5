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
    public static int BuildTypeToAttrType(int type) => BuildingKind.Of(type) switch
    {
        BuildingKind.Herbary or BuildingKind.QuenchingPool or BuildingKind.Canal or BuildingKind.PaperMill => AttrShowType.attr_wuli,
        BuildingKind.ElixirRoom => AttrShowType.attr_medicine,
        BuildingKind.Forge => AttrShowType.attr_forging,
        BuildingKind.Field or BuildingKind.Orchard => AttrShowType.attr_plant,
        BuildingKind.TalismanRoom => AttrShowType.attr_symbol,
        BuildingKind.FormationStage => AttrShowType.attr_zhenfa,
        BuildingKind.Mine => AttrShowType.attr_mining,
        BuildingKind.Pasture or BuildingKind.PetGarden => AttrShowType.attr_cultivate,
        BuildingKind.Forest or BuildingKind.SecretPlace => AttrShowType.attr_search,
        _ => -1,
    };
}
