namespace Cangming.Player;

/// <summary>The family's window without a picture: it asks, and knows what it was told.</summary>
public sealed class Window
{
    private readonly GSForce force;
    private readonly CustomChannel channel;

    public Window(GSForce force)
    {
        this.force = force;
        channel = new CustomChannel(Copy);
        force.AcceptRemoteChannel(channel);
        channel.Connect(force.channel!);
    }

    public ClientCopy Copy { get; } = new();

    /// <summary>Names the request that is being answered; null while the world runs.</summary>
    public string? Asked { get; private set; }

    /// <summary>Sends a request and takes in what the world answers, as happens between two periods.</summary>
    public void Ask(string route, DataObject? record = null)
    {
        Asked = route;
        channel.Send(route, record);
        force.ProcCustomChannelMessageQueue();
        Copy.Merge();
        Asked = null;
    }

    /// <summary>Sends a request that is named after its record.</summary>
    public void Ask(DataObject record) => Ask(record.GetType().Name, record);
}
