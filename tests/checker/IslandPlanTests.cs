/*
 * Checks which cells of a planned island come out free once land and a blocked peak are turned
 * into a grid.
 */
using Cangming.Config;

namespace Cangming.Checker.Tests;

public class IslandPlanTests
{
    private static readonly IslandPlan plan = new(
        0, Columns: 40, Rows: 120, Land: [[1280, 960, 1000, 700]], Blocked: [new("peak", [1280, 800, 200, 100], Height: 400)], Sites: []);

    /// <summary>
    /// The rows cross the peak in column 19: its height also blocks ground beyond the foot, as at
    /// row 70, but no longer at row 78.
    /// </summary>
    [Theory]
    [InlineData(30, true, "before the peak")]
    [InlineData(50, false, "on its foot")]
    [InlineData(70, false, "behind it")]
    [InlineData(78, true, "above its top")]
    [InlineData(104, false, "on the beach")]
    public void One_builds_on_open_ground(int row, bool isFree, string place) =>
        Assert.True(plan.ToGrid()[new(19, row)] == isFree, place);
}
