namespace Cangming.Config;

/// <summary>The numbers rise from row to row.</summary>
public sealed class RisingAttribute : ColumnRuleAttribute;

/// <summary>Every number from the first to the last is in some row: the game asks for them.</summary>
public sealed class CoversAttribute(int first, int last) : ColumnRuleAttribute
{
    public int First { get; } = first;
    public int Last { get; } = last;
}

/// <summary>Over all rows the numbers begin here and leave none out.</summary>
public sealed class WithoutGapsAttribute(int first) : ColumnRuleAttribute
{
    public int First { get; } = first;
}

/// <summary>The number is kind × size + level; the levels of a kind begin at <see cref="First"/> and leave none out.</summary>
public sealed class LevelsAttribute(int size) : ColumnRuleAttribute
{
    public int Size { get; } = size;
    public int First { get; init; } = 1;
}

/// <summary>The same on all levels of a kind.</summary>
public sealed class SameOnAllLevelsAttribute : ColumnRuleAttribute;
