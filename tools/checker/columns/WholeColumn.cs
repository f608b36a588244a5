/*
 * Runs the rules that can't be judged from one cell, because they compare rows with each other or
 * ask for numbers that no row has. Check picks the method by the type of the rule, and the methods
 * send what they find to Content.Report. Its result only says whether the rule belongs here, not
 * whether the column passed.
 */
namespace Cangming.Checker.Columns;

/// <summary>Rules that look at a column over all rows.</summary>
static class WholeColumn
{
    /// <summary>Checks the rule if it is one of these.</summary>
    public static bool Check(Content content, Table table, Column column, ColumnRuleAttribute rule)
    {
        switch (rule)
        {
            case RisingAttribute:
                CheckRising(content, table, column);
                return true;
            case CoversAttribute covers:
                CheckNumbers(content, table, column, covers.First, covers.Last);
                return true;
            case WithoutGapsAttribute gaps:
                // The greatest number present is the end of the run. An empty column falls back to
                // the first number, so that one is asked for and Max doesn't throw.
                CheckNumbers(content, table, column, gaps.First, Values(table, column).DefaultIfEmpty(gaps.First).Max());
                return true;
            case LevelsAttribute levels:
                CheckLevels(content, table, column, levels);
                return true;
            case SameOnAllLevelsAttribute:
                CheckSame(content, table, column);
                return true;
            default:
                return false;
        }
    }

    private static IEnumerable<long> Values(Table table, Column column) => table.Rows.SelectMany(column.Numbers);

    private static void CheckRising(Content content, Table table, Column column)
    {
        foreach (var (before, row) in table.Rows.Zip(table.Rows.Skip(1)))
        {
            // Cells with several numbers are compared place by place, up to the shorter cell.
            // Equal numbers fail too: of the rows 5, 7, 7 the third is reported.
            if (column.Numbers(before).Zip(column.Numbers(row)).Any(pair => pair.Second <= pair.First))
            {
                content.Report(row, column.Name, $"must rise from row to row, but the row before has {string.Join(", ", column.Numbers(before))}");
            }
        }
    }

    private static void CheckNumbers(Content content, Table table, Column column, long first, long last)
    {
        // In a table that was not read, an absent number proves nothing.
        if (!table.IsRead)
        {
            return;
        }

        // From 1 to 4 with the values 1, 2 and 4, this leaves 3. No row is to blame for it, so the
        // report goes to the file.
        var missing = Enumerable.Range((int)first, (int)(last - first + 1)).Select(n => (long)n).Except(Values(table, column)).ToList();
        if (missing.Count > 0)
        {
            content.Report(table.File, 0, $"some row must have {column.Name} {string.Join(", ", missing)}: the game asks for each number from {first} to {last}");
        }
    }

    private static void CheckLevels(Content content, Table table, Column column, LevelsAttribute levels)
    {
        // Whole division puts the levels of one kind together: with Size 100 and First 1, the ids
        // 301, 302 and 304 are kind 3, which begins at 301, and 304 is reported because 303 is
        // missing.
        foreach (var kind in table.Rows.GroupBy(row => column.Numbers(row).First() / levels.Size))
        {
            var there = kind.Select(row => column.Numbers(row).First()).ToHashSet();
            var first = kind.Key * levels.Size + levels.First;
            foreach (var row in kind)
            {
                var id = column.Numbers(row).First();
                if (id < first)
                {
                    content.Report(row, column.Name, $"levels begin at {levels.First}, so the first row of this kind is {first}");
                }
                else if (id > first && !there.Contains(id - 1))
                {
                    content.Report(row, column.Name, $"the level before is missing: {id - 1}");
                }
            }
        }
    }

    private static void CheckSame(Content content, Table table, Column column)
    {
        // The size of a kind comes from the key column, so this rule needs a table whose key has a
        // LevelsAttribute; without one, First throws.
        var size = table.KeyColumn!.Rules.OfType<LevelsAttribute>().First().Size;
        foreach (var kind in table.Rows.GroupBy(row => table.KeyColumn.Numbers(row).First() / size))
        {
            var first = kind.First();
            foreach (var row in kind.Where(row => !column[row].Equals(column[first])))
            {
                content.Report(row, column.Name, $"must be the same on all levels; {table.Label(first)} has {column[first]}");
            }
        }
    }
}
