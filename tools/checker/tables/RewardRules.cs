/*
 * Tests each RewardGroup: the sum of itemPro goes to Chances.SumFault, whose answer is the text to
 * report or null, and both count columns must fit into a short.
 */
namespace Cangming.Checker.Tables;

static class RewardRules
{
    public static void Check(Content content)
    {
        foreach (var group in content.Rows<RewardGroup>())
        {
            if (Chances.SumFault(group.itemPro.Sum()) is { } fault)
            {
                content.Report(group, nameof(group.itemPro), fault);
            }

            CheckCounts(content, group, nameof(group.itemNumMax), group.itemNumMax);
            CheckCounts(content, group, nameof(group.purchaseNumMax), group.purchaseNumMax);
        }
    }

    private static void CheckCounts(Content content, RewardGroup group, string column, int[] counts)
    {
        // One report covers the whole column, however many counts are too high. 32767 still
        // passes, and so does an empty column.
        if (counts.Any(count => count > short.MaxValue))
        {
            content.Report(group, column, $"counts may be at most {short.MaxValue}");
        }
    }
}
