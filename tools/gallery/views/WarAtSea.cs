/*
 * Sets up a war in a world by calling it directly, with no view involved. AddEntity looks for free
 * water near an island and puts an entity there; SendMonster builds on it and sends that entity
 * against the island. SendArmies picks the bases near the player's home and fills their
 * expeditions from Army. PassUntil then lets time run period by period.
 */
using Cangming.World;

namespace Cangming.Gallery;

/// <summary>Puts monsters, relics and armies on the sea around the family's home.</summary>
public static class WarAtSea
{
    private const int MostTries = 400;

    /// <summary>On free water, at least so many cells from home.</summary>
    public static GSEntity AddEntity(GSWorld world, int tmplId, int distance = 12, GSIsland? host = null)
    {
        var home = host ?? world.playerForce!.GetHomeCenterIsland()!;
        for (var step = 0; step < MostTries; step++)
        {
            // Tries follow a spiral: 2.4 radians is close to the golden angle, so neighbouring
            // steps point in different directions, and the radius grows by 0.1 a step. With a
            // distance of 12 it runs from 12 to 51.9 cells, rows squeezed to 0.6 of that.
            var (sin, cos) = Math.SinCos(step * 2.4);
            var (x, z) = ((int)((home.col_min + home.col_max) / 2 + cos * (distance + step * 0.1)), (int)((home.row_min + home.row_max) / 2 + sin * (distance + step * 0.1) * 0.6));
            // An island's box is widened by two cells on each side: with col_min 10, x = 7 is
            // still free and x = 8 is not.
            var isFree = x > 0 && z > 0 && x < world.cols && z < world.rows
                && !world.islands.Values.Any(it => x > it.col_min - 3 && x < it.col_max + 3 && z > it.row_min - 3 && z < it.row_max + 3);
            if (isFree && world.AddGSEntity(tmplId, home, x, z))
            {
                return world.entities[^1];
            }
        }

        throw new InvalidOperationException("The sea is full.");
    }

    public static void SendMonster(GSWorld world, GSIsland target, int tmplId) => AddEntity(world, tmplId, 16, target).SetOut(target);

    /// <summary>The nearest forces send all who are at home: the first against the family, the others against each other.</summary>
    public static void SendArmies(GSWorld world, int count, int againstFamily)
    {
        var home = world.playerForce!.GetHomeCenterIsland()!;
        var bases = world.islands.Values.Where(it => it.force is { isPlayerForce: false } && Army(it).Count > 0)
            .OrderBy(it => Math.Abs(it.col - home.col) + Math.Abs(it.row - home.row)).ToList();
        foreach (var (index, start) in bases.Take(count).Index())
        {
            // The other target is searched among all bases, so it may lie beyond the first count.
            var target = index < againstFamily ? home : bases.FirstOrDefault(it => it.force != start.force);
            world.StartExpedition(start.force, target, null, Army(start), false);
        }
    }

    public static void PassUntil(GSWorld world, int time)
    {
        while (world.nowWorldTime < time)
        {
            world.PassPeriodWithEvents();
        }
    }

    public static List<GSActor> Army(GSIsland island) =>
        [.. island.actors.Where(it => it is { IsDead: false, state: <= GSConstants.EAST_BuildWorkEnd }).Take(10)];
}
