/*
 * Judges a list as one value: its length, its two ends as a range, or its entries as a set of
 * skills. ColumnRules asks IsFor first and calls Fault only for the rules named there. RangeFault
 * can also be used by itself for two numbers.
 */
namespace Cangming.Checker.Columns;

/// <summary>Rules that speak of a list as a whole.</summary>
static class ListValue
{
    /// <summary>From here on an amount is a share of the base: the amount less this, of 10000. Below its negative likewise.</summary>
    private const int Share = 100_000_000;

    /// <summary>
    /// Must stay in step with the switch in Fault, whose default treats whatever is left as
    /// SkillsOrAllAttribute.
    /// </summary>
    public static bool IsFor(ColumnRuleAttribute rule) => rule
        is FilledAttribute or EntriesAttribute or MostEntriesAttribute or GroupsOfAttribute or AsLongAsAttribute
        or DrawRangeAttribute or SkillsOrAllAttribute;

    public static string? Fault(Content content, Table table, Column column, ColumnRuleAttribute rule, object row, Array list)
    {
        switch (rule)
        {
            case FilledAttribute:
                return list.Length > 0 ? null : "must have entries";
            case EntriesAttribute entries:
                return list.Length == entries.Count || entries.OrNone && list.Length == 0
                    ? null
                    : $"must have {entries.Count} entries{(entries.OrNone ? " or none" : "")}, not {list.Length}";
            case MostEntriesAttribute most:
                return list.Length <= most.Count ? null : $"must have at most {most.Count} entries, not {list.Length}";
            case GroupsOfAttribute groups:
                return list.Length % groups.Size == 0 ? null : $"is read in groups of {groups.Size}, but has {list.Length} entries";
            case AsLongAsAttribute asLongAs:
                var length = table.Find(asLongAs.Column)!.Count(row);
                return list.Length == length ? null : $"must have as many entries as {asLongAs.Column}, {length}, not {list.Length}";
            case DrawRangeAttribute:
                // Only a list of two ints is judged here; any other length passes this rule.
                return list is int[] { Length: 2 } range ? RangeFault(range[0], range[1]) : null;
            default:
                return SkillsFault(content, [.. column.Numbers(row)]);
        }
    }

    /// <summary>What is wrong with a range that is drawn from: the least value and the bound that is not reached.</summary>
    public static string? RangeFault(long least, long bound)
    {
        // A flat 50 can't be paired with 100005000, which is a share of 5000 in 10000. Shares
        // above and below zero don't mix either.
        if (Form(least) != Form(bound))
        {
            return "both ends must be of the same form: flat amounts, or shares beyond 100000000";
        }

        // Equal ends are accepted.
        return least <= bound ? null : "is a range: the bound may not be below the least value";
    }

    /// <summary>
    /// The limit itself is still flat: 100000000 gives 0 and 100000001 gives 1.
    /// </summary>
    private static int Form(long amount) => amount > Share ? 1 : amount < -Share ? -1 : 0;

    private static string? SkillsFault(Content content, long[] skills)
    {
        // Skill 12 is known if SkillInfo has the row 1201, its id with level 1.
        var unknown = skills.Where(skill => !content.Has<SkillInfo>(skill * 100 + 1)).ToList();
        // An empty list passes, as nothing in it is unknown. The pattern accepts -1 only as the
        // sole entry.
        return unknown.Count == 0 || skills is [-1]
            ? null
            : $"must be skills, which are rows' ids in SkillInfo without the level, or -1 alone for all; {string.Join(", ", unknown)} is none";
    }
}
