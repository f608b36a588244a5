namespace Cangming.Config;

/// <summary>A list of exactly so many entries; with <see cref="OrNone"/> also of none.</summary>
public sealed class EntriesAttribute(int count) : ColumnRuleAttribute
{
    public int Count { get; } = count;
    public bool OrNone { get; init; }
}

/// <summary>A list of at most so many entries.</summary>
public sealed class MostEntriesAttribute(int count) : ColumnRuleAttribute
{
    public int Count { get; } = count;
}

/// <summary>A list read in groups of so many entries.</summary>
public sealed class GroupsOfAttribute(int size) : ColumnRuleAttribute
{
    public int Size { get; } = size;
}

/// <summary>A list as long as the other column's.</summary>
public sealed class AsLongAsAttribute(string column) : ColumnRuleAttribute
{
    public string Column { get; } = column;
}

/// <summary>
/// A range: the least value and the bound that is not reached, the least not above the bound; both plain or both shares.
/// </summary>
public sealed class DrawRangeAttribute : ColumnRuleAttribute;
