/*
 * Checks the numbers of each item and what they must agree with in recipes, buildings and skills.
 * Check first collects what recipes and buildings need, as the sell reminder depends on it, and
 * then takes each item through its own tests, CheckByType and CheckScores. CheckByType passes pets
 * and plants on to CheckGrowing, and asks TopGain for the words that a book must quote.
 */
namespace Cangming.Checker.Tables;

static class ItemTmplRules
{
    /// <summary>
    /// From this salePrice on, an item needs the reminder even if nothing is made from it.
    /// </summary>
    private const int Dear = 2000;

    private static readonly int[] plantingKinds = [BuildingKind.Field, BuildingKind.Orchard, BuildingKind.PetGarden];

    public static void Check(Content content)
    {
        // Collected once before the loop, as items without a reminder are looked up in it one by
        // one.
        HashSet<int> needed =
        [
            .. content.Rows<MakingItemInfo>().SelectMany(recipe => recipe.needItem),
            .. content.Rows<BuildingInfo>().SelectMany(building => building.Needs()).Select(need => need.Item),
        ];
        foreach (var item in content.Rows<ItemTmpl>())
        {
            // The pattern fits two entries exactly; a column of any other length is passed over
            // here.
            if (item.state is [var lowest, var highest] && lowest > highest)
            {
                content.Report(item, nameof(item.state), "must be the lowest and the highest realm, in this order");
            }

            // Equal prices are a fault too, so an item with 0 in both columns is reported.
            if (item.salePrice >= item.price)
            {
                content.Report(item, nameof(item.salePrice), $"must be below price, {item.price}");
            }

            if (item.sellRemind == 0 && (needed.Contains(item.id) || item.salePrice >= Dear))
            {
                content.Report(item, nameof(item.sellRemind),
                    $"must be 1 for what a recipe or a building needs, and for what sells for {Dear} or more: a click sells the whole stack");
            }

            CheckByType(content, item);
            CheckScores(content, item);
        }
    }

    private static void CheckByType(Content content, ItemTmpl item)
    {
        // Only the first case that fits runs. A book with a wrong skillId is reported for that
        // alone, and its text is compared only once the id is right.
        switch (item.type)
        {
            case GSConstants.IT_Equip when item.equipmentParts == 0:
                content.Report(item, nameof(item.equipmentParts), "must be 1 to 10 for equipment");
                break;
            // The last two digits of a skill's id are its level: 1201 is a first level, 1202 is
            // not.
            case GSConstants.IT_Gongfu when item.skillId == 0 || item.skillId % 100 != 1:
                content.Report(item, nameof(item.skillId), "must be the first level of a skill for a book");
                break;
            case GSConstants.IT_Gongfu when TopGain(content, item.skillId) is { } gain && !item.describe.Contains(gain, StringComparison.Ordinal):
                content.Report(item, nameof(item.describe), $"must say what the top level of its skill gives: {gain}");
                break;
            case GSConstants.IT_Pet or GSConstants.IT_Plant:
                CheckGrowing(content, item);
                break;
        }

        // What follows concerns only an itemValue of 0 or less, which is a fault for water and
        // talismans and allowed for the rest.
        if (item.itemValue > 0)
        {
            return;
        }

        if (item.childType == GSConstants.ICT_PlantWater)
        {
            content.Report(item, nameof(item.itemValue), "must be the periods that water gains a plant");
        }
        else if (item.type == GSConstants.IT_Symbol)
        {
            content.Report(item, nameof(item.itemValue), "must be how much less often, of 10000, a talisman lets its holder die");
        }
    }

    /// <summary>What the text of a skill's top level has in brackets.</summary>
    private static string? TopGain(Content content, int skillId)
    {
        var skill = content.Find<SkillInfo>(skillId);
        // The walk goes on only while the ids rise, so a skill that points to itself or back to an
        // earlier level can't keep it going forever: 1201, 1202, 1203 and then 1201 again ends at
        // 1203.
        while (skill is not null && content.Find<SkillInfo>(skill.nextSkillId) is { } next && next.id > skill.id)
        {
            skill = next;
        }

        // Splitting at both brackets makes the second part the text between them. Without brackets
        // there is only one part, the result is null, and the book's text isn't tested.
        return skill?.skillDescribe.Split('（', '）') is [_, var gain, ..] ? gain : null;
    }

    /// <summary>Seeds and pets grow by a recipe that uses them up.</summary>
    private static void CheckGrowing(Content content, ItemTmpl item)
    {
        if (item.type == GSConstants.IT_Plant && !content.Has<BuildingInfo>(item.itemValue))
        {
            content.Report(item, nameof(item.itemValue), "must be a row of BuildingInfo for a seed: the building that it grows in");
        }

        if (item.makingId == 0)
        {
            content.Report(item, nameof(item.makingId), "must be the recipe that a seed or pet grows by");
        }

        // Both tests below read the recipe, so an id without a row ends the method.
        if (content.Find<MakingItemInfo>(item.makingId) is not { } recipe)
        {
            return;
        }

        // A recipe that needs nothing gives 0 here and so fails for an item with any other id.
        if (recipe.needItem.FirstOrDefault() != item.id)
        {
            content.Report(item, nameof(item.makingId), $"{content.NameOf(recipe)} must have this item as its first needItem");
        }

        // One planting kind among the buildings that offer the recipe is enough. The test waits
        // for BuildingInfo to be read, as the kinds come from there.
        if (content.TableOf<BuildingInfo>().IsRead && !Recipes.Kinds(content, recipe.id).Intersect(plantingKinds).Any())
        {
            content.Report(item, nameof(item.makingId), $"{content.NameOf(recipe)} must be offered by a field or a building that raises pets: kind {string.Join(", ", plantingKinds)}");
        }
    }

    private static void CheckScores(Content content, ItemTmpl item)
    {
        // Each entry is paired with the one after it: 10, 20, 20 gives (10, 20) and (20, 20), and
        // the second pair fails, as equal bounds don't rise. No entry or a single one makes no
        // pair and passes.
        if (item.scoreSection.Zip(item.scoreSection.Skip(1)).Any(pair => pair.Second <= pair.First))
        {
            content.Report(item, nameof(item.scoreSection), "must rise from entry to entry");
        }

        if (item.scoreSection.Length > 0 && item.scoreSection[^1] != int.MaxValue)
        {
            content.Report(item, nameof(item.scoreSection), $"the last bound must be {int.MaxValue}, above any score");
        }
    }
}
