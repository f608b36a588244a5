using System.Net;
using System.Net.Sockets;
using Cangming.Engine.Platform;

namespace Cangming.Game.Tests.Platform;

public sealed class WebConnectionTests
{
    [Fact(Timeout = 10_000)]
    public async Task A_service_is_reached_though_its_first_kind_of_address_leads_nowhere()
    {
        var token = TestContext.Current.CancellationToken;
        using var service = new TcpListener(IPAddress.Loopback, 0);
        service.Start();
        var port = ((IPEndPoint)service.LocalEndpoint).Port;

        // It has room for one connection, and lets all others wait.
        var nowhere = IPAddress.Parse("127.0.0.2");
        using var full = new TcpListener(nowhere, port);
        full.Start(0);
        using var only = new TcpClient();
        await only.ConnectAsync(nowhere, port, token);

        await using var stream = await WebConnection.OpenAsync([nowhere.MapToIPv6(), IPAddress.Loopback], port, token);
        Assert.True(service.Pending());
    }
}
