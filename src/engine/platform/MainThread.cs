namespace Cangming.Engine.Platform;

/// <summary>Takes work from any thread and does it on the window's, at the start of the next frame.</summary>
public static class MainThread
{
    private static readonly Lock gate = new();
    private static List<Action> waiting = [];
    private static List<Action> running = [];

    public static void Run(Action action)
    {
        lock (gate)
        {
            waiting.Add(action);
        }
    }

    internal static void WorkOff()
    {
        lock (gate)
        {
            (waiting, running) = (running, waiting);
        }

        foreach (var action in running)
        {
            FrameClock.Guard(action);
        }

        running.Clear();
    }
}
