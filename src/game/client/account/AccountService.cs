using System.Text.Json;

namespace Cangming.Game.Client;

/// <summary>Speaks to the service of accounts and versions.</summary>
public static class AccountService
{
    private const double LongestWait = 10; // seconds

    public static bool IsOffered => !string.IsNullOrWhiteSpace(Address);

    private static string? Address => AppConfig.Instance.LoginAddr;

    /// <summary>The answer is a list of servers, or the number of a newer version of the program.</summary>
    public static void CheckVersion(Action<WebRequest> completed) =>
        WebRequest.Put(Address!, AccountEncrypt.PackCheckVersionPostData(), completed, LongestWait);

    /// <summary>Tells the makers of a fault. Nobody waits for an answer.</summary>
    public static void ReportClientError(string errorContent) =>
        WebRequest.Put(Address!, AccountEncrypt.PackErrorVersionPostData(errorContent), null, LongestWait);

    /// <summary>Calls back with the account, or with why there is none.</summary>
    public static void Login(string username, string password, Action<LoginResponse> completed) =>
        Send(time => AccountEncrypt.EncryptLogin(time, username, password, ConfigsLoader.Instance.configBinMD5), completed);

    /// <inheritdoc cref="Login"/>
    public static void Register(RegisterData data, Action<LoginResponse> completed) =>
        Send(time => AccountEncrypt.EncryptRegister(time, data, ConfigsLoader.Instance.configBinMD5), completed);

    /// <summary>A name and a password can be read on the way, unless the connection is encrypted or does not leave this machine.</summary>
    internal static bool IsPrivate(string? address) => Uri.TryCreate(address, UriKind.Absolute, out var uri)
        && (uri.Scheme == Uri.UriSchemeHttps || (uri.Scheme == Uri.UriSchemeHttp && uri.IsLoopback));

    private static void Send(Func<long, byte[]> pack, Action<LoginResponse> completed)
    {
        if (!IsPrivate(Address))
        {
            completed(new LoginResponse { error = "账号服务的连接没有加密，不能发送密码。" });
            return;
        }

        var time = DateTimeOffset.UtcNow.ToUnixTimeMilliseconds();
        byte[] record;
        try
        {
            record = pack(time);
        }
        catch (OverflowException)
        {
            completed(new LoginResponse { error = "填写的内容太长了。" });
            return;
        }

        WebRequest.Post(Address!, record, request => completed(Read(request, time)), LongestWait);
    }

    private static LoginResponse Read(WebRequest request, long time)
    {
        if (request.Result != WebResult.Success)
        {
            return new LoginResponse { error = request.Error };
        }

        try
        {
            var response = JsonSerializer.Deserialize(request.Text, AccountJson.Plain.LoginResponse) ?? new LoginResponse { error = "账号服务没有回应。" };
            response.verificationCode = time;
            return response;
        }
        catch (JsonException error)
        {
            Log.Error(error);
            return new LoginResponse { error = "账号服务的回应读不懂。" };
        }
    }
}
