/*
 * Wraps the shop's Java object: Init fetches it together with the activity, and the other methods
 * pass their calls on to it. Until Init has run, both fields are null and those calls do nothing.
 * Results of login and exit come back later, through listeners that the Java runtime makes, and go
 * to the callback that was handed in.
 */
using Cangming.Game.Client;

namespace Cangming.Game.CSDK;

/// <summary>The maker's own shop and accounts on a phone.</summary>
public sealed class SDKAndroid : Singleton<SDKAndroid>
{
    private const string Package = "com.xiaomi.gamecenter.sdk.";

    private IJavaObject? activity;
    private IJavaObject? sdk;

    public void Init()
    {
        // Throws where there is no Java; SDKForAndroidMi makes this call inside JavaRuntime.Try.
        activity = JavaRuntime.Needed.Activity;
        sdk = JavaRuntime.Needed.GetInstance(Package + "MiCommplatform");
        Log.Info($"unityPlayerClass : {JavaRuntime.Needed}");
        Log.Info($"activity : {activity}");
        Log.Info($"sdkClass : {Package}MiCommplatform");
        Log.Info($"sdk : {sdk}");
    }

    public void OnUserAgreed()
    {
        sdk?.Call("onUserAgreed", activity);
        activity?.Call("OnPrivacySuccess");
    }

    public void OnStartLogin(IMiSDKLoginCallback callback) =>
        sdk?.Call("miLogin", activity, JavaRuntime.Needed.Implement(Package + "OnLoginProcessListener", (method, args) =>
        {
            // The listener hears its calls by name. An account that is null or no Java object
            // reaches the callback as null.
            if (method == "finishLoginProcess")
            {
                callback.FinishLoginProcess((int)args[0]!, MiAccountInfo.parse(args[1] as IJavaObject));
            }
        }));

    /// <summary>Asks the player whether to leave.</summary>
    public void OnAppExit(IMiSDKExitCallback callback) =>
        sdk?.Call("miAppExit", activity, JavaRuntime.Needed.Implement(Package + "OnExitListner", (method, args) =>
        {
            if (method == "onExit")
            {
                callback.OnExit((int)args[0]!);
            }
        }));
}
