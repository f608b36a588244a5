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

    /// <summary>Sends answers a drop at a time while it says so for their path: fifty a second.</summary>
    public Func<string, bool> Drips { get; set; } = _ => false;

    public int BytesInDrop { get; set; } = 1;

    /// <summary>Gives whole files only.</summary>
    public bool RefusesParts { get; set; }

    /// <summary>Takes requests and never answers.</summary>
    public bool IsSilent { get; set; }

    /// <summary>Paths whose requests are sent on, and where to.</summary>
    public Dictionary<string, string> Redirects { get; } = [];

    public List<string> Asked { get; } = [];

    /// <summary>Of those, the ones that were wanted from somewhere in the middle.</summary>
    public List<string> Continued { get; } = [];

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
        var (length, start) = (0, 0);
        while (await reader.ReadLineAsync() is { Length: > 0 } line)
        {
            length = line.StartsWith("Content-Length:", StringComparison.OrdinalIgnoreCase) ? int.Parse(line[15..]) : length;
            start = line.StartsWith("Range: bytes=", StringComparison.OrdinalIgnoreCase) ? int.Parse(line[13..^1]) : start;
        }

        if (length > 0)
        {
            await reader.ReadBlockAsync(new char[length]);
        }

        lock (Asked)
        {
            Asked.Add(path);
            if (start > 0)
            {
                Continued.Add(path);
            }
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
        var status = body is null ? "404 Not Found" : start == 0 ? "200 OK"
            : RefusesParts ? "403 Forbidden"
            : start < body.Length ? $"206 Partial Content\r\nContent-Range: bytes {start}-{body.Length - 1}/{body.Length}"
            : "416 Range Not Satisfiable";
        body = body?[Math.Min(start, body.Length)..];
        var head = $"HTTP/1.1 {status}\r\nContent-Length: {body?.Length ?? 0}\r\nConnection: close\r\n\r\n";
        await stream.WriteAsync(Encoding.ASCII.GetBytes(head));
        for (var i = 0; body is not null && Drips(path) && i < body.Length; i += BytesInDrop)
        {
            await stream.WriteAsync(body.AsMemory(i, Math.Min(BytesInDrop, body.Length - i)));
            await Task.Delay(20);
        }

        if (body is not null && !Drips(path))
        {
            await stream.WriteAsync(CutsOff(path) ? body.AsMemory(0, body.Length / 2) : body);
        }
    }
}
