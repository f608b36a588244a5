/*
 * Estimates how much of each scene its islands will cover and reports the scene if that is more
 * than a third of its cells. The sum takes island 1 as it is and, for each size, the number of
 * islands times the mean area from AverageArea.
 */
namespace Cangming.Checker.Tables;

static class SceneTmplRules
{
    private const int CornerIslands = 4;

    public static void Check(Content content)
    {
        var first = content.Find<IslandTmpl>(1);
        foreach (var scene in content.Rows<SceneTmpl>())
        {
            var land = (first is null ? 0 : first.width * first.height)
                + scene.createSmallNum * AverageArea(content, 1)
                + scene.createCentreNum * AverageArea(content, 2)
                + (scene.createBigNum + CornerIslands) * AverageArea(content, 3);
            // Whole-number division rounds down: a sea of 100 by 100 leaves room for 3333 cells.
            var most = scene.width * scene.height / 3;
            if (land > most)
            {
                content.Report(scene, nameof(scene.createSmallNum),
                    $"the islands take about {land:0} cells, but may take a third of the sea, {most}: those without a place are left out");
            }
        }
    }

    private static double AverageArea(Content content, int sizeType)
    {
        var islands = content.Rows<IslandTmpl>().Where(island => island.islandSizeType == sizeType).ToList();
        var weight = islands.Sum(island => island.weight);
        // A mean by weight: areas 100 and 200 with weights 1 and 3 give 700 / 4 = 175. Without the
        // test for 0, a size without islands would give NaN, which is never above the limit, so no
        // scene would be reported. The cast keeps the product from overflowing an int.
        return weight == 0 ? 0 : islands.Sum(island => (double)island.weight * island.width * island.height) / weight;
    }
}
