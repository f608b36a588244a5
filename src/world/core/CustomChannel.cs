namespace Cangming.World;

/// <summary>One end of the pipe between window and world: what is sent at one end arrives at once at the other.</summary>
public sealed class CustomChannel(CustomChannel.IReciveHandler? rcvHandler)
{
    /// <summary>
    /// Takes what arrives, on the sender's thread: it queues the message and handles it later on its own thread,
    /// without holding the queue's lock. The record belongs to the receiver.
    /// </summary>
    public interface IReciveHandler
    {
        void OnChannelRecived(string route, DataObject? dataObject);
    }

    private readonly IReciveHandler? rcvHandler = rcvHandler;
    private volatile CustomChannel? remote;

    /// <summary>Where this end sends to; null while it is not joined.</summary>
    public CustomChannel? remoteEnd => remote;

    public bool Connected => remote != null;

    /// <summary>Lets this end send to the other; the other end needs a call of its own.</summary>
    public void Connect(CustomChannel remote) => this.remote = remote;

    public void Disconnect()
    {
        remote?.InternalDisconnect();
        InternalDisconnect();
    }

    public void InternalDisconnect() => remote = null;

    /// <summary>Delivers to the other end; without one the message is dropped.</summary>
    public void Send(string route, DataObject? dataObject) =>
        remote?.rcvHandler?.OnChannelRecived(route, dataObject);
}
