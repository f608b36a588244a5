namespace Cangming.Game.CSDK;

/// <summary>The maker's own shop and accounts on a phone.</summary>
public sealed class SDKAndroid
{
    private const string Package = "com.xiaomi.gamecenter.sdk.";

    private IJavaObject? activity;
    private IJavaObject? sdk;

    public static SDKAndroid Instance { get; } = new();

    public void Init()
    {
        activity = JavaRuntime.Needed.Activity;
        sdk = JavaRuntime.Needed.GetInstance(Package + "MiCommplatform");
    }

    public void OnUserAgreed()
    {
        sdk?.Call("onUserAgreed", activity);
        activity?.Call("OnPrivacySuccess");
    }

    /// <summary>Calls back with 0 and the account, or with a number that says why there is none.</summary>
    public void OnStartLogin(Action<int, MiAccountInfo?> finished) =>
        sdk?.Call("miLogin", activity, JavaRuntime.Needed.Implement(Package + "OnLoginProcessListener", (method, args) =>
        {
            if (method == "finishLoginProcess")
            {
                finished((int)args[0]!, MiAccountInfo.parse(args[1] as IJavaObject));
            }
        }));

    /// <summary>Asks the player whether to leave.</summary>
    public void OnAppExit(Action<int> exit) =>
        sdk?.Call("miAppExit", activity, JavaRuntime.Needed.Implement(Package + "OnExitListner", (method, args) =>
        {
            if (method == "onExit")
            {
                exit((int)args[0]!);
            }
        }));
}

/// <summary>An account of that shop.</summary>
public sealed record MiAccountInfo(long uid, string? sessionId, string? nikename)
{
    public static MiAccountInfo? parse(IJavaObject? parms) =>
        parms is null ? null : new MiAccountInfo(parms.Get<long>("uid"), parms.Get<string>("sessionId"), parms.Get<string>("nikename"));
}
