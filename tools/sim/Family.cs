namespace Cangming.Sim;

/// <summary>The family as the command line wants it played, and the checks of what its window knows.</summary>
sealed class Family
{
    private const int RubbishAPeriod = 56;

    private readonly GSWorld world;
    private readonly Window? window;
    private readonly Action? play;
    private readonly bool isChecked;

    public Family(GSWorld world, Options options)
    {
        this.world = world;
        isChecked = options.Check;
        if (options.Player == "none")
        {
            return;
        }

        window = new Window(world.playerForce!);
        play = new ScriptedPlayer(window).Play;
        if (options.Player == "rubbish")
        {
            var rubbish = new RubbishPlayer(window, world, Roll.Derive());
            play += () => rubbish.Play(RubbishAPeriod);
        }
    }

    /// <summary>After a period: names what is wrong, if anything, and makes the player's moves.</summary>
    public string? Play()
    {
        window?.Copy.Merge();
        string? fault = isChecked ? FindFault() : null;
        play?.Invoke();
        return fault;
    }

    private string? FindFault() =>
        (window == null ? null : CopyComparison.FindDifference(world.playerForce!, window.Copy))
        ?? (world.nowWorldTime % GSWorld.PeriodsOfYear == 0 ? WorldCheck.FindFault(world) : null);
}
