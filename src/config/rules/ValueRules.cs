namespace Cangming.Config;

/// <summary>Not empty, not blank; a list has entries.</summary>
public sealed class FilledAttribute : ColumnRuleAttribute;

/// <summary>A text of so many characters, both ends included.</summary>
public sealed class LengthAttribute(int least, int most) : ColumnRuleAttribute
{
    public int Least { get; } = least;
    public int Most { get; } = most;
}

/// <summary>A format text without a place beyond the first so many; other braces would break it.</summary>
public sealed class PlacesAttribute(int count) : ColumnRuleAttribute
{
    public int Count { get; } = count;
}

/// <summary>The number lies between the two, both included; with <see cref="OrNone"/> it may also be 0.</summary>
public sealed class BetweenAttribute(long least, long most) : ColumnRuleAttribute
{
    public long Least { get; } = least;
    public long Most { get; } = most;
    public bool OrNone { get; init; }
}

/// <summary>The number is at least this; with <see cref="OrNone"/> it may also be 0.</summary>
public sealed class AtLeastAttribute(long least) : ColumnRuleAttribute
{
    public long Least { get; } = least;
    public bool OrNone { get; init; }
}

/// <summary>The number is at most the other column's; lists are compared entry by entry.</summary>
public sealed class NotAboveAttribute(string column) : ColumnRuleAttribute
{
    public string Column { get; } = column;
}

/// <summary>At least 1 where the other column is above 0.</summary>
public sealed class NeededWithAttribute(string column) : ColumnRuleAttribute
{
    public string Column { get; } = column;
}
