/*
 * Checks that a content folder on disk reaches the static settings, texts and tables, and that the
 * list of loaded tables is complete. The first test writes a small folder and reads it through
 * FolderFileProvider; the last compares the row types found by reflection with GameTables.All.
 */
using Cangming.Config;

namespace Cangming.Tests.Config;

public sealed class GameTablesTests
{
    [Fact]
    public void A_folder_of_content_is_read_whole()
    {
        var root = Directory.CreateTempSubdirectory("cangming").FullName;
        try
        {
            Write("GAMECFG.json", """{"geniusRankAge":77}""");
            Write("texts/textConfig.txt", "Tip_2:灵石不足");
            Write("tables/FamilyStart.json", """{"data":[{"id":4,"disciple":[1,2]}]}""");

            GameTables.Load(new FolderFileProvider(root));

            Assert.Equal(77, GAMECFG.Instance.geniusRankAge);
            Assert.Equal("灵石不足", StringConfig.GetValue("Tip_2"));
            Assert.Equal([1, 2], FamilyStart.Find(4)!.disciple);
        }
        finally
        {
            // The settings instance is shared by the whole process, so the changed value is put
            // back even when an assertion fails.
            GAMECFG.Instance.geniusRankAge = 100;
            Directory.Delete(root, true);
        }

        void Write(string file, string text)
        {
            var path = Path.Combine(root, file);
            // WriteAllText doesn't create folders, so the subfolder has to exist first.
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllText(path, text);
        }
    }

    [Fact]
    public void A_folder_that_is_not_there_is_an_error() =>
        Assert.Throws<DirectoryNotFoundException>(() => new FolderFileProvider("no such folder"));

    [Fact]
    public void Every_table_with_a_column_in_use_is_read()
    {
        // Row types are recognised by deriving directly from MapTable or ListTable. A new one that
        // is missing from GameTables.All shows up here and fails the test until it is registered
        // or added to the expected names.
        var unread = typeof(GameTables).Assembly.GetTypes()
            .Where(type => type.BaseType is { IsGenericType: true } parent
                && (parent.GetGenericTypeDefinition() == typeof(MapTable<,>) || parent.GetGenericTypeDefinition() == typeof(ListTable<>)))
            .Except(GameTables.All.Select(table => table.Row));

        Assert.Equal(
            ["BuffTmpl", "CreateSkill", "IslandVarTmpl", "SkillName", "UnitedArray"],
            unread.Select(type => type.Name).Order(StringComparer.Ordinal));
    }
}
