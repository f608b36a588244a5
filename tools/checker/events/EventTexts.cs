/*
 * Finds the places in an event's text that nothing would fill. A key counts as filled when the
 * executor supplies it, when the trigger, talent reward or a function of the event makes it, or
 * when the events before it do. EventTmplRules calls Unknown once for each single executor, and
 * EventVariables uses Variables to check the names of variables. The lists of keys here must stay
 * in step with what the game fills.
 */
using System.Text.RegularExpressions;

namespace Cangming.Checker.Events;

/// <summary>The places in braces that the game fills in the text of an event.</summary>
sealed partial class EventTexts(EventTriggers triggers)
{
    /// <summary>The places in the row's text that would stay there as they are.</summary>
    public IEnumerable<string> Unknown(EventTmpl row, Executors executor) =>
        Place.Matches(row.desc).Select(place => place.Groups[1].Value).Where(key => !IsOf(executor, key) && !IsOfEvent(row, key, []));

    /// <summary>Names of the variables that the text shows.</summary>
    public static IEnumerable<string> Variables(string text) =>
        Place.Matches(text).Select(place => place.Groups[1].Value).Where(key => key.StartsWith("VAR_", StringComparison.Ordinal)).Select(key => key[4..]);

    private static bool IsOf(Executors executor, string key)
    {
        if (key.StartsWith("VAR_", StringComparison.Ordinal))
        {
            // Accepted for every executor, because EventVariables reports variables that have no
            // row.
            return true;
        }

        if (key.StartsWith("att_", StringComparison.Ordinal))
        {
            // For an actor att_104 is filled, while att_x fails to parse and is reported. World
            // events fill no such place, although they know an attribute.
            return executor != Executors.World && int.TryParse(key[4..], out var attribute) && EventAttributes.Known(executor).Contains(attribute);
        }

        return executor switch
        {
            Executors.Actor => key is "name" or "spouseName",
            Executors.Force => key is "name",
            Executors.Island => key is "name" or "attackedMeForce" or "attackedMeIsland",
            _ => key is "randomRoleName_1" or "randomRoleName_2",
        };
    }

    /// <summary>Whether the event makes the value, or each event that it can follow on.</summary>
    private bool IsOfEvent(EventTmpl row, string key, HashSet<EventTmpl> seen)
    {
        if (OfTrigger(row.trigType).Contains(key) || row.rewardTalent > 0 && key == "天赋奖励")
        {
            return true;
        }

        // Only the first number of each group is read, so a last group of fewer than four does no
        // harm.
        if (row.execFunc.Chunk(4).Any(call => OfFunction(call[0]).Contains(key)))
        {
            return true;
        }

        var before = triggers.Before(row).ToList();
        // Every event before must make the value, since any of them may be the one that led here.
        // The count is tested because TrueForAll holds for an empty list, and seen ends the walk
        // when events lead in a circle.
        return before.Count > 0 && seen.Add(row) && before.TrueForAll(other => IsOfEvent(other, key, seen));
    }

    private static string[] OfTrigger(int trigger) => trigger switch
    {
        220 => ["otherForceName", "changedFriendshipValue"],
        221 => ["otherForceName", "otherIslandName"],
        222 => ["otherIslandName"],
        303 => ["otherForceName"],
        304 => ["otherForceName", "otherIslandName"],
        _ => [],
    };

    private static string[] OfFunction(int function) => function switch
    {
        0 => ["招收弟子"],
        1 => ["道具奖励"],
        11 => ["道具名称"],
        18 => ["otherForceName"],
        7 or 25 or 26 => ["otherForceName", "otherIslandName"],
        19 or 20 => ["otherForceName", "otherIslandName", "otherActorName"],
        21 => ["天赋名称"],
        22 => ["悟性点数"],
        27 => ["建筑"],
        30 => ["血脉名称", "血脉纯度"],
        31 => ["境界"],
        _ => [],
    };

    [GeneratedRegex(@"\{([^{}]*)\}")]
    private static partial Regex Place { get; }
}
