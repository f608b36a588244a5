namespace Cangming.World;

/// <summary>The world's end of the line to the window.</summary>
partial class GSForce
{
    private readonly Lock queueLock = new();
    private readonly Queue<(string Route, DataObject? Record)> msgQue = [];

    /// <summary>Null for every force that no window has joined.</summary>
    public CustomChannel? channel { get; set; }

    /// <summary>Called on the window's thread.</summary>
    public void OnChannelRecived(string route, DataObject? dataObject)
    {
        lock (queueLock)
        {
            msgQue.Enqueue((route, dataObject));
        }
    }

    /// <summary>Works off the commands that came in since the last tick.</summary>
    public void ProcCustomChannelMessageQueue()
    {
        while (TryDequeue(out var message))
        {
            world.Guard(this, message, static (it, command) => it.OnMessage(command.Route, command.Record));
        }
    }

    /// <summary>Carries out one command; what is unknown, or comes without its record, is dropped.</summary>
    public void OnMessage(string route, DataObject? dataObject)
    {
        if (ForceCommands.ByRoute.TryGetValue(route, out var command))
        {
            command.Run(this, dataObject);
        }
    }

    public void Send(string route, DataObject? dataObject) => channel?.Send(route, dataObject);

    public void PushMessage(string route, DataObject? dataObject) => Send(route, dataObject);

    // The lock is not held while a command runs: it may answer, and the window may be sending.
    private bool TryDequeue(out (string Route, DataObject? Record) message)
    {
        lock (queueLock)
        {
            return msgQue.TryDequeue(out message);
        }
    }
}
