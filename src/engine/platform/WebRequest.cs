using System.Net.Http.Headers;
using System.Net.Sockets;
using System.Text;

namespace Cangming.Engine.Platform;

/// <summary>One HTTP request. It starts at once, can be watched from any thread, and reports its end on the window's.</summary>
public sealed class WebRequest
{
    private static readonly HttpClient client = new() { Timeout = Timeout.InfiniteTimeSpan };

    private readonly CancellationTokenSource cancellation = new();
    private readonly string url;
    private readonly string? file;
    private readonly Action<WebRequest>? completed;
    private long expectedBytes;
    private long downloadedBytes;

    private WebRequest(HttpMethod method, string url, byte[]? body, string? file, double seconds, Action<WebRequest>? completed)
    {
        this.url = url;
        this.file = file;
        this.completed = completed;
        if (seconds > 0)
        {
            cancellation.CancelAfter(TimeSpan.FromSeconds(seconds));
        }

        _ = Task.Run(() => RunAsync(method, body));
    }

    public WebResult Result { get; private set; }

    public bool IsDone => Result != WebResult.InProgress;

    /// <summary>Why it failed, in the words of the system; empty while all is well.</summary>
    public string Error { get; private set; } = "";

    /// <summary>The answer; empty when it went to a file.</summary>
    public byte[] Data { get; private set; } = [];

    public string Text => Encoding.UTF8.GetString(Data);

    public long DownloadedBytes => Interlocked.Read(ref downloadedBytes);

    /// <summary>From 0 to 1; stays 0 when the service does not tell the size.</summary>
    public double Progress => Result == WebResult.Success ? 1
        : expectedBytes > 0 ? Math.Min(1, (double)DownloadedBytes / expectedBytes) : 0;

    /// <summary>Fetches into memory. With 0 seconds it may take for ever.</summary>
    public static WebRequest Get(string url, Action<WebRequest>? completed, double seconds = 0) =>
        new(HttpMethod.Get, url, null, null, seconds, completed);

    /// <summary>Fetches straight into a file, which stays as far as it came when the request fails.</summary>
    public static WebRequest GetFile(string url, string file, Action<WebRequest>? completed) =>
        new(HttpMethod.Get, url, null, file, 0, completed);

    public static WebRequest Put(string url, byte[] body, Action<WebRequest>? completed, double seconds = 0) =>
        new(HttpMethod.Put, url, body, null, seconds, completed);

    public static WebRequest Post(string url, byte[] body, Action<WebRequest>? completed, double seconds = 0) =>
        new(HttpMethod.Post, url, body, null, seconds, completed);

    public void Cancel() => cancellation.Cancel();

    private async Task RunAsync(HttpMethod method, byte[]? body)
    {
        var (result, error) = (WebResult.Success, "");
        try
        {
            using var request = new HttpRequestMessage(method, url);
            if (body is not null)
            {
                request.Content = new ByteArrayContent(body) { Headers = { ContentType = new MediaTypeHeaderValue("application/octet-stream") } };
            }

            using var response = await client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, cancellation.Token);
            if (response.IsSuccessStatusCode)
            {
                expectedBytes = response.Content.Headers.ContentLength ?? 0;
                await ReceiveAsync(response);
            }
            else
            {
                (result, error) = (WebResult.ProtocolError, $"HTTP {(int)response.StatusCode} {response.ReasonPhrase}");
            }
        }
        catch (Exception exception)
        {
            result = exception is HttpRequestException or HttpIOException or OperationCanceledException
                or UriFormatException or InvalidOperationException or IOException { InnerException: SocketException }
                ? WebResult.ConnectionError
                : WebResult.DataProcessingError;
            error = exception.Message;
        }

        MainThread.Run(() =>
        {
            (Error, Result) = (error, result);
            completed?.Invoke(this);
        });
    }

    private async Task ReceiveAsync(HttpResponseMessage response)
    {
        await using var source = await response.Content.ReadAsStreamAsync(cancellation.Token);
        await using Stream target = file is null ? new MemoryStream() : new FileStream(file, FileMode.Create, FileAccess.Write);
        var buffer = new byte[64 * 1024];
        for (int count; (count = await source.ReadAsync(buffer, cancellation.Token)) > 0;)
        {
            await target.WriteAsync(buffer.AsMemory(0, count), cancellation.Token);
            Interlocked.Add(ref downloadedBytes, count);
        }

        if (target is MemoryStream memory)
        {
            Data = memory.ToArray();
        }
        else
        {
            ((FileStream)target).Flush(flushToDisk: true);
        }
    }
}
