/*
 * Compares two successive looks at the world and reports the first trace of someone who is gone.
 * The constructor takes the first look and listens to merged event records; each call of FindFault
 * then keeps the old look, takes a new one, notes who has vanished and runs the checks. It should
 * be called after every period, since the checks ask what changed since the last call.
 */
using vrel.game.evt;

namespace Cangming.Player;

/// <summary>Looks at a world after every period: whoever has died or was never taken in counts for nothing.</summary>
public sealed class Census
{
    // No event waits longer.
    private const int LongestWait = GSWorld.PeriodsOfYear;

    private readonly GSWorld world;
    private readonly HashSet<int> lostCandidates = [];
    private readonly Dictionary<GSActor, (int Time, string Goods)> gone = [];
    private Dictionary<int, GSActor> living = [];
    private HashSet<int> candidates = [];
    private int lines;
    /// <summary>
    /// Set by the event handler and kept until the next FindFault, which reports and clears it;
    /// only the first such record is remembered.
    /// </summary>
    private string? story;

    public Census(GSWorld world, Window window)
    {
        this.world = world;
        window.Copy.Merging += (_, record) =>
        {
            if (record is ActorEventData it && lostCandidates.Contains(it.actorId))
            {
                story ??= $"The family hears of a candidate who is gone: {it.overrideDesc}";
            }
        };
        Count();
    }

    /// <summary>Names the first thing that is wrong since the last look; null when all is sound.</summary>
    public string? FindFault()
    {
        // Count puts new collections into the fields and does not empty the old ones, so these
        // references still hold the previous look.
        var before = living;
        var waiting = candidates;
        var told = lines;
        Count();
        foreach (var actor in before.Values.Where(it => !living.ContainsKey(it.id)))
        {
            gone[actor] = (world.nowWorldTime, GoodsOf(actor));

            // Whoever was taken in has found a home, and is mourned like any other.
            if (waiting.Contains(actor.id) && actor.island == null)
            {
                lostCandidates.Add(actor.id);
            }
        }

        // Stops at the first check that finds something; the later ones are not run in that call.
        var fault = story
            ?? FindBirth(before)
            ?? FindGift()
            ?? FindLine(told, before.Values.Where(it => lostCandidates.Contains(it.id)))
            ?? FindRank(before);
        story = null;
        return fault;
    }

    private void Count()
    {
        living = world.actors.Where(static it => !it.IsDead).ToDictionary(static it => it.id);
        candidates = [.. world.playerForce!.waitRecruitActors.Select(static it => it.id)];
        lines = world.playerForceLogData.GetLogsDataCount();
    }

    /// <summary>
    /// Only a mother who was already missing at the last look is a fault. One who died in the same
    /// period as the birth is still in before and passes, and a mother of 0 is skipped.
    /// </summary>
    private string? FindBirth(Dictionary<int, GSActor> before) => living.Values
        .Where(it => it.mother != 0 && !before.ContainsKey(it.id) && !before.ContainsKey(it.mother))
        .Select(it => $"{it.name} is born to {world.GetActorName(it.mother)}, who is dead.").FirstOrDefault();

    private string? FindGift()
    {
        foreach (var (actor, (time, goods)) in gone)
        {
            // The pattern always matches and merely names the value. Goods are compared as text
            // with those noted at the time of vanishing.
            if (GoodsOf(actor) is var now && now != goods)
            {
                return $"{actor.name} is gone and had {goods}, now {now}.";
            }

            if (world.nowWorldTime > time + LongestWait)
            {
                // Removing entries during the loop is allowed for a Dictionary in modern .NET;
                // adding some would throw. An actor is still compared in the look that drops it.
                gone.Remove(actor);
            }
        }

        return null;
    }

    private string? FindLine(int told, IEnumerable<GSActor> lost)
    {
        // The brackets match a name that fills a whole tag in the marked-up line, so Ash is not
        // found inside Ashes.
        string[] names = [.. lost.Select(static it => $">{it.name}<")];
        return world.playerForceLogData.logsData.Skip(told).FirstOrDefault(line => names.Any(line.Contains)) is { } wrong
            ? $"The chronicle tells of a candidate: {wrong}" : null;
    }

    // The world counts every ten years. Who fell since, in the same period, may stand there, but in no count from now on.
    private string? FindRank(Dictionary<int, GSActor> before)
    {
        if (world.nowWorldTime % (10 * GSWorld.PeriodsOfYear) != 0)
        {
            return null;
        }

        var recount = new GSRankMgr(world);
        recount.UpdateAllRank();
        // The world's own ranks may still list those alive at the last look, so these are left
        // out; the recount gets no such allowance. FirstOrDefault gives 0 when nobody is found,
        // which the pattern turns into null.
        return RankedBy(world.rankMgr).Except(before.Keys).Concat(RankedBy(recount)).FirstOrDefault(it => !living.ContainsKey(it)) is > 0 and var ghost
            ? $"{world.GetActorName(ghost)} is gone and has a rank." : null;
    }

    private static IEnumerable<int> RankedBy(GSRankMgr ranks) =>
        ranks.actorRankList.Concat(ranks.geniusRankList).Select(static it => it.id);

    private static string GoodsOf(GSActor actor) =>
        $"{actor.money} stones, {actor.exp} experience, {actor.itemMgr.mapBag.Values.Sum(static it => it.num) + actor.itemMgr.mapEquip.Count} items, "
        + $"{actor.talents.Count} talents, {actor.children.Count} children";
}
