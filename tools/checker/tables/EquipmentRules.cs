/*
 * Checks the tables about equipment in four passes that don't depend on each other: the
 * probabilities of each generation group, the places in the upgrade texts, the item that
 * nextEquipId names, and the places in the spirit level texts. Each pass reads its rows from
 * Content and reports a fault there, with the row and the column that it concerns.
 */
using Cangming.Checker.Columns;

namespace Cangming.Checker.Tables;

/// <summary>Random attributes, upgrades and spirit levels of equipment.</summary>
static class EquipmentRules
{
    public static void Check(Content content)
    {
        foreach (var group in content.Rows<EquipGenerateInfo>().GroupBy(attribute => attribute.groupId))
        {
            // SumFault gives null for a good sum, so the pattern both tests it and names the
            // fault. The sum belongs to the whole group, hence one report on its first row.
            if (Chances.SumFault(group.Sum(attribute => attribute.probability)) is { } fault)
            {
                content.Report(group.First(), nameof(EquipGenerateInfo.probability), $"in group {group.Key} {fault}");
            }
        }

        foreach (var upgrade in content.Rows<EquipPromoteTmpl>())
        {
            if (TextValue.PlacesFault(upgrade.describe1, upgrade.costItem.Length) is { } fault)
            {
                content.Report(upgrade, nameof(upgrade.describe1), $"has a place for the stock of each costItem, so it {fault}");
            }
        }
        foreach (var item in content.Rows<ItemTmpl>().Where(item => item.nextEquipId > 0))
        {
            // An id without a row is passed over here; only a row that exists but has the wrong
            // type or part is reported.
            if (content.Find<ItemTmpl>(item.nextEquipId) is { } next && (next.type != GSConstants.IT_Equip || next.equipmentParts != item.equipmentParts))
            {
                content.Report(item, nameof(item.nextEquipId), $"must be equipment of the same equipmentParts, but {content.NameOf(next)} is not");
            }
        }

        foreach (var level in content.Rows<EquipSpiritualTmpl>())
        {
            if (TextValue.PlacesFault(level.describe, level.costItem.Length) is { } fault)
            {
                content.Report(level, nameof(level.describe), $"has a place for the stock of each costItem, so it {fault}");
            }
        }
    }
}
