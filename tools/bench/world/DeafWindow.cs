namespace Cangming.Bench;

/// <summary>Has the world send all that it would send to a player.</summary>
sealed class DeafWindow : CustomChannel.IReciveHandler
{
    public int Messages { get; private set; }

    public DeafWindow(GSWorld world)
    {
        var channel = new CustomChannel(this);
        world.playerForce!.AcceptRemoteChannel(channel);
        channel.Connect(world.playerForce.channel!);
    }

    public void OnChannelRecived(string route, DataObject? dataObject) => Messages++;
}
