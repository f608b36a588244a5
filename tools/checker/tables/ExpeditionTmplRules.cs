/*
 * Checks the rows of ExpeditionTmpl: two of their chances must fit together into 10000, and the
 * texts that they name by number must suit the places filled in where they are used. Check walks
 * the rows and hands three text columns to CheckTexts, each with its number of places.
 */
using Cangming.Checker.Texts;

namespace Cangming.Checker.Tables;

static class ExpeditionTmplRules
{
    public static void Check(Content content)
    {
        foreach (var sea in content.Rows<ExpeditionTmpl>())
        {
            // The two may leave a rest: 6000 and 3000 pass, while 6000 and 5000 make 11000 and are
            // reported.
            if (sea.fightPro + sea.rewardPro > 10000)
            {
                content.Report(sea, nameof(sea.rewardPro), $"may not sum to more than 10000 with fightPro, {sea.fightPro}");
            }

            CheckTexts(content, sea, nameof(sea.fightText), sea.fightText, 2);
            CheckTexts(content, sea, nameof(sea.rewardText), sea.rewardText, 2);
            CheckTexts(content, sea, nameof(sea.otherText), sea.otherText, 0);
        }
    }

    private static void CheckTexts(Content content, ExpeditionTmpl sea, string column, int[] numbers, int places)
    {
        // The number 7 is looked up as Expedition_7. OfType drops the numbers whose text isn't
        // found, so those bring no report here.
        foreach (var text in numbers.Select(number => content.Texts.Find($"Expedition_{number}")).OfType<TextLine>())
        {
            if (Columns.TextValue.PlacesFault(text.Text, places) is { } fault)
            {
                content.Report(sea, column, $"the text {text.Key} {fault} when it is used here");
            }
        }
    }
}
