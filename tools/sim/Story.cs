/*
 * Gathers the watchers of one run and passes the world on to them. Watch comes first and again
 * after each load, since a load puts another world object in place; Look then runs once a year,
 * and Tell and Judge read what has built up. The watchers themselves live as long as the story, so
 * their counts span all loads.
 */
namespace Cangming.Sim;

/// <summary>All that is watched while a world lives, and whether it was worth watching.</summary>
sealed class Story(GSWorld world)
{
    private const int Century = 100;
    private const int FewPeople = 200;
    private const int ManyPeople = 5200;    // disaster strikes at 5000
    /// <summary>
    /// This and the next are positions in Stage.Names: 4 is 元婴, 5 is 化神.
    /// </summary>
    private const int NascentSoul = 4;
    private const int SpiritSevering = 5;
    private const double Stale = 0.2;

    private readonly Accounts accounts = new();
    private readonly Annals annals = new();
    private readonly Ascents ascents = new();
    private readonly Progress progress = new();
    private readonly Sales sales = new();
    private readonly Wars wars = new(world);
    private GSWorld world = world;
    private string? firstCenturyLacks;

    /// <summary>Of the first century.</summary>
    public double Staleness { get; private set; }

    /// <summary>At the start, and after every load.</summary>
    public void Watch(GSWorld current, Window window)
    {
        world = current;
        accounts.Watch(window);
        sales.Watch(window);
        annals.Watch(window);
    }

    /// <summary>Once a year.</summary>
    public void Look()
    {
        wars.Look(world);
        ascents.Look(world);
        progress.Look(world);
        // Overwritten each year up to and including 100, then left as it is, so later years don't
        // change the verdict on the first century.
        if (world.nowWorldTimeYear <= Century)
        {
            Staleness = annals.Staleness;
        }

        // Taken only in year 100 itself. In a run that ends sooner it stays null, and Judge then
        // counts nothing as lacking.
        if (world.nowWorldTimeYear == Century)
        {
            firstCenturyLacks = annals.Lacks();
        }
    }

    public string Tell() => string.Join('\n', progress.Lines(), accounts.Line(), sales.Line(), annals.Line(), wars.Line(world), ascents.Line(), Judge());

    /// <summary>Names what a reader would miss.</summary>
    public string Judge()
    {
        // Each entry adds either nothing or one complaint, so an empty array means that all
        // conditions hold. The bounds for people are inclusive, and at least six forces must be
        // alive. The half is a whole-number division: with 5 元婴 it is 2, so just one 化神 passes,
        // and with fewer than 4 元婴 none can.
        string[] missing =
        [
            .. ascents.FewestPeople < FewPeople || ascents.MostPeople > ManyPeople ? [$"people {ascents.FewestPeople} to {ascents.MostPeople}"] : (string[])[],
            .. world.forces.Values.Any(static it => it.isDead) ? (string[])[] : ["a force that ends"],
            .. world.forces.Values.Count(static it => !it.isDead) > 5 ? (string[])[] : ["forces that live on"],
            .. wars.Taken > 0 ? (string[])[] : ["conquests"],
            .. ascents.CountOf(NascentSoul) > 0 ? (string[])[] : ["元婴"],
            .. ascents.CountOf(SpiritSevering) > 0 && ascents.CountOf(SpiritSevering) < ascents.CountOf(NascentSoul) / 2
                ? (string[])[] : [$"a few 化神 instead of {ascents.CountOf(SpiritSevering)}"],
            .. string.IsNullOrEmpty(firstCenturyLacks) ? (string[])[] : [$"{firstCenturyLacks} in the family's first century"],
            .. Staleness < Stale ? (string[])[] : ["fresh stories"],
        ];
        return $"{Staleness:P0} of the first century's stories heard lately; "
            + (missing.Length == 0 ? "worth watching" : $"missing: {string.Join(", ", missing)}");
    }
}
