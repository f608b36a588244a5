namespace Cangming.Game.CSDK;

/// <summary>An object of the Java side of a phone, spoken to by the names of its methods.</summary>
public interface IJavaObject
{
    T? Call<T>(string method, params object?[] args);

    void Call(string method, params object?[] args);

    T? Get<T>(string field);
}

/// <summary>What the system of a phone gives to the game.</summary>
public interface IJavaRuntime
{
    /// <summary>The application itself.</summary>
    IJavaObject Activity { get; }

    IJavaObject New(string className);

    /// <summary>The one object that the class holds.</summary>
    IJavaObject GetInstance(string className);

    /// <summary>An object to hand over, whose methods call back, on any thread, with their name and arguments.</summary>
    object Implement(string interfaceName, Action<string, object?[]> called);
}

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
