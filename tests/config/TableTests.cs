/*
 * Checks how JSON texts become table rows: repeated keys, missing and unknown columns, empty
 * tables, and the place named when a text is refused. Most tests go through Load, which hands the
 * text to BloodTmpl; the others use tables that have the column types they need. Loading replaces
 * the earlier rows, so a test sees only what it loaded itself.
 */
using Cangming.Config;

namespace Cangming.Tests.Config;

public sealed class TableTests
{
    [Fact]
    public void A_row_with_a_known_key_takes_the_first_ones_place()
    {
        // The later row with id 2 replaces the content but keeps the position of the first, so 新
        // comes before 乙.
        Load("""{"data":[{"id":2,"name":"旧"},{"id":1,"name":"乙"},{"id":2,"name":"新"}]}""");

        Assert.Equal(["新", "乙"], BloodTmpl.configs.Values.Select(row => row.name));
        Assert.Equal("新", BloodTmpl.Find(2)!.name);
        Assert.Null(BloodTmpl.Find(3));
    }

    [Fact]
    public void A_list_keeps_equal_rows_and_adds_what_is_found()
    {
        // A list table has no key, so both 李 rows stay. FindAll appends to the caller's list,
        // whose blank row remains in front, and a null condition adds nothing.
        SurName.LoadConfigs(new OneFile("""{"data":[{"surName":"李"},{"surName":"王"},{"surName":"李"}]}"""));
        List<SurName> found = [new()];

        SurName.FindAll(row => row.surName == "李", found);
        SurName.FindAll(null, found);

        Assert.Equal(["", "李", "李"], found.Select(row => row.surName));
    }

    [Fact]
    public void What_the_file_lacks_is_empty_and_what_nobody_knows_is_passed_over()
    {
        // Unknown names are passed over with everything nested in them, both beside the rows and
        // inside one. Missing numbers become 0 and missing texts become empty, not null.
        SkillActionTmpl.LoadConfigs(new OneFile(
            """{"note":{"by":[1]},"data":[{"id":7,"colour":{"r":1},"ReadyTime":0.65,"sound":["a","b"]}]}"""));

        var row = SkillActionTmpl.Find(7)!;
        Assert.Equal((0, "", 0.65f), (row.skillEffect, row.action, row.ReadyTime));
        Assert.Equal(["a", "b"], row.sound);

        DisasterTmpl.LoadConfigs(new OneFile("""{"data":[{"id":1003}]}"""));
        Assert.Empty(DisasterTmpl.Find(1003)!.killRange);
    }

    [Theory]
    [InlineData(null)]
    [InlineData("")]
    [InlineData("""{"data":[]}""")]
    public void A_table_may_be_empty(string? text)
    {
        // A row is loaded first, so the table can only end up empty if the second load really
        // clears it.
        Load("""{"data":[{"id":1}]}""");
        Load(text);

        Assert.True(BloodTmpl.IsConfigsEmpty);
    }

    /// <summary>
    /// Rows are counted from 1. A fault in a value names row and column, and a missing comma is
    /// charged to the column before it. A null row names just the row, and a fault outside the rows
    /// just the file.
    /// </summary>
    [Theory]
    [InlineData("""{"data":[{"id":1},{"id":"2"}]}""", "row 2, column id")]
    [InlineData("""{"data":[{"id":1},{"id":2.5}]}""", "row 2, column id")]
    [InlineData("""{"data":[{"id":1,"name":null}]}""", "row 1, column name")]
    [InlineData("""{"data":[{"id":1,"name":5}]}""", "row 1, column name")]
    [InlineData("""{"data":[{"id":1,"name":"甲" "describe":""}]}""", "row 1, column name")]
    [InlineData("""{"data":[{"id":1},null]}""", "row 2")]
    [InlineData("""{"data":null}""", "BloodTmpl.json:")]
    [InlineData("""{"data":[{"id":1}]""", "BloodTmpl.json:")]
    [InlineData("""{"data":[]} {}""", "BloodTmpl.json:")]
    [InlineData("[]", "BloodTmpl.json:")]
    public void A_broken_file_is_refused_with_the_place_of_the_fault(string text, string place)
    {
        var fault = Assert.Throws<TableException>(() => Load(text));

        Assert.StartsWith("BloodTmpl.json", fault.Message);
        Assert.Contains(place, fault.Message);
    }

    [Fact]
    public void An_entry_of_a_list_must_fit_too()
    {
        // The null sits inside the list, but the message names the column as a whole. The file
        // name comes from the table, as no file was read.
        var fault = Assert.Throws<TableException>(
            () => QuestTmpl.AddConfigsByJson("""{"data":[{"guide":["build-0",null]}]}"""));

        Assert.StartsWith("QuestTmpl.json, row 1, column guide:", fault.Message);
    }

    private static void Load(string? text) => BloodTmpl.LoadConfigs(new OneFile(text));
}
