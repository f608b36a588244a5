namespace Cangming.Config;

/// <summary>
/// A rule on a column, told where the column stands; the content checker enforces it.
/// On a list a rule holds for each entry, unless it speaks of the list.
/// </summary>
[AttributeUsage(AttributeTargets.Field, AllowMultiple = true)]
public abstract class ColumnRuleAttribute : Attribute
{
    /// <summary>In a list read in groups: the one place of a group that the rule is for, from 0; −1 for all.</summary>
    public int Place { get; init; } = -1;
}

/// <summary>The game never reads the column.</summary>
public sealed class UnreadAttribute : ColumnRuleAttribute;
