namespace Cangming.Sim;

/// <summary>What has become of the world, in a few numbers.</summary>
static class Report
{
    private static readonly string[] Stages = ["凡人", "炼气", "筑基", "金丹", "元婴", "化神", "渡劫"];
    private static readonly int[] FirstRealms = [0, 1, 11, 15, 19, 23, 27];

    public static string Line(GSWorld world)
    {
        GSForce player = world.playerForce!;
        int good = world.forces.Values.Count(it => it is { isDead: false, isPlayerForce: false, tmpl.camp: not 2 });
        int evil = world.forces.Values.Count(it => it is { isDead: false, tmpl.camp: 2 });
        return $"year {world.nowWorldTimeYear}: {world.actors.Count} people ({People(world.actors)}), "
            + $"forces {good} good {evil} evil, family {player.actors.Count} people {player.islands.Count} islands "
            + $"{player.money} stones{(player.isDead ? ", ended" : "")}";
    }

    public static string Summary(GSWorld world)
    {
        GSForce player = world.playerForce!;
        return $"{player.name}, year {world.nowWorldTimeYear}: {People(player.actors)}; "
            + $"islands {world.islands.Values.Count(it => it.force != null)} of {world.islands.Count} held";
    }

    private static string People(List<GSActor> actors) =>
        string.Join(' ', Stages.Select((name, i) => (name, count: actors.Count(it => StageOf(it.realm) == i)))
            .Where(it => it.count > 0)
            .Select(it => $"{it.name} {it.count}"));

    private static int StageOf(int realm) => Array.FindLastIndex(FirstRealms, it => realm >= it);
}
