namespace Cangming.Checker.Tables;

/// <summary>Chances that share one draw.</summary>
static class Chances
{
    /// <summary>
    /// What is wrong with their sum. Below 10000 nothing may come, which can be meant; but a rest of a few percent is a slip.
    /// </summary>
    public static string? SumFault(int sum) => sum is 10000 or <= 9500
        ? null
        : $"the chances must sum to 10000, not {sum}, or to clearly less where sometimes nothing shall come";
}
