/*
 * Checks help pages that have icons: iconType must choose one of three tables, and each icon must
 * be a row of that table.
 */
namespace Cangming.Checker.Tables;

static class HelpTmplRules
{
    /// <summary>
    /// The order gives iconType its meaning, as type 1 is the first entry; moving an entry would
    /// check icons against the wrong table.
    /// </summary>
    private static readonly Type[] iconTables = [typeof(ItemTmpl), typeof(RoleTalent), typeof(SkillInfo)];

    public static void Check(Content content)
    {
        foreach (var page in content.Rows<HelpTmpl>().Where(page => page.iconId.Length > 0))
        {
            // ElementAtOrDefault gives null outside the array, also for the index -1 that iconType
            // 0 leads to.
            if (iconTables.ElementAtOrDefault(page.iconType - 1) is not { } table)
            {
                content.Report(page, nameof(page.iconType), "must be 1, 2 or 3 with icons: items, talents or skills");
            }
            else if (page.iconId.Where(icon => !content.Has(table, icon)).ToList() is { Count: > 0 } unknown)
            {
                content.Report(page, nameof(page.iconId), $"must be rows of {table.Name} with iconType {page.iconType}; {string.Join(", ", unknown)} is none");
            }
        }
    }
}
