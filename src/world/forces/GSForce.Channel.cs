namespace Cangming.World;

/// <summary>The world's end of the line to the window.</summary>
partial class GSForce
{
    public CustomChannel? channel { get; set; }

    /// <summary>Called on the window's thread.</summary>
    public void OnChannelRecived(string route, DataObject? dataObject) => throw new NotImplementedException();

    /// <summary>Works off the commands that came in since the last tick.</summary>
    public void ProcCustomChannelMessageQueue() => throw new NotImplementedException();
    public void OnMessage(string route, DataObject? dataObject) => throw new NotImplementedException();
    public void Send(string route, DataObject? dataObject) => channel?.Send(route, dataObject);
    public void PushMessage(string route, DataObject? dataObject) => Send(route, dataObject);
}
