/*
 * Reports each RoleSpiritRoot with fewer entries in spiritRootRange than spiritRootNum draws: for
 * 3 draws, 2 entries are reported and 3 pass.
 */
namespace Cangming.Checker.Tables;

static class RoleSpiritRootRules
{
    public static void Check(Content content)
    {
        foreach (var root in content.Rows<RoleSpiritRoot>().Where(root => root.spiritRootRange.Length < root.spiritRootNum))
        {
            content.Report(root, nameof(root.spiritRootRange), $"must have at least {root.spiritRootNum} entries, as that many attributes are drawn from it (spiritRootNum)");
        }
    }
}
