/*
 * Checks how WordFilter masks words and how its character tree prints. Null and empty words are
 * added in these cases too and must do no harm.
 */
using tovu.CoreModule;

namespace Core.Tests;

public class WordFilterTests
{
    /// <summary>
    /// The shortest word wins whatever the order of adding: ab is masked before abc can match.
    /// After a failed start the search resumes one character on, so aab is found in aaab.
    /// </summary>
    [Theory]
    [InlineData("", "x<size=9>", "x******9>")]
    [InlineData("ab", "xab", "x**")]
    [InlineData("ab", "xa", "xa")]
    [InlineData("ab abc", "abcd", "**cd")]
    [InlineData("abc ab", "ab", "**")]
    [InlineData("a", "aa", "**")]
    [InlineData("aab", "aaab", "a***")]
    [InlineData("魔头", "大魔头", "大**")]
    [InlineData("a", "", "")]
    public void Words_are_masked(string words, string content, string expected)
    {
        var filter = new WordFilter();
        filter.AddWord(null);
        foreach (var word in words.Split(' '))
        {
            filter.AddWord(word);
        }

        Assert.Equal(expected, filter.Filter(content, '*'));
        Assert.Equal(expected.Select(character => (short)character), filter.FilterToUnicode(content, '*'));
    }

    [Fact]
    public void The_tree_prints_every_character()
    {
        var item = new WordFilter.TreeItem("ab");
        Assert.Equal("\tisEnd = False\r\n\tb= {\r\n\t\tisEnd = True\r\n\r\n\t}\r\n", item.ToFormatString("\t"));
    }
}
