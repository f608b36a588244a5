using Cangming.Engine.Platform;
using Cangming.Game.CSDK;

namespace Cangming.Game.Tests.Client;

/// <summary>The game on a phone, whose system is played here.</summary>
public sealed class PhoneTests : IDisposable
{
    private readonly Phone phone = new();

    public PhoneTests() => JavaRuntime.Current = phone;

    public void Dispose() => JavaRuntime.Current = null;

    [Fact]
    public void The_application_is_asked_once_and_faults_give_a_default()
    {
        phone.Answers["getChannelId"] = 0;
        phone.Answers["isUseSDKLogin"] = 1;
        var sdk = new SDKForAndroidDefault();

        Assert.Equal((1020, 1020), (sdk.GetChannelId(), sdk.GetChannelId()));
        Assert.True(sdk.IsUseSDKLogin());
        Assert.Equal(("", 0), (sdk.GetChannelName(), sdk.GetAppId()));
        sdk.ReportCreateRole(1, 2, 3, "清月", 4, "东海");
        Assert.Equal(["getChannelId", "isUseSDKLogin", "getChannelName", "getAppId", "reportCreateRole 1 2 3 清月 4 东海"], phone.Calls);
    }

    [Fact]
    public void A_session_is_not_written_to_the_log()
    {
        List<string> lines = [];
        Log.Written += Note;
        new SDKForAndroidMi().DoLogin();
        phone.Answers["uid"] = 7L;
        phone.Answers["sessionId"] = "secret";
        phone.Callbacks["com.xiaomi.gamecenter.sdk.OnLoginProcessListener"]("finishLoginProcess", [0, phone]);
        Log.Written -= Note;

        Assert.Contains("login succeed: id=7", lines);
        Assert.DoesNotContain(lines, line => line.Contains("secret"));

        void Note(LogLevel level, string text) => lines.Add(text);
    }

    private sealed class Phone : IJavaRuntime, IJavaObject
    {
        public Dictionary<string, object> Answers { get; } = [];

        public List<string> Calls { get; } = [];

        public Dictionary<string, Action<string, object?[]>> Callbacks { get; } = [];

        public IJavaObject Activity => this;

        public IJavaObject New(string className) => this;

        public IJavaObject GetInstance(string className) => this;

        public object Implement(string interfaceName, Action<string, object?[]> called) => Callbacks[interfaceName] = called;

        public T? Call<T>(string method, params object?[] args)
        {
            Call(method, args);
            return (T?)Answers[method];
        }

        public void Call(string method, params object?[] args) => Calls.Add(string.Join(' ', args.Prepend(method)));

        public T? Get<T>(string field) => Answers.TryGetValue(field, out var value) ? (T)value : default;
    }
}
