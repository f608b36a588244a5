namespace Cangming.Checker.Assets;

/// <summary>Bundles that tables name and that hold more than pictures.</summary>
static class BundleRules
{
    public static void Check(Content content, PackedContent packed)
    {
        CheckNamed<SceneTmpl>(content, packed, nameof(SceneTmpl.id), "scenes/");
        CheckNamed<IslandTmpl>(content, packed, nameof(IslandTmpl.dynamicRes), "building/");
        CheckNamed<EntityTmpl>(content, packed, nameof(EntityTmpl.res), "entities/");
        foreach (var quest in content.Rows<QuestTmpl>().Where(quest => quest.openTheUi != ""))
        {
            if (packed.Find("ui/" + quest.openTheUi.ToLowerInvariant()) == null)
            {
                content.Report(quest, nameof(quest.openTheUi), "the game has no such view");
            }
        }
    }

    private static void CheckNamed<TRow>(Content content, PackedContent packed, string column, string folder)
    {
        foreach (var row in content.Rows<TRow>())
        {
            foreach (var number in content.TableOf<TRow>().Find(column)!.Numbers(row!).Where(number => number > 0 && packed.Find(folder + number) == null))
            {
                content.Report(row!, column, $"there is no {folder}{number}");
            }
        }
    }
}
