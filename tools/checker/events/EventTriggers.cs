namespace Cangming.Checker.Events;

/// <summary>What raises events, and for whom.</summary>
sealed class EventTriggers
{
    /// <summary>Nothing raises this trigger: its groups follow other events, or belong to relics.</summary>
    public const int FollowUp = 999;

    private static readonly int[] actor = [1, 2, 3, 5, 6, 7, 8, 9, 11, 12, 13, 14, 15, 16, 17, 19];
    private static readonly int[] deaths = [5, 6, 9, 14, 15, 16, 17];
    private static readonly int[] yearly = [1, 12, 13, 201, 212, 213, 301, 312, 313];
    private static readonly int[] force = [201, 202, 203, 204, 205, 212, 213, 214, 215, 216, 217, 218, 219, 220, 221, 222];
    private static readonly int[] island = [301, 302, 303, 304, 312, 313, 315];
    private static readonly int[] world = [104, 105];

    private readonly Content content;
    private readonly Dictionary<int, Executors> followers = [];
    private readonly ILookup<int, EventTmpl> leading;
    private readonly HashSet<int> ofRelics = [];

    public EventTriggers(Content content)
    {
        this.content = content;
        leading = content.Rows<EventTmpl>().Where(row => row.nextEventGroupId > 0).ToLookup(row => row.nextEventGroupId);
        foreach (var triple in content.Rows<EntityTmpl>().SelectMany(relic => relic.triggerEvents.Chunk(3)).Where(triple => triple.Length == 3))
        {
            ofRelics.Add(triple[2]);
            Follow(triple[2], triple[1] == 3 ? Executors.Force : Executors.Actor);
        }
        foreach (var row in content.Rows<EventTmpl>().Where(row => row.trigType != FollowUp && row.nextEventGroupId > 0))
        {
            Follow(row.nextEventGroupId, Of(row));
        }
    }

    public static bool HasFollowUp(Content content, int group) => !content.TableOf<EventTmpl>().IsRead
        || content.Rows<EventTmpl>().Any(row => row.trigType == FollowUp && row.eventGroupId == group);

    /// <summary>Whom the event can happen to; none when nothing ever raises it.</summary>
    public Executors Of(EventTmpl row) => row.trigType switch
    {
        FollowUp => followers.GetValueOrDefault(row.eventGroupId),
        var trigger when actor.Contains(trigger) => Executors.Actor,
        var trigger when force.Contains(trigger) => Executors.Force,
        var trigger when island.Contains(trigger) => Executors.Island,
        var trigger when world.Contains(trigger) => Executors.World,
        _ => OfRecipes(row),
    };

    /// <summary>The events that the row always follows on; none when it can happen by itself.</summary>
    public IEnumerable<EventTmpl> Before(EventTmpl row) =>
        row.trigType == FollowUp && !ofRelics.Contains(row.eventGroupId) ? leading[row.eventGroupId] : [];

    /// <summary>Whether a death raises the row, or an event that leads to it.</summary>
    public bool FollowsDeath(EventTmpl row) => Follows(row, deaths, []);

    /// <summary>Whether the turn of a year raises the row, or an event that leads to it.</summary>
    public bool IsYearly(EventTmpl row) => Follows(row, yearly, []);

    private bool Follows(EventTmpl row, int[] occasions, HashSet<int> seen) => occasions.Contains(row.trigType)
        || row.trigType == FollowUp && seen.Add(row.eventGroupId) && leading[row.eventGroupId].Any(before => Follows(before, occasions, seen));

    /// <summary>Any other trigger comes from a recipe: for the family when it takes no time, with a group for the worker.</summary>
    private Executors OfRecipes(EventTmpl row)
    {
        var executors = Executors.None;
        foreach (var recipe in content.Rows<MakingItemInfo>().Where(recipe => recipe.eventType == row.trigType))
        {
            if (recipe.eventTypeGroup == row.eventGroupId)
            {
                executors |= Executors.Actor;
            }
            else if (recipe.eventTypeGroup == 0 && recipe.makingTime == 0)
            {
                executors |= Executors.Force;
            }
        }
        return executors;
    }

    private void Follow(int group, Executors executors)
    {
        var known = followers.GetValueOrDefault(group);
        if ((known | executors) == known)
        {
            return;
        }

        followers[group] = known | executors;
        foreach (var row in content.Rows<EventTmpl>().Where(row => row.trigType == FollowUp && row.eventGroupId == group && row.nextEventGroupId > 0))
        {
            Follow(row.nextEventGroupId, executors);
        }
    }
}
