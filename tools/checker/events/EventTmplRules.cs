/*
 * Checks each row of EventTmpl and reports what would keep the event from happening, end it early
 * or leave its text unfilled. Check first hands the variables to EventVariables, then builds one
 * EventTriggers, which tells for each row who the event can happen to. Rules on conditions and
 * functions take these executors together, while attributes and texts are checked for each one
 * alone. EventFunctions, EventAttributes and EventTexts hold the knowledge; the methods here apply
 * it to the columns and word the reports.
 */
namespace Cangming.Checker.Events;

static class EventTmplRules
{
    private const int GameStarts = 202;
    private const int Characters = 503;

    public static void Check(Content content)
    {
        EventVariables.Check(content);

        // Its constructor walks all chains of events, so one instance is made before the loop and
        // shared with the texts.
        var triggers = new EventTriggers(content);
        var texts = new EventTexts(triggers);
        foreach (var row in content.Rows<EventTmpl>())
        {
            var executors = triggers.Of(row);
            // A follow-up has no executors when nothing leads to its group, and is left out here
            // because no trigger raises it anyway.
            if (executors == Executors.None && row.trigType != EventTriggers.FollowUp)
            {
                content.Report(row, nameof(row.trigType), "nothing raises this trigger");
            }

            // The 【 may stand anywhere in the text to satisfy this check.
            if (row.desc.Length > 0 && row.messageType is 0 or 1 or 5 && !row.desc.Contains('【'))
            {
                content.Report(row, nameof(row.messageType), "must be 7, 6 or 2 for a story: a headline begins with a word in 【】");
            }

            CheckConditions(content, row, executors);
            // A follow-up counts as one for beasts when all events directly before it are. The
            // count is needed because TrueForAll holds for an empty list, which is what Before
            // gives for an event that can happen by itself.
            if (row.includeSpiritBeast == 0 && (IsForBeasts(row) || triggers.Before(row).ToList() is { Count: > 0 } leading && leading.TrueForAll(IsForBeasts)))
            {
                content.Report(row, nameof(row.includeSpiritBeast), "must be 1, or it happens to nobody: only beasts have no character");
            }

            CheckFunctions(content, row, executors);
            CheckNext(content, row);
            StoryRules.Check(content, triggers, row);
            if (Calls(row).Any(call => call[0] == EventFunctions.Legacy) && triggers.FollowsDeath(row))
            {
                content.Report(row, nameof(row.execFunc), "function 10 must not follow a death: by then the family has it all");
            }

            // A follow-up can have several executors, each with its own attributes and keys, so
            // one column may be reported once for each.
            foreach (var executor in Single(executors))
            {
                CheckAttributes(content, row, executor);
                if (texts.Unknown(row, executor).ToList() is { Count: > 0 } unknown)
                {
                    content.Report(row, nameof(row.desc), $"{InWords(executor)} event can't fill {{{string.Join("}, {", unknown)}}}");
                }
            }
        }
    }

    /// <summary>
    /// HasFlag is true for None whatever the value, so None has to be left out by hand.
    /// </summary>
    private static IEnumerable<Executors> Single(Executors executors) =>
        Enum.GetValues<Executors>().Where(executor => executor != Executors.None && executors.HasFlag(executor));

    /// <summary>
    /// The pattern needs exactly three numbers, so a cut-off group at the end never matches.
    /// </summary>
    private static bool IsForBeasts(EventTmpl row) => row.attrCdt.Chunk(3).Any(static it => it is [Characters, 0, 0]);

    private static string InWords(Executors executor) => executor switch
    {
        Executors.Actor => "an actor's",
        Executors.Force => "a force's",
        Executors.Island => "an island's",
        _ => "a world",
    };

    private static void CheckConditions(Content content, EventTmpl row, Executors executors)
    {
        if (executors.HasFlag(Executors.Actor) && row.maxState <= 0)
        {
            content.Report(row, nameof(row.maxState), "must be filled for an actor's event (30 for all realms), or it happens to nobody");
        }

        if (executors.HasFlag(Executors.Actor) && row.ageMax <= 0)
        {
            content.Report(row, nameof(row.ageMax), "must be filled for an actor's event (9999 for all ages), or it happens to nobody");
        }

        // Compares for equality, so an event that the world shares with other executors is not
        // held to this.
        if (executors == Executors.World && row.onlyTrigOnce != 0)
        {
            content.Report(row, nameof(row.onlyTrigOnce), "must be 0 for a world event, or it never happens");
        }

        // Gifts are changes by rewardAttr or calls of functions 0 and 1.
        if (row.trigType == GameStarts && row.onlyTrigOnce == 0 && (row.rewardAttr.Length > 0 || Calls(row).Any(call => call[0] is 0 or 1)))
        {
            content.Report(row, nameof(row.onlyTrigOnce), "must be 1 for gifts under trigger 202, which comes at every load");
        }
    }

