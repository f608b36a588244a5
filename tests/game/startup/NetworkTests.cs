/*
 * Starts the game on a device without a network and checks what it says, both when the network
 * returns and when the player stops waiting.
 */
using Avalonia.Headless.XUnit;
using Cangming.Config;
using Cangming.Game.Client;
using Cangming.Game.Tests.Journeys;

namespace Cangming.Game.Tests.Startup;

/// <summary>A machine that is connected to nothing.</summary>
public sealed class NetworkTests : IDisposable
{
    private readonly Device device = new();
    private readonly UpdateService service;

    public NetworkTests()
    {
        service = new UpdateService(device.Shipped);
        device.Use(service.Url);
    }

    [AvaloniaTheory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task Without_a_network_the_game_waits_until_there_is_one_or_the_player_has_waited_enough(bool comesBack)
    {
        service.Publish("1");
        GameUpdater.HasNetwork = () => false;
        var said = await device.StartPast(window =>
        {
            // Both cases begin offline. With true the network is back and the message is left
            // alone; with false it stays away, so taking the message is what ends the wait.
            GameUpdater.HasNetwork = () => comesBack;
            _ = comesBack ? null : window.TakeMessage();
        });
        Assert.Equal(StringConfig.GetValue("Update_20"), said);
    }

    public void Dispose()
    {
        service.Dispose();
        device.Dispose();
    }
}
