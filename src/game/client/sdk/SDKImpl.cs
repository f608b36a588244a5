namespace Cangming.Game.CSDK;

/// <summary>Holds the platform that the program runs on. The first one stays.</summary>
public static class SDKImpl
{
    public static ISDKImpl Instance { get; private set; } = null!;

    public static void InitInstance(ISDKImpl sdkImpl) => Instance ??= sdkImpl;
}
