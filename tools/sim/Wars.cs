/*
 * Compares each island's holder with the one seen at the last look, and sorts every change into
 * settled, lost or taken. Changes that are undone between two looks go unseen.
 */
namespace Cangming.Sim;

/// <summary>Watches the islands change hands.</summary>
sealed class Wars(GSWorld start)
{
    /// <summary>
    /// Keyed by id rather than by island, so it still fits after a load has replaced the objects.
    /// </summary>
    private readonly Dictionary<int, int> hosts = start.islands.Values.ToDictionary(static it => it.id, static it => it.forceId);

    public int Taken { get; private set; }

    private int settled;
    private int lost;

    public void Look(GSWorld world)
    {
        foreach (var island in world.islands.Values)
        {
            var before = hosts[island.id];
            if (before == island.forceId)
            {
                continue;
            }

            // Holder 0 means nobody: 0 to 3 is settled, 3 to 0 lost, 3 to 7 taken.
            if (before == 0)
            {
                settled++;
            }
            else if (island.force == null)
            {
                lost++;
            }
            else
            {
                Taken++;
            }

            hosts[island.id] = island.forceId;
        }
    }

    public string Line(GSWorld world) => $"wars: {world.maxFightTeamCreateId} teams set out, {Taken} islands taken, {settled} settled, "
        + $"{lost} lost, {world.forces.Values.Count(it => it.isDead)} forces ended";
}
