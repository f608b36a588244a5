using Avalonia.Headless.XUnit;
using Cangming.Engine.Platform;
using Cangming.Game.Client;
using Cangming.Game.Tests.Bundles;

namespace Cangming.Game.Tests.Platform;

public sealed class WebRequestTests : IDisposable
{
    private readonly SmallServer server = new(_ => new byte[100]) { Redirects = { ["/moved"] = "/there" } };

    [AvaloniaTheory]
    [InlineData(100, WebResult.Success)]
    [InlineData(99, WebResult.DataProcessingError)]
    public async Task An_answer_is_followed_to_its_place_and_taken_up_to_a_limit(int most, WebResult expected)
    {
        var request = WebRequest.Get(server.Url + "/moved", null, new WebLimits { MostBytes = most });
        await Frames.Until(() => request.IsDone);
        Assert.Equal((expected, true), (request.Result, request.WasPrivate));
        Assert.Equal(["/moved", "/there"], server.Asked);
    }

    [AvaloniaFact]
    public async Task A_request_that_is_sent_on_over_a_plain_line_is_private_no_more()
    {
        server.Redirects["/moved"] = "http://0.0.0.0:1/";
        var request = WebRequest.Get(server.Url + "/moved", null);
        await Frames.Until(() => request.IsDone);
        Assert.False(request.WasPrivate);
    }

    [AvaloniaTheory]
    [InlineData(0, false, 0)]
    [InlineData(40, false, 40)]
    [InlineData(40, true, 0)]
    [InlineData(100, false, 0)]
    public async Task A_file_is_fetched_from_where_it_broke_off_unless_there_is_no_more_of_it_or_parts_are_refused(int before, bool refusesParts, int kept)
    {
        server.RefusesParts = refusesParts;
        var file = Path.GetTempFileName();
        File.WriteAllBytes(file, Enumerable.Repeat((byte)1, before).ToArray());
        var request = WebRequest.GetFile(server.Url + "/it", file, null);
        await Frames.Until(() => request.IsDone);
        var bytes = File.ReadAllBytes(file);
        File.Delete(file);
        Assert.Equal((WebResult.Success, 100, 100L), (request.Result, bytes.Length, request.DownloadedBytes));
        Assert.Equal(kept, bytes.Count(it => it == 1));
    }

    [AvaloniaFact]
    public async Task A_password_is_not_sent_on()
    {
        AppConfig.OverwriteInstance($$"""{"LoginAddr":"{{server.Url}}/moved"}""");
        LoginResponse? response = null;
        AccountService.Login("清月", "secret", it => response = it);
        AppConfig.InitInstance();
        await Frames.Until(() => response is not null);
        Assert.Contains("307", response!.error);
        Assert.Equal(["/moved"], server.Asked);
    }

    [Fact]
    public async Task A_proxy_that_refuses_is_told_without_its_password()
    {
        using var proxy = new SmallServer(_ => null);
        using var client = new HttpClient(new SocketsHttpHandler { Proxy = new System.Net.WebProxy(proxy.Url.Replace("//", "//user:secret@")) });
        var error = await Assert.ThrowsAsync<HttpRequestException>(() => client.GetAsync("https://service", TestContext.Current.CancellationToken));
        Assert.Equal("The proxy answered HTTP 404", WebRequest.Explain(error));
    }

    public void Dispose() => server.Dispose();
}
