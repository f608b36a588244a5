/*
 * Receives the number that SDKAndroid.OnAppExit takes from the "onExit" call.
 */
namespace Cangming.Game.CSDK;

public interface IMiSDKExitCallback
{
    void OnExit(int code);
}
