namespace Cangming.Game.CSDK;

/// <summary>The Java side, if there is one.</summary>
public static class JavaRuntime
{
    public static IJavaRuntime? Current { get; set; }

    internal static IJavaRuntime Needed => Current ?? throw new PlatformNotSupportedException("There is no Java here.");

    /// <summary>Logs what goes wrong on the other side and goes on with a default.</summary>
    internal static T? Try<T>(Func<T?> call)
    {
        try
        {
            return call();
        }
        catch (Exception error)
        {
            Log.Error(error);
            return default;
        }
    }

    internal static void Try(Action call) => FrameClock.Guard(call);
}
