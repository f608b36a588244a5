using System.Net;
using System.Net.Http.Headers;
using System.Text;

namespace Cangming.Engine.Platform;

/// <summary>One HTTP request. It starts at once, can be watched from any thread, and reports its end on the window's.</summary>
public sealed class WebRequest
{
    private const int MostRedirects = 10;

    /// <summary>Fewer bytes a second are as good as none.</summary>
    private const int SlowestLine = 800;

    private static readonly HttpClient client = MakeClient(useProxy: true);

    // What counts as private because it stays on this machine must not travel through the system's proxy.
    private static readonly HttpClient localClient = MakeClient(useProxy: false);

    private readonly CancellationTokenSource cancellation = new();
    private readonly string url;
    private readonly string? file;
    private readonly WebLimits limits;
    private readonly double patience;
    private readonly Action<WebRequest>? completed;
    private volatile bool isCancelled;
    private long expectedBytes;
    private long downloadedBytes;

    private WebRequest(HttpMethod method, string url, byte[]? body, string? file, WebLimits? limits, Action<WebRequest>? completed)
    {
        this.url = url;
        this.file = file;
        this.completed = completed;
        this.limits = limits ?? new WebLimits();
        patience = this.limits.Patience;
        if (this.limits.Seconds > 0)
        {
            cancellation.CancelAfter(TimeSpan.FromSeconds(this.limits.Seconds));
        }

        _ = Task.Run(() => RunAsync(method, body));
    }

    public WebResult Result { get; private set; }

    public bool IsDone => Result != WebResult.InProgress;

    /// <summary>Why it failed, in the words of the system; empty while all is well.</summary>
    public string Error { get; private set; } = "";

    /// <summary>The answer; empty when it went to a file.</summary>
    public byte[] Data { get; private set; } = [];

    /// <summary>It failed because too little came, or nothing.</summary>
    public bool WasSilent { get; private set; }

    public string Text => Encoding.UTF8.GetString(Data);

    public long DownloadedBytes => Interlocked.Read(ref downloadedBytes);

    /// <summary>From 0 to 1; stays 0 when the service does not tell the size.</summary>
    public double Progress => Result == WebResult.Success ? 1
        : expectedBytes > 0 ? Math.Min(1, (double)DownloadedBytes / expectedBytes) : 0;

    /// <summary>Nobody could read or change it on the way, at any address that it was sent on to.</summary>
    public bool WasPrivate { get; private set; } = true;

    /// <summary>Whether a connection to that address is encrypted or does not leave this machine.</summary>
    public static bool IsPrivate(string? address) => Uri.TryCreate(address, UriKind.Absolute, out var uri)
        && (uri.Scheme == Uri.UriSchemeHttps || (uri.Scheme == Uri.UriSchemeHttp && uri.IsLoopback));

    /// <summary>Fetches into memory.</summary>
    public static WebRequest Get(string url, Action<WebRequest>? completed, WebLimits? limits = null) =>
        new(HttpMethod.Get, url, null, null, limits, completed);

    /// <inheritdoc cref="Get"/>
    public static Task<WebRequest> GetAsync(string url, WebLimits? limits = null)
    {
        var done = new TaskCompletionSource<WebRequest>();
        Get(url, done.SetResult, limits);
        return done.Task;
    }

    /// <summary>
    /// Fetches straight into a file, which stays as far as it came when the request fails. The next one fetches only what
    /// it still lacks, where the service can. Whether both parts are of one file only its digest tells.
    /// </summary>
    public static WebRequest GetFile(string url, string file, Action<WebRequest>? completed, WebLimits? limits = null) =>
        new(HttpMethod.Get, url, null, file, limits, completed);

    public static WebRequest Put(string url, byte[] body, Action<WebRequest>? completed, WebLimits? limits = null) =>
        new(HttpMethod.Put, url, body, null, limits, completed);

    public static WebRequest Post(string url, byte[] body, Action<WebRequest>? completed, WebLimits? limits = null) =>
        new(HttpMethod.Post, url, body, null, limits, completed);

    public void Cancel()
    {
        isCancelled = true;
        cancellation.Cancel();
    }

    private async Task RunAsync(HttpMethod method, byte[]? body)
    {
        var (result, error) = (WebResult.Success, "");
        using var silence = CancellationTokenSource.CreateLinkedTokenSource(cancellation.Token);
        try
        {
            using var response = await SendAsync(method, body, silence);
            if (response.IsSuccessStatusCode)
            {
                await ReceiveAsync(response, silence);
            }
            else
            {
                (result, error) = (WebResult.ProtocolError, $"HTTP {(int)response.StatusCode} {response.ReasonPhrase}");
            }
        }
        catch (Exception exception)
        {
            result = exception is HttpRequestException or OperationCanceledException or NotSupportedException
                or UriFormatException or InvalidOperationException
                ? WebResult.ConnectionError
                : WebResult.DataProcessingError;
            error = Explain(exception);
            if (exception is OperationCanceledException && !isCancelled)
            {
                WasSilent = true;
                WebLimits.LastSilence = Environment.TickCount64;
            }
        }

        MainThread.Run(() =>
        {
            (Error, Result) = (error, result);
            completed?.Invoke(this);
        });
    }

