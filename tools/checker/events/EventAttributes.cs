/*
 * Holds the attribute numbers that events may read and those they may change, in one set for each
 * kind of executor. EventTmplRules checks cells against both, and EventTexts uses the known ones
 * for places in texts. Both lookups expect a single executor, since a combination of flags falls
 * to the last arm.
 */
namespace Cangming.Checker.Events;

/// <summary>The attributes that events know, by whom they happen to.</summary>
static class EventAttributes
{
    private static readonly HashSet<int> actor = [.. Enumerable.Range(0, AttrShowType.attr_max), 104, 111, 119, 201, 501, 502, 503, 600, 601];
    private static readonly HashSet<int> force = [1, 2, 3, 4, 5, 6];
    private static readonly HashSet<int> island = [.. Enumerable.Range(1, 13), 16, 17, 18, 19, 20, 21];
    private static readonly HashSet<int> world = [1];

    private static readonly HashSet<int> changedInActor = [AttrShowType.attr_hp, AttrShowType.attr_mp, AttrShowType.attr_spirit, AttrShowType.attr_drug, AttrShowType.attr_loyalty];
    private static readonly HashSet<int> changedInForce = [3];
    /// <summary>
    /// The second argument of Range is a count, so this is 3 to 13 and 16.
    /// </summary>
    private static readonly HashSet<int> changedInIsland = [.. Enumerable.Range(3, 11), 16];

    /// <summary>
    /// Hands out the shared set itself, so a caller must not change it.
    /// </summary>
    public static HashSet<int> Known(Executors executor) => executor switch
    {
        Executors.Actor => actor,
        Executors.Force => force,
        Executors.Island => island,
        _ => world,
    };

    /// <summary>Those that rewardAttr can change; changes of others are lost.</summary>
    public static HashSet<int> Changeable(Executors executor) => executor switch
    {
        Executors.Actor => changedInActor,
        Executors.Force => changedInForce,
        Executors.Island => changedInIsland,
        _ => [],
    };
}
