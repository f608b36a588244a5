/*
 * Runs ColumnRules.Check on tiny tables written as JSON rows and looks at what it finds. Each case
 * of the first test names a table, a column, its rows and a piece of the message expected; the
 * other tables that the rules look into are filled with a few fixed rows. The finding must belong
 * to that column and to the last row, which shows as well that the rows before it pass. The second
 * test covers tables in which whole rows are missing, where there is no row to point to.
 */
using Cangming.Checker.Columns;

namespace Cangming.Checker.Tests;

/// <summary>Each rule that a column can declare, on a column that has it: the first row is sound, the last one isn't.</summary>
public class ColumnRuleTests
{
    /// <summary>
    /// To add a case, put the faulty row last and let the rows before it keep the rule. Some rules
    /// compare rows, so the earlier ones matter: width 3 on 5001 is what makes width 2 on 5002
    /// wrong, and 1002 is wrong only because 1000 isn't followed by 1001. Separate rows with
    /// exactly "},{", since the test splits the text there.
    /// </summary>
    [Theory]
    [InlineData("BloodTmpl", "name", """{"id":1,"name":"青木"},{"id":2,"name":" "}""", "must be filled")]
    [InlineData("MaleName", "name", """{"name":"云"},{"name":"云中君"}""", "must have 1 to 2 characters")]
    [InlineData("RoleSpiritRoot", "name", """{"id":1,"name":"{0}灵根"},{"id":2,"name":"{1}灵根"}""", "may have no place beyond {0}")]
    [InlineData("RoleSpiritRoot", "name", """{"id":1,"name":"{0}灵根"},{"id":2,"name":"{0}{木}"}""", "may have no braces except around its places")]
    [InlineData("RewardInfo", "moneyPro", """{"id":1,"moneyPro":10000},{"id":2,"moneyPro":10001}""", "must be 0 to 10000")]
    [InlineData("StoreInfo", "refreshNum", """{"id":1,"refreshNum":1},{"id":2}""", "refreshNum (left out): must be at least 1")]
    [InlineData("RewardInfo", "money", """{"id":1,"money":[1,1]},{"id":2,"money":[5]}""", "must have 2 entries or none, not 1")]
    [InlineData("RewardInfo", "money", """{"id":1,"money":[1,5]},{"id":2,"money":[5,1]}""", "the bound may not be below the least value")]
    [InlineData("EquipGenerateInfo", "attributeValue1", """{"id":1,"attributeValue1":[100000100,100000200]},{"id":2,"attributeValue1":[5,100000200]}""", "both ends must be of the same form")]
    [InlineData("MonsterGroup", "monsterId1", """{"id":1,"monsterId1":[2]},{"id":2,"monsterId1":[2,2,2,2,2,2,2,2,2,2,2]}""", "must have at most 10 entries, not 11")]
    [InlineData("FamilyTmpl", "bloodId", """{"id":0,"bloodId":[1,5]},{"id":1,"bloodId":[1,5,2]}""", "is read in groups of 2, but has 3 entries")]
    [InlineData("FamilyTmpl", "bloodId", """{"id":0,"bloodId":[1,5]},{"id":1,"bloodId":[0,5,2,0]}""", "must be at least 1; this is wrong for 0")]
    [InlineData("RewardInfo", "itemPro", """{"id":1,"itemReward":[1],"itemPro":[1]},{"id":2,"itemReward":[1],"itemPro":[1,2]}""", "must have as many entries as itemReward, 1, not 2")]
    [InlineData("RewardInfo", "itemNumMin", """{"id":1,"itemReward":[1],"itemNumMin":[1],"itemNumMax":[1]},{"id":2,"itemReward":[1,1],"itemNumMin":[1,3],"itemNumMax":[1,2]}""", "must not be above itemNumMax, 2; this is wrong for 3")]
    [InlineData("ItemTmpl", "autoUesItemNum", """{"id":100000},{"id":100001,"autoUesType":1}""", "must be at least 1, as autoUesType is set")]
    [InlineData("StoreInfo", "years", """{"id":1,"years":360},{"id":2,"years":360}""", "must rise from row to row")]
    [InlineData("BuildingInfo", "width", """{"id":5001,"width":3},{"id":5002,"width":2}""", "must be the same on all levels; 5001 has 3")]
    [InlineData("LifeProfessionInfo", "id", """{"id":1000},{"id":1002}""", "the level before is missing: 1001")]
    [InlineData("StoreInfo", "goods1", """{"id":1,"goods1":201},{"id":2,"goods1":9}""", "must be a row of RewardInfo, or 0")]
    [InlineData("FamilyStart", "disciple", """{"id":1,"disciple":[2]},{"id":2,"disciple":[2,9]}""", "must be a row of UnitCreateTmpl; this is wrong for 9")]
    [InlineData("FamilyStart", "item", """{"id":1,"item":201},{"id":2,"item":100002},{"id":3,"item":100009}""", "must be a row of RewardInfo, or one of ItemTmpl for a piece of it, or 0")]
    [InlineData("UnitCreateTmpl", "talentType", """{"id":0,"talentType":[3]},{"id":1,"talentType":[9]}""", "must be the typeValue of some row of RoleTalent")]
    [InlineData("CharacterTmpl", "attrValueId", """{"id":1,"attrValueId":1},{"id":2,"attrValueId":2}""", "changes 46, which acts at once")]
    [InlineData("CharacterTmpl", "skillSpeedId", """{"id":1,"skillSpeedId":[-1]},{"id":2,"skillSpeedId":[1001]},{"id":3,"skillSpeedId":[100101]}""", "100101 is none")]
    [InlineData("BuildingInfo", "affectBuildingId", """{"id":5001,"affectBuildingId":5},{"id":5002,"affectBuildingId":5001}""", "must be a kind of building")]
    [InlineData("RoleSpiritRoot", "spiritRootRange", """{"id":1,"spiritRootRange":[1]},{"id":2,"spiritRootRange":[1,9]}""", "the text Attr_{number} must exist in textConfig.txt; this is wrong for 9")]
    public void A_column_keeps_its_rule(string table, string column, string rows, string expected)
    {
        (string Table, string Rows)[] named =
        [
            ("RewardInfo", """{"id":201}"""), ("ItemTmpl", """{"id":100002}"""), ("UnitCreateTmpl", """{"id":2}"""),
            ("RoleTalent", """{"id":1,"typeValue":3}"""), ("SkillInfo", """{"id":100101}"""),
            ("RoleAttributeUp", """{"id":1,"attributeType":[6]},{"id":2,"attributeType":[6,46]}"""), ("texts/textConfig.txt", "Attr_1:木"),
        ];
        // Each row gets a line of its own, so that the line of a finding tells its row. A fixed
        // table gives way when it is the one under test: a case on RewardInfo has only its own
        // rows, not 201.
        var content = SmallContent.Of([(table, rows.Replace("},{", "},\n{")), .. named.Where(other => other.Table != table)]);
        ColumnRules.Check(content);

        // Findings on other columns or files are passed over, since such short rows leave many
        // columns out. The space after the name keeps a longer name with the same beginning from
        // matching, such as moneyPro for money.
        var finding = Assert.Single(content.Findings, finding => finding.File == $"tables/{table}.json" && finding.Column.StartsWith($"{column} "));
        Assert.Contains(expected, finding.ToString());
        Assert.Equal(rows.Split("},{").Length + 1, finding.Line);
    }

    /// <summary>
    /// The ids have gaps: 0 and 2 lack 1, while 1 and 12 lack ten numbers, which must all come in a
    /// single finding.
    /// </summary>
    [Theory]
    [InlineData("FightingLvTmpl", """{"id":0},{"id":2}""", "some row must have id 1: the game asks for each number from 0 to 2")]
    [InlineData("EditProfession", """{"id":1},{"id":12}""", "some row must have id 2, 3, 4, 5, 6, 7, 8, 9, 10, 11")]
    public void Missing_rows_are_told(string table, string rows, string expected)
    {
        // Only findings with "some row" count here, whatever else is wrong with rows that have
        // nothing but an id. The message must follow the file name directly, without a line, and
        // may go on after the expected part.
        var finding = Assert.Single(SmallContent.Findings(ColumnRules.Check, (table, rows)), finding => finding.Contains("some row"));
        Assert.StartsWith($"tables/{table}.json: {expected}", finding);
    }
}
