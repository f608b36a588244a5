namespace Cangming.Sim;

/// <summary>The family as the command line wants it played, and the checks of what its window knows.</summary>
sealed class Family
{
    private const int RubbishAPeriod = 56;

    private readonly GSWorld world;
    private readonly Action? play;
    private readonly bool isQuick;
    private readonly bool takesRubbish;
    private readonly Census? census;

    public Family(GSWorld world, Options options)
    {
        this.world = world;
        isQuick = options.IsCheckQuick;
        Window = new Window(world.playerForce!);
        census = options.Check ? new Census(world, Window) : null;
        if (options.Player != "none")
        {
            play = new ScriptedPlayer(Window, options.Player == "thrifty", options.Player == "careful").Play;
        }

        takesRubbish = options.Player == "rubbish";
        if (takesRubbish)
        {
            var rubbish = new RubbishPlayer(Window, world, Roll.Derive());
            play += () => rubbish.Play(RubbishAPeriod);
        }
    }

    public Window Window { get; }

    /// <summary>After a period: names what is wrong, if anything, and makes the player's moves.</summary>
    public string? Play()
    {
        Window.Copy.Merge();
        var fault = census == null ? null : FindFault(census);
        play?.Invoke();
        return fault;
    }

    private string? FindFault(Census watched)
    {
        var isNewYear = world.nowWorldTime % GSWorld.PeriodsOfYear == 0;

        // When the family has ended, its window hears no more.
        return watched.FindFault()
            ?? ((isNewYear || !isQuick) && !Window.Copy.IsOver ? CopyComparison.FindDifference(world.playerForce!, Window.Copy) : null)
            ?? (isNewYear ? WorldCheck.FindFault(world) : null)
            ?? (isNewYear && !takesRubbish ? WorldCheck.FindStranger(world) : null);
    }
}
