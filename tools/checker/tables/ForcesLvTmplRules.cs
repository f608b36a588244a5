/*
 * Requires powerValue to be int.MaxValue in the last row of ForcesLvTmpl; a table without rows
 * passes.
 */
namespace Cangming.Checker.Tables;

static class ForcesLvTmplRules
{
    public static void Check(Content content)
    {
        if (content.Rows<ForcesLvTmpl>().LastOrDefault() is { powerValue: < int.MaxValue } last)
        {
            content.Report(last, nameof(last.powerValue), $"must be {int.MaxValue} in the last row, or stronger forces have no level");
        }
    }
}
