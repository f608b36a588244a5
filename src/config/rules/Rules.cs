namespace Cangming.Config;

/// <summary>A rule on a column, told where the column stands; the content checker enforces it.</summary>
[AttributeUsage(AttributeTargets.Field)]
public abstract class ColumnRuleAttribute : Attribute;

/// <summary>Not empty, not blank.</summary>
public sealed class FilledAttribute : ColumnRuleAttribute;

/// <summary>Each number lies between the two, both included.</summary>
public sealed class BetweenAttribute(long least, long most) : ColumnRuleAttribute
{
    public long Least { get; } = least;
    public long Most { get; } = most;
}

/// <summary>Each number is at least this.</summary>
public sealed class AtLeastAttribute(long least) : ColumnRuleAttribute
{
    public long Least { get; } = least;
}

/// <summary>Each number is the key of a row of the table.</summary>
public sealed class RowOfAttribute<TTable> : ColumnRuleAttribute;

/// <summary>Each number is the key of a row of the table, or 0 for none.</summary>
public sealed class RowOfOrNoneAttribute<TTable> : ColumnRuleAttribute;

/// <summary>A list of exactly so many entries; with <see cref="OrNone"/> also of none.</summary>
public sealed class EntriesAttribute(int count) : ColumnRuleAttribute
{
    public int Count { get; } = count;
    public bool OrNone { get; init; }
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

/// <summary>A range: the least value and the bound that is not reached, the least not above the bound.</summary>
public sealed class DrawRangeAttribute : ColumnRuleAttribute;

/// <summary>The numbers rise from row to row.</summary>
public sealed class RisingAttribute : ColumnRuleAttribute;

/// <summary>The game never reads the column.</summary>
public sealed class UnreadAttribute : ColumnRuleAttribute;
