/*
 * Checks the grades of the life professions, whose ids hold the profession in the thousands: 3002
 * belongs to profession 3. Check tests the grades group by group and then asks for the first grade
 * of five professions. IsTrainedWith ties a grade to a building through the recipes that the
 * building offers.
 */
namespace Cangming.Checker.Tables;

static class LifeProfessionInfoRules
{
    public static void Check(Content content)
    {
        foreach (var profession in content.Rows<LifeProfessionInfo>().GroupBy(grade => grade.id / 1000))
        {
            // The last grade is the one with the highest id, whatever the order of the rows.
            var top = profession.Max(grade => grade.id);
            foreach (var grade in profession)
            {
                if (grade.lifeExe < 1 && grade.id != top)
                {
                    content.Report(grade, nameof(grade.lifeExe), "must be at least 1, except on the last grade");
                }

                if (grade.lifeMakeId > 0 && content.TableOf<BuildingInfo>().IsRead && !IsTrainedWith(content, grade))
                {
                    content.Report(grade, nameof(grade.lifeMakeId),
                        $"must be a recipe of the building that trains profession {profession.Key}: one whose recipes name it as addProfession");
                }
            }
        }

        // A profession without rows forms no group above, so the numbers are counted through here
        // instead.
        for (var profession = 1; profession <= 5; profession++)
        {
            if (!content.Has<LifeProfessionInfo>(profession * 1000))
            {
                content.Report<LifeProfessionInfo>($"row {profession * 1000} is missing: the game asks for the first grade of each profession");
            }
        }
    }

    /// <summary>
    /// A single building must offer both the grade's recipe and one whose addProfession belongs to
    /// the same profession, so the recipes are kept apart by building.
    /// </summary>
    private static bool IsTrainedWith(Content content, LifeProfessionInfo grade) => content.Rows<BuildingInfo>()
        .Select(building => Recipes.Of(content, building).ToList())
        .Any(recipes => recipes.Any(recipe => recipe.id == grade.lifeMakeId)
            && recipes.Any(recipe => recipe.addProfession / 1000 == grade.id / 1000));
}
