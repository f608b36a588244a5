namespace Cangming.Sim;

/// <summary>Saves the world at random periods and goes on with what is loaded, as a player does who leaves and returns.</summary>
sealed class Reloads(long seed, bool takesRubbish) : IDisposable
{
    private const int PeriodsBetween = 5 * GSWorld.PeriodsOfYear;

    private readonly string folder = Directory.CreateTempSubdirectory("sim").FullName;
    private readonly RandomSource random = new(seed);

    public int Count { get; private set; }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>More often after a fight, when most is left over; never once the family has ended, as in the game.</summary>
    public bool IsDue(GSWorld world) => !world.playerForce!.isDead
        && random.Next(world.entities.Exists(static it => it.IsDestoryed) ? 2 : PeriodsBetween) == 0;

    /// <summary>Names what the way through the files has changed or broken; null when nothing, or when nobody is left to save.</summary>
    public string? Reload(ref GSWorld world)
    {
        // The events that wait are in no save; without them the world would see fewer than one that runs through.
        world.FinishEvents();
        if (world.IsFamilyGone)
        {
            return null;
        }

        if (!world.Save(folder))
        {
            return $"Could not save: {string.Join('\n', world.ErrorInfoQue)}";
        }

        var saved = world;
        world = GSWorld.Load(folder, saved.recordIndex)!;
        world.defaultSaveRecordDirPath = null;  // saves in the background would keep a seeded run from repeating
        Count++;
        var fault = WorldCheck.FindFault(world)
            ?? world.DescribeLosses()
            ?? LoadComparison.FindDifference(saved, world)
            ?? (takesRubbish ? null : LoadComparison.FindDrift(saved, world));
        return fault == null ? null : $"after loading: {fault}";
    }
}
