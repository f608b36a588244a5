namespace Cangming.Config;

/// <summary>The number is the key of a row of the table; of a table without a key, a row's id.</summary>
public sealed class RowOfAttribute<TTable> : ColumnRuleAttribute;

/// <summary>As <see cref="RowOfAttribute{TTable}"/>, or <see cref="None"/>.</summary>
public sealed class RowOfOrNoneAttribute<TTable> : ColumnRuleAttribute
{
    public int None { get; init; }
}

/// <summary>Some row of the table has the number in that column; with <see cref="OrNone"/> it may also be 0.</summary>
public sealed class ValueOfAttribute<TTable>(string column) : ColumnRuleAttribute
{
    public string Column { get; } = column;
    public bool OrNone { get; init; }
}

/// <summary>A reward that is given: a row of RewardInfo, or an item of which one piece is given, or 0 for none.</summary>
public sealed class RewardAttribute : ColumnRuleAttribute;

/// <summary>A row of RoleAttributeUp that can last, or 0: it changes nothing that acts at once.</summary>
public sealed class LastingGroupAttribute : ColumnRuleAttribute;

/// <summary>A kind of building (a row of BuildingInfo without its level), or 0.</summary>
public sealed class BuildingKindAttribute : ColumnRuleAttribute;

/// <summary>Skills (rows of SkillInfo without their level), or −1 alone for all.</summary>
public sealed class SkillsOrAllAttribute : ColumnRuleAttribute;

/// <summary>The text table has the text "family_number"; with <see cref="OrNone"/> the number may also be 0.</summary>
public sealed class TextOfAttribute(string family) : ColumnRuleAttribute
{
    public string Family { get; } = family;
    public bool OrNone { get; init; }
}