    /// <summary>
    /// An attribute is the first number of its group, and groups have three numbers in attrCdt and
    /// rewardAttr but two in proAdd. A wrong size would take other values for attributes.
    /// </summary>
    private static void CheckAttributes(Content content, EventTmpl row, Executors executor)
    {
        Check(nameof(row.attrCdt), row.attrCdt.Chunk(3), EventAttributes.Known(executor), "knows");
        Check(nameof(row.proAdd), row.proAdd.Chunk(2), EventAttributes.Known(executor), "knows");
        Check(nameof(row.rewardAttr), row.rewardAttr.Chunk(3), EventAttributes.Changeable(executor), "can change");

        void Check(string column, IEnumerable<int[]> groups, HashSet<int> known, string verb)
        {
            var unknown = groups.Select(group => group[0]).Where(attribute => !known.Contains(attribute)).ToList();
            if (unknown.Count > 0)
            {
                // The known attributes are listed only if there are some; a world event can change
                // none.
                content.Report(row, column, $"{InWords(executor)} event {verb} no attribute {string.Join(", ", unknown)}{(known.Count > 0 ? $", but {Ranges(known)}" : "")}");
            }
        }
    }

    private static void CheckFunctions(Content content, EventTmpl row, Executors executors)
    {
        var calls = Calls(row).ToList();
        foreach (var (index, call) in calls.Index())
        {
            var function = call[0];
            // Keeps the executors that the function is not for: an event for actors and islands
            // that calls function 2, which is for forces and islands, leaves the actor.
            var missing = Single(executors & ~EventFunctions.For(function)).ToList();
            // Must come before the test on missing, because an unknown function is for nobody and
            // would leave all executors missing.
            if (EventFunctions.For(function) == Executors.None)
            {
                content.Report(row, nameof(row.execFunc), $"there is no function {function}");
            }
            else if (missing.Count > 0)
            {
                content.Report(row, nameof(row.execFunc), $"{InWords(missing[0])} event has no function {function}");
            }
            else if (EventFunctions.ValueFault(content, executors, function, call[1], call[2], call[3]) is { } fault)
            {
                content.Report(row, nameof(row.execFunc), $"function {function}: {fault}");
            }

            // The index counts whole calls only, so a function that may fail is accepted as the
            // last of them.
            if (index < calls.Count - 1 && EventFunctions.mayFail.Contains(function))
            {
                content.Report(row, nameof(row.execFunc), $"function {function} must stand last or alone: it may find nothing to do, which ends the event");
            }
        }

        if (row.desc.Length > 0 && calls.Exists(call => call[0] == EventFunctions.Save))
        {
            content.Report(row, nameof(row.desc), "must be empty beside function 8, which often ends the event");
        }

        if (row.triggerForceType is not (2 or 5 or 6) && calls.Exists(call => EventFunctions.raids.Contains(call[0])))
        {
            content.Report(row, nameof(row.triggerForceType), "must be 2, 5 or 6 with a raid (functions 7, 25, 26), or the player's islands go to war by themselves");
        }
    }

    private static void CheckNext(Content content, EventTmpl row)
    {
        if (row.nextEventGroupId == 0)
        {
            return;
        }

        if (!EventTriggers.HasFollowUp(content, row.nextEventGroupId))
        {
            content.Report(row, nameof(row.nextEventGroupId), "must be an event group of trigger 999, or 0");
        }
        else if (row.trigType == EventTriggers.FollowUp && LeadsTo(content, row.nextEventGroupId, row.eventGroupId, []))
        {
            content.Report(row, nameof(row.nextEventGroupId), $"leads back to its own group {row.eventGroupId}: the year would never end");
        }
    }

    /// <summary>
    /// Searches the follow-up groups depth first. If group 10 leads to 11 and 11 to 10, a row of 10
    /// starts at 11 and arrives at 10. Equality is tested first, so a group that names itself is
    /// found at once, and seen keeps the search from running forever in a circle that doesn't
    /// contain the target.
    /// </summary>
    private static bool LeadsTo(Content content, int from, int to, HashSet<int> seen) => from == to
        || seen.Add(from) && content.Rows<EventTmpl>()
            .Where(row => row.trigType == EventTriggers.FollowUp && row.eventGroupId == from && row.nextEventGroupId > 0)
            .Any(row => LeadsTo(content, row.nextEventGroupId, to, seen));

    /// <summary>
    /// Drops an incomplete group at the end, so callers can read all four numbers: seven numbers
    /// give one call.
    /// </summary>
    private static IEnumerable<int[]> Calls(EventTmpl row) => row.execFunc.Chunk(4).Where(call => call.Length == 4);

    /// <summary>
    /// Joins neighbours for the message, so 1, 2, 3, 5 becomes 1–3, 5. Sorting comes first because
    /// each number is compared only with the end of the last range.
    /// </summary>
    private static string Ranges(IEnumerable<int> numbers)
    {
        var ranges = new List<(int First, int Last)>();
        foreach (var number in numbers.Order())
        {
            if (ranges.Count > 0 && ranges[^1].Last == number - 1)
            {
                ranges[^1] = (ranges[^1].First, number);
            }
            else
            {
                ranges.Add((number, number));
            }
        }
        return string.Join(", ", ranges.Select(range => range.First == range.Last ? $"{range.First}" : $"{range.First}–{range.Last}"));
    }
}
