namespace Cangming.Sim;

/// <summary>The family as the command line wants it played, and the checks of what its window knows.</summary>
sealed class Family
{
    private const int RubbishAPeriod = 56;

    private readonly GSWorld world;
    private readonly Action? play;
    private readonly bool isChecked;

    public Family(GSWorld world, Options options)
    {
        this.world = world;
        isChecked = options.Check;
        Window = new Window(world.playerForce!);
        if (options.Player != "none")
        {
            play = new ScriptedPlayer(Window).Play;
        }

        if (options.Player == "rubbish")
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
        var fault = isChecked ? FindFault() : null;
        play?.Invoke();
        return fault;
    }

    private string? FindFault() => CopyComparison.FindDifference(world.playerForce!, Window.Copy)
        ?? (world.nowWorldTime % GSWorld.PeriodsOfYear == 0 ? WorldCheck.FindFault(world) : null);
}
