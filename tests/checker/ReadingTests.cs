/*
 * Feeds small table files to the content reader and checks the exact complaint. Most cases go
 * through SmallContent.Findings with an empty rule, so what is found comes from reading alone. The
 * last test runs the column rules as well, to see that they stay silent about a value already
 * refused.
 */
using System.Text;

namespace Cangming.Checker.Tests;

public class ReadingTests
{
    private const string Sound = """{"id":1,"name":"青木血脉","describe":"木"}""";

    [Theory]
    [InlineData("""{"id":2,"Name":"赤火血脉"}""", "line 3, 2, Name \"赤火血脉\": there is no such column; did you mean name?")]
    [InlineData("""{"id":2,"colour":1}""", "line 3, 2, colour 1: there is no such column")]
    [InlineData("""{"id":"2"}""", "line 3, 0, id \"2\": must be a whole number up to 2147483647")]
    [InlineData("""{"id":2.5}""", "line 3, 0, id 2.5: must be a whole number up to 2147483647")]
    [InlineData("""{"id":2,"name":null}""", "line 3, 2, name null: must be a text")]
    [InlineData("""{"id":2,"id":3}""", "line 3, 2, id 2: the row has this column twice")]
    [InlineData("""{"id":1,"name":"赤火血脉"}""", "line 3, 1 赤火血脉, id 1: must be there only once, but line 2 has it too")]
    [InlineData("""5""", "line 3: a row must be an object")]
    [InlineData("""{"id":2,}""", "line 3: is no JSON from here on, and the game won't start")]
    public void A_row_that_the_game_would_misread_is_told(string row, string expected)
    {
        // Exactly one finding may come, so a second complaint about the same row fails too.
        var finding = Assert.Single(SmallContent.Findings(_ => { }, ("BloodTmpl", $"{Sound},\n{row}")));
        Assert.StartsWith($"tables/BloodTmpl.json: {expected}", finding);
    }

    [Theory]
    [InlineData("""{"rows":[]}""", "must hold nothing but {\"data\":[row, …]}")]
    [InlineData("""[]""", "must be a JSON object")]
    [InlineData("\uFEFF{\"data\":[]}", "must be saved as UTF-8 without a byte order mark")]
    public void A_file_of_another_shape_is_told(string file, string expected)
    {
        var content = new Content(new Dictionary<string, byte[]> { ["tables/BloodTmpl.json"] = Encoding.UTF8.GetBytes(file) });
        Assert.EndsWith(expected, Assert.Single(content.Findings).ToString());
    }

    [Fact]
    public void What_follows_from_an_unreadable_value_is_not_told_besides()
    {
        var findings = SmallContent.Findings(Columns.ColumnRules.Check, ("BloodTmpl", """{"id":1,"name":7,"describe":"木"}"""));
        Assert.Contains("name 7: must be a text", Assert.Single(findings));
    }
}
