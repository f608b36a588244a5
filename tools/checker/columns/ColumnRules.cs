/*
 * Applies each rule that a column declares and reports the faults. A rule goes first to
 * WholeColumn; if that doesn't take it, each row is judged by the kind of its value: text by
 * TextValue, a list by ListValue if the rule speaks of whole lists, and otherwise number by number
 * through NumberValue. These return a message, or null if all is well, and the report is made
 * here.
 */
namespace Cangming.Checker.Columns;

/// <summary>Enforces the rules that tables declare on their columns.</summary>
static class ColumnRules
{
    public static void Check(Content content)
    {
        foreach (var table in content.Tables)
        {
            foreach (var column in table.Columns)
            {
                foreach (var rule in column.Rules)
                {
                    Check(content, table, column, rule);
                }
            }
        }
    }

    private static void Check(Content content, Table table, Column column, ColumnRuleAttribute rule)
    {
        // True means that the rule has been dealt with for the column, so the rows are not
        // visited.
        if (WholeColumn.Check(content, table, column, rule))
        {
            return;
        }

        foreach (var row in table.Rows)
        {
            if (Fault(content, table, column, rule, row) is { } fault)
            {
                content.Report(row, column.Name, fault);
            }
        }
    }

    private static string? Fault(Content content, Table table, Column column, ColumnRuleAttribute rule, object row)
    {
        if (column[row] is string text)
        {
            return TextValue.Fault(rule, text);
        }

        // Other rules on a list fall through to NumberFault, which applies them to its entries.
        if (column[row] is Array list && ListValue.IsFor(rule))
        {
            return ListValue.Fault(content, table, column, rule, row, list);
        }

        return NumberFault(content, table, column, rule, row);
    }

    private static string? NumberFault(Content content, Table table, Column column, ColumnRuleAttribute rule, object row)
    {
        var groupSize = column.Rules.OfType<GroupsOfAttribute>().FirstOrDefault()?.Size ?? 1;
        string? fault = null;
        var wrong = new List<long>();
        foreach (var (index, number) in column.Numbers(row).Index())
        {
            // A negative Place means all entries. In groups of 3, Place 1 picks the indexes 1, 4
            // and 7.
            if (rule.Place >= 0 && index % groupSize != rule.Place)
            {
                continue;
            }

            if (NumberValue.Fault(content, table, rule, row, index, number) is { } found)
            {
                // Keeps the first message but collects all wrong numbers: a least value of 1 on
                // the list 0, 3, -2 gives "must be at least 1; this is wrong for 0, -2".
                fault ??= found;
                wrong.Add(number);
            }
        }
        return fault is null || column[row] is not Array ? fault : $"{fault}; this is wrong for {string.Join(", ", wrong)}";
    }
}
