using Cangming.Game.Client;

namespace Cangming.Game.CSDK;

/// <summary>Hears from the phone's advert helper, on any thread, how the advert that was loaded last has fared.</summary>
public sealed class RewardVideoAdCallback(SDKForAndroidMi sdk)
{
    public const string JavaName = "com.zemp.sdk_comm.AdCallback";

    public void OnVideoAdLoaded() => GameApp.Instance.OnVideoAdLoaded(sdk.callbackParam);

    public void OnRewardVerify() => GameApp.Instance.OnVideoAdComplete(sdk.callbackParam);

    internal void Invoke(string method, object?[] args)
    {
        switch (method)
        {
            case nameof(OnVideoAdLoaded):
                OnVideoAdLoaded();
                break;
            case nameof(OnRewardVerify):
                OnRewardVerify();
                break;
        }
    }
}
