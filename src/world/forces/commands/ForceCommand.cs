namespace Cangming.World;

/// <summary>One command of the window: the record it comes with, if any, and what the sender's force does.</summary>
sealed record ForceCommand(string Route, Type? RecordType, Action<GSForce, DataObject?> Run)
{
    public static ForceCommand Of(string route, Action<GSForce> run) => new(route, null, (force, _) => run(force));

    /// <summary>A command without its record, or with another one, does nothing.</summary>
    public static ForceCommand Of<T>(string route, Action<GSForce, T> run) where T : DataObject => new(route, typeof(T), (force, record) =>
    {
        if (record is T request)
        {
            run(force, request);
        }
    });

    /// <summary>A command that only an island of the sender obeys.</summary>
    public static ForceCommand OfIsland<T>(string route, Func<T, int> islandId, Action<GSIsland, T> run) where T : DataObject =>
        Of<T>(route, (force, request) =>
        {
            if (force.FindOwnIsland(islandId(request)) is { } island)
            {
                run(island, request);
            }
        });

    /// <summary>A command that only a member of the sender's force obeys.</summary>
    public static ForceCommand OfActor<T>(string route, Func<T, int> actorId, Action<GSActor, T> run) where T : DataObject =>
        Of<T>(route, (force, request) =>
        {
            if (force.FindActor(actorId(request)) is { } actor)
            {
                run(actor, request);
            }
        });
}