    internal static string Explain(Exception exception) => exception switch
    {
        OperationCanceledException => "Request timeout",

        // Its own words hold the password for the proxy.
        HttpRequestException { HttpRequestError: HttpRequestError.ProxyTunnelError, StatusCode: { } status } => $"The proxy answered HTTP {(int)status}",

        // These name the place that was not reached.
        HttpRequestException { HttpRequestError: HttpRequestError.ConnectionError or HttpRequestError.NameResolutionError } => exception.Message,

        // Only its last cause says what is wrong, such as with the certificate.
        HttpRequestException => exception.GetBaseException().Message,
        _ => exception.Message,
    };

    // Redirects are followed here, where each address can be looked at.
    private static HttpClient MakeClient(bool useProxy) =>
        new(new SocketsHttpHandler { AllowAutoRedirect = false, UseProxy = useProxy, ConnectCallback = WebConnection.OpenAsync }) { Timeout = Timeout.InfiniteTimeSpan };

    private CancellationToken Renew(CancellationTokenSource silence)
    {
        silence.CancelAfter(TimeSpan.FromSeconds(patience));
        return silence.Token;
    }

    private async Task<HttpResponseMessage> SendAsync(HttpMethod method, byte[]? body, CancellationTokenSource silence)
    {
        var address = new Uri(url);
        var kept = File.Exists(file) ? new FileInfo(file).Length : 0;
        for (var redirects = 0; ; redirects++)
        {
            WasPrivate &= IsPrivate(address.AbsoluteUri);
            using var request = new HttpRequestMessage(method, address);
            if (body is not null)
            {
                request.Content = new ByteArrayContent(body) { Headers = { ContentType = new MediaTypeHeaderValue("application/octet-stream") } };
            }

            if (kept > 0)
            {
                request.Headers.Range = new RangeHeaderValue(kept, null);
            }

            var response = await (address.IsLoopback ? localClient : client).SendAsync(request, HttpCompletionOption.ResponseHeadersRead, Renew(silence));
            if (kept > 0 && response.StatusCode is HttpStatusCode.RequestedRangeNotSatisfiable or HttpStatusCode.Forbidden)
            {
                // There is no more of it than that, so it is another file; or somebody on the way lets no parts through.
                response.Dispose();
                kept = 0;
                continue;
            }

            if (!limits.FollowsRedirects || redirects == MostRedirects || NextAddress(response, address) is not { } next)
            {
                return response;
            }

            if (response.StatusCode == HttpStatusCode.SeeOther || (method == HttpMethod.Post && response.StatusCode < HttpStatusCode.SeeOther))
            {
                (method, body) = (HttpMethod.Get, null);
            }

            response.Dispose();
            address = next;
        }
    }

    /// <summary>Where the answer sends the request on to; never from an encrypted line to a plain one.</summary>
    private static Uri? NextAddress(HttpResponseMessage response, Uri address) =>
        (int)response.StatusCode is 301 or 302 or 303 or 307 or 308 && Uri.TryCreate(address, response.Headers.Location, out var next)
        && (next.Scheme == Uri.UriSchemeHttps || next.Scheme == address.Scheme) ? next : null;

    /// <summary>Keeps no more of the file than the answer begins behind.</summary>
    private static FileStream OpenFile(string file, long start)
    {
        var stream = new FileStream(file, FileMode.OpenOrCreate, FileAccess.Write);
        stream.SetLength(Math.Min(start, stream.Length));
        stream.Seek(0, SeekOrigin.End);
        return stream;
    }

    /// <summary>An encrypted line that is cut fails with no other exception than a full disk does.</summary>
    private static async ValueTask<int> ReadAsync(Stream source, Memory<byte> buffer, CancellationToken token)
    {
        try
        {
            return await source.ReadAsync(buffer, token);
        }
        catch (IOException error)
        {
            throw new HttpRequestException(error.Message, error);
        }
    }

    private async Task ReceiveAsync(HttpResponseMessage response, CancellationTokenSource silence)
    {
        await using var source = await response.Content.ReadAsStreamAsync(Renew(silence));
        var headers = response.Content.Headers;
        await using Stream target = file is null ? new MemoryStream() : OpenFile(file, headers.ContentRange?.From ?? 0);
        downloadedBytes = target.Length;
        expectedBytes = headers.ContentLength is { } rest ? downloadedBytes + rest : 0;
        var buffer = new byte[64 * 1024];
        var sinceRenewal = 0;
        for (int count; (count = await ReadAsync(source, buffer, silence.Token)) > 0;)
        {
            if ((sinceRenewal += count) >= SlowestLine * patience)
            {
                Renew(silence);
                sinceRenewal = 0;
            }

            if (Math.Max(expectedBytes, downloadedBytes + count) > limits.MostBytes)
            {
                throw new InvalidDataException($"The answer is longer than {limits.MostBytes} bytes.");
            }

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
