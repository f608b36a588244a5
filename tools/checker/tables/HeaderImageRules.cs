/*
 * Checks that a picture stays within one layer, and that each layer has a picture for both sexes
 * at each score. Check groups the rows first by resId and then by partId, and FirstGap finds the
 * lowest score that a layer leaves open.
 */
namespace Cangming.Checker.Tables;

static class HeaderImageRules
{
    public static void Check(Content content)
    {
        foreach (var picture in content.Rows<HeaderImage>().GroupBy(part => part.resId))
        {
            foreach (var part in picture.Where(part => part.partId != picture.First().partId))
            {
                content.Report(part, nameof(part.resId), $"belongs to layer {picture.First().partId} already: a picture is for one layer");
            }
        }

        foreach (var layer in content.Rows<HeaderImage>().GroupBy(part => part.partId))
        {
            for (var sex = 1; sex <= 2; sex++)
            {
                // Parts with sex 0 count for both sexes, so they can close a gap in either round.
                if (FirstGap(layer.Where(part => part.sex == 0 || part.sex == sex)) is { } score)
                {
                    content.Report<HeaderImage>($"layer {layer.Key} has no picture for sex {sex} with the score {score}: each score from 0 to {short.MaxValue} needs one");
                }
            }
        }
    }

    private static int? FirstGap(IEnumerable<HeaderImage> parts)
    {
        var next = 0;
        // TakeWhile runs along with the loop and so sees next as it grows; a list made beforehand
        // would hold only the parts that start at 0 or below. Parts 0 to 50 and 40 to 90 move next
        // to 51 and 91, and a part from 95 on ends the walk with the gap 91.
        foreach (var part in parts.OrderBy(part => part.minFaceScore).TakeWhile(part => part.minFaceScore <= next))
        {
            next = Math.Max(next, part.maxFaceScore + 1);
        }

        return next <= short.MaxValue ? next : null;
    }
}
