using System.Net;
using System.Net.Sockets;

namespace Cangming.Engine.Platform;

/// <summary>Reaches a service at whichever of its addresses the player's line can carry.</summary>
internal static class WebConnection
{
    private static readonly TimeSpan Moment = TimeSpan.FromSeconds(0.5);

    public static async ValueTask<Stream> OpenAsync(SocketsHttpConnectionContext context, CancellationToken token) =>
        await OpenAsync(await Dns.GetHostAddressesAsync(context.DnsEndPoint.Host, token), context.DnsEndPoint.Port, token);

    /// <summary>
    /// Many a line has addresses of a kind, mostly IPv6, and yet carries nothing there: all the patience would go into them.
    /// Where a moment is not enough, the service's addresses of the other kind are tried beside the first.
    /// </summary>
    public static async Task<Stream> OpenAsync(IPAddress[] addresses, int port, CancellationToken token)
    {
        var others = Array.FindAll(addresses, it => it.AddressFamily != addresses[0].AddressFamily);
        List<Socket> sockets = [];
        Socket? reached = null;
        try
        {
            var first = ConnectAsync(addresses);
            var isSlow = others.Length > 0 && await Task.WhenAny(first, Task.Delay(Moment, token)) != first;
            var second = isSlow ? ConnectAsync(others) : first;
            var quicker = await Task.WhenAny(first, second);
            reached = await (quicker.IsCompletedSuccessfully ? quicker : quicker == first ? second : first);
            return new NetworkStream(reached, ownsSocket: true);
        }
        finally
        {
            sockets.FindAll(it => it != reached).ForEach(static it => it.Dispose());
        }

        async Task<Socket> ConnectAsync(IPAddress[] places)
        {
            var socket = new Socket(SocketType.Stream, ProtocolType.Tcp) { NoDelay = true };
            sockets.Add(socket);
            await socket.ConnectAsync(places, port, token);
            return socket;
        }
    }
}
