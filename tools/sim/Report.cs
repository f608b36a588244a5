/*
 * Turns the state of a world into text for the simulation's output. Line gives one row on the
 * whole world, Summary several lines that are mostly about the family, and both need playerForce
 * to be set. Buildings and Deaths each boil their data down to a sequence of names, which Tally
 * turns into counts.
 */
using System.Text.RegularExpressions;

namespace Cangming.Sim;

/// <summary>What has become of the world, in a few numbers.</summary>
static partial class Report
{
    public static string Line(GSWorld world)
    {
        var player = world.playerForce!;
        // The family has its own part of the line, so it is left out here.
        var good = world.forces.Values.Count(static it => it is { isDead: false, isPlayerForce: false, tmpl.IsEvil: false });
        var evil = world.forces.Values.Count(static it => it is { isDead: false, tmpl.IsEvil: true });
        return $"year {world.nowWorldTimeYear}: {world.actors.Count} people ({Stage.Count(world.actors)}), "
            + $"forces {good} good {evil} evil, family {player.actors.Count} people ({OfItsLine(player)} of its own line) {player.islands.Count} islands "
            + $"{player.money} stones{(player.isDead ? ", ended" : "")}";
    }

    public static string Summary(GSWorld world)
    {
        var player = world.playerForce!;
        return $"{player.name}, year {world.nowWorldTimeYear}: {Stage.Count(player.actors)}; "
            + $"islands {world.islands.Values.Count(static it => it.force != null)} of {world.islands.Count} held\n"
            + $"buildings: {Buildings(player)}\n"
            + $"quests: {player.completeQuest.Count} done{string.Concat(player.curQuest.Values.Select(static it => $", now {it.proto.name} {it.num} of {it.proto.number}"))}\n"
            + $"deaths: {Deaths(world)}";
    }

    private static int OfItsLine(GSForce family) => family.actors.Count(static it => it.generation > 0 && it.IsRole());

    private static string Buildings(GSForce family)
    {
        List<GSBuild> builds = [.. family.islands.SelectMany(static it => it.buildMgr.buildMap.Values).Where(static it => it.active)];
        // A building counts once however many of its entries are producing; one with an empty
        // produceMap is not at work.
        var atWork = builds.Count(static it => it.produceMap.Values.Any(it.IsProducing));
        return $"{builds.Count}, {atWork} at work; " + Tally(builds.Select(static it => BuildingInfo.Find(it.typeId)?.teamName ?? ""));
    }

    // The family's log has a line for each death, which ends in its cause.
    private static string Deaths(GSWorld world) => Tally(world.playerForceLogData.logsData
        .Select(static it => CauseOfDeath.Match(it)).Where(static it => it.Success).Select(static it => it.Groups[1].Value));

    /// <summary>
    /// Equal counts stay in the order in which the names first came up, as the sort is stable. The
    /// names a, b, b give "b 2, a 1".
    /// </summary>
    private static string Tally(IEnumerable<string> names) => string.Join(", ", names.GroupBy(static it => it)
        .OrderByDescending(static it => it.Count()).Select(static it => $"{it.Key} {it.Count()}"));

    /// <summary>
    /// A cause counts only directly after a closing color tag. Group 1 holds the bare cause for
    /// Deaths; a line with any other wording drops out of the tally.
    /// </summary>
    [GeneratedRegex("</color>(死于一场意外|寿终正寝|走火入魔而死|死于天灾|突破失败|战死|死亡)")]
    private static partial Regex CauseOfDeath { get; }
}
