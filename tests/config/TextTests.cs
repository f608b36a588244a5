/*
 * Checks the text table: how lines are split into key and value, how places in a text are filled,
 * what stands in for a missing text, and how a period number becomes a date.
 */
using Cangming.Config;

namespace Cangming.Tests.Config;

public sealed class TextTests
{
    [Fact]
    public void A_line_is_split_at_its_first_colon_and_not_trimmed()
    {
        // A line ends at \r, \n or both, and one without a colon is skipped. The blank before the
        // first colon belongs to the key, so "A " is found and "A" is not. The later A1 wins.
        StringConfig.LoadFromFile("A :  b: c \r\nno text\r   \n\nEmpty:\nA1:one\rA1:two");

        Assert.Equal("  b: c ", StringConfig.GetValue("A "));
        Assert.Equal("", StringConfig.GetValue("Empty"));
        Assert.Equal("two", StringConfig.GetValue("A1"));
        Assert.Null(StringConfig.GetValue("A"));
    }

    [Fact]
    public void Places_are_filled_and_missing_texts_told_once()
    {
        List<string> log = [];
        Logger.SetErrorHandler(log.Add);
        try
        {
            StringConfig.SetValue("Build_5", "{0}缺{1:F1}");

            Assert.Equal("丹房缺1.5", StringConfig.GetFormatValue("Build_5", "丹房", 1.5));
            Assert.Equal("丹房缺2.0", StringConfig.GetFormatValueById("Build", 5, "丹房", 2f));
            // A missing text is answered with its name and number, or with the key itself, and no
            // exception.
            Assert.Equal("Build->6", StringConfig.GetFormatValueById("Build", 6, "丹房"));
            Assert.Equal("Gone_1", StringConfig.GetFormatValue("Gone_1", 1));
            Assert.Equal("Gone_1", StringConfig.GetFormatValue("Gone_1", 2));
            Assert.Single(log, line => line.Contains("Gone_1"));
        }
        finally
        {
            Logger.SetErrorHandler(null);
        }
    }

    /// <summary>
    /// A month has three periods. For 37, one full year of 36 leaves 1, the middle third of the
    /// first month in year 2.
    /// </summary>
    [Theory]
    [InlineData(0, "第1年 1月 上旬")]
    [InlineData(35, "第1年 12月 下旬")]
    [InlineData(37, "第2年 1月 中旬")]
    public void Thirty_six_periods_make_a_year(int worldTime, string date) =>
        Assert.Equal(date, StringConfig.GetTimeString(worldTime));
}
