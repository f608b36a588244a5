/*
 * Checks two static functions without opening a view: the text for the next stock and the reading
 * of a typed number.
 */
using Cangming.Game.UI.Views;

namespace Cangming.Game.Tests.UI;

public class ShopTests
{
    /// <summary>
    /// The period is 360: 719 leaves 1, and an exact multiple gives 0.
    /// </summary>
    [Theory]
    [InlineData(0, "0旬后刷新")]
    [InlineData(1, "359旬后刷新")]
    [InlineData(719, "1旬后刷新")]
    [InlineData(720, "0旬后刷新")]
    public void New_stock_comes_every_ten_years(int worldTime, string text) => Assert.Equal(text, ShopView.DescribeRestock(worldTime));

    /// <summary>
    /// Numbers are held within 1 and 9999; other text gives null.
    /// </summary>
    [Theory]
    [InlineData("12", 12)]
    [InlineData("３０", 30)]
    [InlineData("0", 1)]
    [InlineData("-5", 1)]
    [InlineData("20000", 9999)]
    [InlineData("99999999999999999999999", 9999)]
    [InlineData("三", null)]
    [InlineData("", null)]
    public void The_stall_offers_what_was_typed_within_bounds(string text, int? number) => Assert.Equal((short?)number, SellItemNode.ReadNumber(text));
}
