/*
 * Judges one number by one rule and returns the message for a fault, or null. Rules on ranges and
 * on other columns of the same row are decided here, and the remaining ones by References.
 */
namespace Cangming.Checker.Columns;

/// <summary>Rules on a single number, also on each one in a list.</summary>
static class NumberValue
{
    /// <param name="index">Place of the number in its list.</param>
    public static string? Fault(Content content, Table table, ColumnRuleAttribute rule, object row, int index, long number)
    {
        switch (rule)
        {
            case UnreadAttribute:
                return null;
            case BetweenAttribute between:
                // With OrNone, 0 passes even outside the range.
                return number >= between.Least && number <= between.Most || between.OrNone && number == 0
                    ? null
                    : $"must be {Range(between)}{OrNone(between.OrNone)}";
            case AtLeastAttribute atLeast:
                return number >= atLeast.Least || atLeast.OrNone && number == 0
                    ? null
                    : $"must be at least {atLeast.Least}{OrNone(atLeast.OrNone)}";
            case NotAboveAttribute notAbove:
                // Lists are compared entry by entry at the same index. Where the other column has
                // no such entry, the number is compared with itself and passes.
                var most = table.Find(notAbove.Column)!.Numbers(row).Skip(index).FirstOrDefault(number);
                return number <= most ? null : $"must not be above {notAbove.Column}, {most}";
            case NeededWithAttribute neededWith:
                // Only the first number of the other column decides whether it is set; 0 or less
                // means that it isn't.
                return number >= 1 || table.Find(neededWith.Column)!.Numbers(row).First() <= 0
                    ? null
                    : $"must be at least 1, as {neededWith.Column} is set";
            default:
                return References.Fault(content, rule, number);
        }
    }

    /// <summary>
    /// Words the range for the message: equal ends give one number, and a least value at or below
    /// that of int counts as no lower limit.
    /// </summary>
    private static string Range(BetweenAttribute between) =>
        between.Least == between.Most ? $"{between.Least}"
        : between.Least <= int.MinValue ? $"at most {between.Most}"
        : $"{between.Least} to {between.Most}";

    private static string OrNone(bool orNone) => orNone ? ", or 0" : "";
}
