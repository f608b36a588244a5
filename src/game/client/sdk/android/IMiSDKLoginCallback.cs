namespace Cangming.Game.CSDK;

public interface IMiSDKLoginCallback
{
    /// <summary>0 and the account, or a number that says why there is none.</summary>
    void FinishLoginProcess(int code, MiAccountInfo? account);
}
