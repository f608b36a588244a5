namespace Cangming.World;

/// <summary>Who sees whom across the sea.</summary>
partial class GSIsland
{
    private const int RefugeRange = 30;

    private List<GSIsland>? islandsInFov;

    /// <summary>The islands in view; the list is the island's own and not to be changed.</summary>
    public List<GSIsland> GetIslandsInFov()
    {
        if (islandsInFov == null)
        {
            islandsInFov = [];
            world.GetAroundIslands(col_min, col_max, row_min, row_max, fov, islandsInFov);
        }

        return islandsInFov;
    }

    /// <summary>Whether this island sees the other, which may not see this one.</summary>
    public bool IsInFov(GSIsland other) =>
        Math.Abs(other.col - col) - (other.tmpl.width + tmpl.width >> 1) <= fov
        && Math.Abs(other.row - row) - (other.tmpl.height + tmpl.height >> 1) <= fov;

    /// <summary>Appends, each once, the forces with an island that sees this one.</summary>
    public void GetCanSeeMeForce(List<GSForce> ret)
    {
        foreach (var island in IslandsThatSeeMe())
        {
            if (island.force != null && !ret.Contains(island.force))
            {
                ret.Add(island.force);
            }
        }
    }

    public bool IsForceCanSeeMe(GSForce f) => IslandsThatSeeMe().Any(it => it.force == f);

    /// <summary>No island is out of range.</summary>
    public bool ExistForceIslandInRange(int v) => true;

    public GSIsland? GetRandomForceIslandInFov(int forceFilterFlag) =>
        force == null ? null : DrawIslandInFov(it => force.FilterOtherForce(it.force, forceFilterFlag));

    /// <summary>
    /// An island nearby of another force of the world, never of the player's family. The more of it lies near,
    /// the likelier it is.
    /// </summary>
    public GSIsland? GetNearOtherForceIsland()
    {
        using var cells = ListCache<GSIsland>.Get();
        foreach (var island in IslandCellsAround(RefugeRange))
        {
            if (island.force is { isPlayerForce: false } && island.force != force)
            {
                cells.Add(island);
            }
        }

        return Draw(cells);
    }

    /// <summary>Appends, each once, the forces that own islands around this one, its own among them.</summary>
    public void GetNearForce(int range, List<GSForce> ret)
    {
        foreach (var island in IslandCellsAround(range))
        {
            if (island.force != null && !ret.Contains(island.force))
            {
                ret.Add(island.force);
            }
        }
    }

    /// <summary>One of the islands in view that are wanted.</summary>
    private GSIsland? DrawIslandInFov(Func<GSIsland, bool> isWanted)
    {
        using var found = ListCache<GSIsland>.Get();
        foreach (var island in IslandCellsAround(fov))
        {
            if (!found.Contains(island) && isWanted(island))
            {
                found.Add(island);
            }
        }

        return Draw(found);
    }

    private static GSIsland? Draw(List<GSIsland> islands) =>
        islands.Count == 0 ? null : islands[GSWorld.ran.Next(islands.Count)];

    private IEnumerable<GSIsland> IslandsThatSeeMe() => IslandCellsAround(GAMECFG.Instance.islandMaxFov).Where(it => it.IsInFov(this));

    private IEnumerable<GSIsland> IslandCellsAround(int margin) =>
        world.IslandCellsAround(col_min, col_max, row_min, row_max, margin).Where(it => it != this);
}
