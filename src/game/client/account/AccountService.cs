using System.Text.Json;

namespace Cangming.Game.Client;

/// <summary>Speaks to the service of accounts and versions.</summary>
public static class AccountService
{
    private static readonly WebLimits limits = new() { Seconds = 10, MostBytes = 1 << 20 };

    /// <summary>A password goes to the address that was checked, and to no other.</summary>
    private static readonly WebLimits secretLimits = limits with { FollowsRedirects = false };

    public static bool IsOffered => !string.IsNullOrWhiteSpace(Address);

    private static string? Address => AppConfig.Instance.LoginAddr;

    /// <summary>The answer is a list of servers, or the number of a newer version of the program.</summary>
    public static void CheckVersion(Action<WebRequest> completed) =>
        WebRequest.Put(Address!, AccountEncrypt.PackCheckVersionPostData(), completed, limits);

    /// <summary>Tells the makers of a fault. Nobody waits for an answer.</summary>
    public static void ReportClientError(string errorContent) =>
        WebRequest.Put(Address!, AccountEncrypt.PackErrorVersionPostData(errorContent), null, limits);

    /// <summary>Calls back with the account, or with why there is none.</summary>
    public static void Login(string username, string password, Action<LoginResponse> completed) =>
        Send(time => AccountEncrypt.EncryptLogin(time, username, password, ConfigsLoader.Instance.configBinMD5), completed);

    /// <inheritdoc cref="Login"/>
    public static void Register(RegisterData data, Action<LoginResponse> completed) =>
        Send(time => AccountEncrypt.EncryptRegister(time, data, ConfigsLoader.Instance.configBinMD5), completed);

    private static void Send(Func<long, byte[]> pack, Action<LoginResponse> completed)
    {
        if (!WebRequest.IsPrivate(Address))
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

        WebRequest.Post(Address!, record, request => completed(Read(request, time)), secretLimits);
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
