/*
 * Checks each recipe against the buildings that offer it, the reward that it brings, the item that
 * it names and its event group. A second pass compares the recipes of each kind of building with
 * each other. Recipes tells which building offers what, and ItemSources.Of lists what a reward can
 * give.
 */
namespace Cangming.Checker.Tables;

static class MakingItemInfoRules
{
    public static void Check(Content content)
    {
        foreach (var recipe in content.Rows<MakingItemInfo>())
        {
            if (content.TableOf<BuildingInfo>().IsRead && !Recipes.Kinds(content, recipe.id).Any())
            {
                content.Report(recipe, nameof(recipe.id), "must lie in the buildingId range of a building, or nobody can make it");
            }

            // The list of recipes shows the one, the worker brings the other.
            if (recipe.successfulReward != 0 && ItemSources.Of(content, recipe.successfulReward).ToList() is [_, ..] made && !made.Contains(recipe.itemId))
            {
                // The pattern above asks for at least one item, so made[0] exists; a reward that
                // leads to no item is passed over.
                content.Report(recipe, nameof(recipe.itemId), $"must be something that its successfulReward gives, such as {content.NameOf<ItemTmpl>(made[0])}");
            }

            // Whoever chooses what to make trusts the recipe's words as those of the thing.
            if (content.Find<ItemTmpl>(recipe.itemId) is { type: GSConstants.IT_Medicine or GSConstants.IT_Equip or GSConstants.IT_Symbol } item
                && item.name == recipe.itemName && item.describe != recipe.describe)
            {
                // Reached only when the names agree: a recipe with a name of its own may have its
                // own words too.
                content.Report(recipe, nameof(recipe.describe), $"must be that of {content.NameOf(item)}");
            }

            // A group that no event has is passed over here. Otherwise one event with both this
            // group and the recipe's trigger is enough.
            if (recipe.eventTypeGroup > 0 && content.HasValue<EventTmpl>(nameof(EventTmpl.eventGroupId), recipe.eventTypeGroup)
                && !content.Rows<EventTmpl>().Any(other => other.trigType == recipe.eventType && other.eventGroupId == recipe.eventTypeGroup))
            {
                content.Report(recipe, nameof(recipe.eventTypeGroup), $"must be an event group of trigger {recipe.eventType}, its eventType");
            }
        }

        foreach (var kind in content.Rows<BuildingInfo>().GroupBy(building => BuildingKind.Of(building.id)))
        {
            // The recipes of all levels are pooled, so the rule holds across the levels of a
            // building and not just within one. Distinct keeps a recipe that several levels offer
            // from being reported again for each.
            var recipes = kind.SelectMany(level => Recipes.Of(content, level)).Distinct().ToList();
            // The first recipe sets the value for the rest. On an empty list the condition never
            // runs, so recipes[0] does no harm.
            foreach (var recipe in recipes.Where(recipe => recipe.buildingAdditionId != recipes[0].buildingAdditionId))
            {
                content.Report(recipe, nameof(recipe.buildingAdditionId),
                    $"must be the same on all recipes of building {kind.Key}; {content.NameOf(recipes[0])} has {recipes[0].buildingAdditionId}");
            }
        }
    }
}
