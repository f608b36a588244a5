namespace Cangming.Sim;

/// <summary>Watches the islands change hands.</summary>
sealed class Wars(GSWorld world)
{
    private readonly Dictionary<GSIsland, GSForce?> hosts = world.islands.Values.ToDictionary(it => it, it => it.force);

    public int Taken { get; private set; }

    private int settled;
    private int lost;

    public void Look()
    {
        foreach (GSIsland island in world.islands.Values)
        {
            GSForce? before = hosts[island];
            if (before == island.force)
            {
                continue;
            }

            if (before == null)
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

            hosts[island] = island.force;
        }
    }

    public string Line() => $"wars: {world.maxFightTeamCreateId} teams set out, {Taken} islands taken, {settled} settled, "
        + $"{lost} lost, {world.forces.Values.Count(it => it.isDead)} forces ended";
}
