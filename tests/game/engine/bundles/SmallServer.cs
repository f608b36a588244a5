using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Cangming.Game.Tests.Bundles;

/// <summary>A web server on this machine that can also behave badly.</summary>
internal sealed class SmallServer : IDisposable
{
    private readonly TcpListener listener = new(IPAddress.Loopback, 0);
    private readonly Func<string, byte[]?> find;

    /// <param name="find">Gives the answer to a path, or null for none.</param>
    public SmallServer(Func<string, byte[]?> find)
    {
        this.find = find;
        listener.Start();
        _ = ServeAsync();
    }

    public string Url => $"http://{listener.LocalEndpoint}";

    /// <summary>Breaks answers off in the middle while it says so for their path.</summary>
    public Func<string, bool> CutsOff { get; set; } = _ => false;

    /// <summary>Sends answers a byte at a time while it says so for their path.</summary>
    public Func<string, bool> Drips { get; set; } = _ => false;

    /// <summary>Takes requests and never answers.</summary>
    public bool IsSilent { get; set; }

    /// <summary>Paths whose requests are sent on, and where to.</summary>
    public Dictionary<string, string> Redirects { get; } = [];

    public List<string> Asked { get; } = [];

    public void Dispose() => listener.Stop();

    private async Task ServeAsync()
    {
        while (true)
        {
            TcpClient client;
            try
            {
                client = await listener.AcceptTcpClientAsync().ConfigureAwait(false);
            }
            catch (Exception error) when (error is SocketException or ObjectDisposedException)
            {
                return;
            }

            _ = Task.Run(() => AnswerAsync(client));
        }
    }

    private async Task AnswerAsync(TcpClient client)
    {
        using var _ = client;
        var stream = client.GetStream();
        using var reader = new StreamReader(stream, Encoding.ASCII, leaveOpen: true);
        var path = (await reader.ReadLineAsync())!.Split(' ')[1];
        var length = 0;
        while (await reader.ReadLineAsync() is { Length: > 0 } line)
        {
            length = line.StartsWith("Content-Length:", StringComparison.OrdinalIgnoreCase) ? int.Parse(line[15..]) : length;
        }

        if (length > 0)
        {
            await reader.ReadBlockAsync(new char[length]);
        }

        lock (Asked)
        {
            Asked.Add(path);
        }

        if (IsSilent)
        {
            // Until the other side gives up.
            await reader.ReadToEndAsync();
            return;
        }

        if (Redirects.TryGetValue(path, out var place))
        {
            await stream.WriteAsync(Encoding.ASCII.GetBytes($"HTTP/1.1 307 Temporary Redirect\r\nLocation: {place}\r\nConnection: close\r\n\r\n"));
            return;
        }

        var body = find(path);
        var head = $"HTTP/1.1 {(body is null ? "404 Not Found" : "200 OK")}\r\nContent-Length: {body?.Length ?? 0}\r\nConnection: close\r\n\r\n";
        await stream.WriteAsync(Encoding.ASCII.GetBytes(head));
        for (var i = 0; body is not null && Drips(path) && i < body.Length; i++)
        {
            await stream.WriteAsync(body.AsMemory(i, 1));
            await Task.Delay(20);
        }

        if (body is not null && !Drips(path))
        {
            await stream.WriteAsync(CutsOff(path) ? body.AsMemory(0, body.Length / 2) : body);
        }
    }
}
