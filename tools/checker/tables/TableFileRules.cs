namespace Cangming.Checker.Tables;

/// <summary>Which tables there must be. Comes last, when it is known which ones others name.</summary>
static class TableFileRules
{
    /// <summary>Without these the game runs, if no other table names their rows.</summary>
    private static readonly Type[] optional =
    [
        typeof(ActivityTmpl), typeof(BuffInfo), typeof(CharacterTmpl), typeof(EntityTmpl), typeof(EquipGenerateInfo), typeof(EquipPromoteTmpl),
        typeof(EquipSpiritualTmpl), typeof(HelpTmpl), typeof(RoleAttributeUp), typeof(TdStoreInfo), typeof(TriggerInfo), typeof(VarTmpl),
    ];

    public static void Check(Content content)
    {
        foreach (var table in content.Tables)
        {
            var isThere = content.Files.ContainsKey(table.File);
            // The pattern fits a column whose only rule is UnreadAttribute. This branch comes
            // first so that the absence of an unused table is not reported.
            if (table.Columns.All(column => column.Rules is [UnreadAttribute]))
            {
                if (isThere)
                {
                    content.Report(table.File, 0, "the game does not use this table: leave the file out");
                }
            }
            else if (!isThere && content.IsNamed(table))
            {
                // This comes before the look at optional, so even an optional table is reported
                // once others name its rows.
                content.Report(table.File, 0, "the file is missing, but other tables name its rows");
            }
            else if (table.Rows.Count == 0 && !optional.Contains(table.RowType) && (table.IsRead || !isThere))
            {
                // A file that is there but was not read has no rows either; the test of IsRead
                // keeps it from being called empty.
                content.Report(table.File, 0, isThere ? "the table is empty, but the game needs it" : "the file is missing");
            }
        }

        // The set compares names exactly, so case counts and each name must carry the tables/
        // prefix.
        var known = content.Tables.Select(table => table.File).ToHashSet();
        foreach (var file in content.Files.Keys.Where(file => file.StartsWith("tables/", StringComparison.Ordinal) && !known.Contains(file)))
        {
            content.Report(file, 0, "the game has no such table");
        }
    }
}
