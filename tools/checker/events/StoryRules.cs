/*
 * Checks the desc of an event row for two things: words of the warm seasons in a yearly event, and
 * a small holder for a gift that may be large. Check reports the first match of each pattern, so a
 * row gets at most two reports.
 */
using System.Text.RegularExpressions;

namespace Cangming.Checker.Events;

/// <summary>What a story may not say, since it is not so when the player reads it.</summary>
static partial class StoryRules
{
    private const int Gift = 1;
    private const int Armful = 6;

    public static void Check(Content content, EventTriggers triggers, EventTmpl row)
    {
        if (triggers.IsYearly(row) && !Past.IsMatch(row.desc) && WarmSeason.Match(row.desc) is { Success: true } season)
        {
            content.Report(row, nameof(row.desc), $"yearly stories are told in the first days of the year: no 「{season.Value}」, unless it was 去年");
        }

        // A call is four numbers of execFunc: 1, then the reward's id, for a gift. Rows from
        // triggers.Before count too, so the gift need not be in the row itself.
        if (SmallPlace.Match(row.desc) is { Success: true } place
            && triggers.Before(row).Append(row).SelectMany(it => it.execFunc.Chunk(4)).Any(call => call[0] == Gift && MostOf(content, call[1]) >= Armful))
        {
            content.Report(row, nameof(row.desc), $"the gift may be an armful of logs: not for 「{place.Value}」");
        }
    }

    /// <summary>How many pieces of a kind the reward can give.</summary>
    private static int MostOf(Content content, int reward) =>
        (from id in content.Find<RewardInfo>(reward)?.itemReward ?? []
         from number in content.Find<RewardGroup>(id)?.itemNumMax ?? []
         select number).DefaultIfEmpty().Max();

    [GeneratedRegex("(?<!春)夏|秋(?!冬)|清明|端午|七夕|中秋|重阳|月饼|蝉|蚊|萤|桂花|荷花|蝌蚪|收稻|乘凉")]
    private static partial Regex WarmSeason { get; }

    [GeneratedRegex("去年|那年|往年|从前|当年")]
    private static partial Regex Past { get; }

    /// <summary>
    /// Holder and reward must stand in one clause: 袖中有{道具奖励} matches, 袖中一动，{道具奖励} doesn't.
    /// </summary>
    [GeneratedRegex(@"(衔|攥|匣|瓶|蚌|布包|荷包|信封|袖|怀里|手中|掌心|靴筒|窝底)[^，。：；]*\{道具奖励\}")]
    private static partial Regex SmallPlace { get; }
}
