namespace Cangming.World.Tests;

/// <summary>A window that has joined the player's family: it asks, and keeps all that it is told.</summary>
sealed class TestWindow : CustomChannel.IReciveHandler
{
    private readonly GSForce force;
    private readonly CustomChannel channel;

    public List<(string Route, DataObject? Record)> Received { get; } = [];

    public TestWindow(GSWorld world)
    {
        force = world.playerForce!;
        channel = new CustomChannel(this);
        force.AcceptRemoteChannel(channel);
        channel.Connect(force.channel!);
    }

    public void OnChannelRecived(string route, DataObject? dataObject) => Received.Add((route, dataObject));

    /// <summary>Sends a command and lets the world answer; what came before is forgotten.</summary>
    public void Ask(string route, DataObject? record = null)
    {
        Received.Clear();
        channel.Send(route, record);
        force.ProcCustomChannelMessageQueue();
    }

    public List<T> All<T>(string route) => [.. Received.Where(it => it.Route == route).Select(it => (T)it.Record!)];

    /// <summary>The only answer on that route.</summary>
    public T One<T>(string route) => Assert.Single(All<T>(route));
}
