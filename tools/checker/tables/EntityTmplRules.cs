/*
 * Checks what stands on the map: its picture, and then by type either the steps and event groups
 * of a relic or the typeParam of everything else. CheckRelic leaves the steps of both its lists to
 * CheckSteps, which measures them against exploreTime.
 */
using Cangming.Checker.Events;

namespace Cangming.Checker.Tables;

static class EntityTmplRules
{
    private const int Relic = 1;

    public static void Check(Content content)
    {
        // Without islands the highest is -1, so that even picture 0 passes.
        var islandPictures = content.Rows<IslandTmpl>().Select(island => island.staticRes).DefaultIfEmpty(-1).Max();
        foreach (var entity in content.Rows<EntityTmpl>())
        {
            if (entity.res == 0 && entity.staticRes <= islandPictures)
            {
                content.Report(entity, nameof(entity.staticRes), $"must be a picture of its own, above the islands' highest, {islandPictures}, or res must be a model");
            }

            if (entity.type == Relic)
            {
                CheckRelic(content, entity);
            }
            else if (entity.typeParam == 0)
            {
                content.Report(entity, nameof(entity.typeParam), "must be a row of MonsterGroup for a monster");
            }
        }
    }

    private static void CheckRelic(Content content, EntityTmpl entity)
    {
        if (entity.exploreTime == 0)
        {
            content.Report(entity, nameof(entity.exploreTime), "must be at least 2 for a relic");
        }

        CheckSteps(content, entity, nameof(entity.triggerEvents), entity.triggerEvents);
        CheckSteps(content, entity, nameof(entity.triggerBattles), entity.triggerBattles);

        // The third number of a triple is the event group; a triple cut short has none and is
        // dropped.
        var groups = entity.triggerEvents.Chunk(3).Where(group => group.Length == 3).Select(group => group[2]);
        // A group that no event has is passed over here; only groups with events but no follow-up
        // are reported.
        var missing = groups.Where(group => content.HasValue<EventTmpl>(nameof(EventTmpl.eventGroupId), group) && !EventTriggers.HasFollowUp(content, group)).ToList();
        if (missing.Count > 0)
        {
            content.Report(entity, nameof(entity.triggerEvents), $"must name event groups of trigger 999; {string.Join(", ", missing)} is none");
        }
    }

    private static void CheckSteps(Content content, EntityTmpl entity, string column, int[] triples)
    {
        // With exploreTime 5, steps 1 to 4 pass, while 0 and 5 are reported. With 0 or 1 no step
        // can pass, so only an empty list does.
        if (triples.Chunk(3).Any(triple => triple[0] < 1 || triple[0] >= entity.exploreTime))
        {
            content.Report(entity, column, $"triples that begin with a step: it must be 1 to {entity.exploreTime - 1}, below exploreTime, or is never reached");
        }
    }
}
