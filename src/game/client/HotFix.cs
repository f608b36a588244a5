/*
 * Holds one lazily made script host behind an interface: a creator is registered, and a read of
 * Current runs it and keeps what it returns. Reading Current only makes the host; calling
 * LoadHotFixAssembly is left to whoever uses it. Nothing here locks, so two threads reading first
 * at once could each run the creator.
 */
namespace Cangming.Game.Client;

/// <summary>Where a host of scripts could serve the game's named entry points. The game installs none.</summary>
public static class HotFix
{
    private static Func<IHotFixImpl?>? hotFixCreatorFunc;
    /// <summary>
    /// Stays null while the creator is missing or returns null, so the next read of Current tries
    /// again.
    /// </summary>
    private static IHotFixImpl? current;

    public interface IHotFixImpl
    {
        void LoadHotFixAssembly();

        object? InvokeMethod(string type, string methodName, object? instance);

        object? InvokeMethod(string type, string methodName, object? instance, object? p1);

        object? InvokeMethod(string type, string methodName, object? instance, object? p1, object? p2);

        object? InvokeMethod(string type, string methodName, object? instance, object? p1, object? p2, object? p3);

        object? InvokeMethod(string type, string methodName, object? instance, object? p1, object? p2, object? p3, object? p4);

        object? InvokeMethod(string type, string methodName, object? instance, object? p1, object? p2, object? p3, object? p4, object? p5);

        object? InvokeMainMethod(string methodName);

        object? InvokeMainMethod(string methodName, object? p1);

        object? InvokeMainMethod(string methodName, object? p1, object? p2);

        object? InvokeMainMethod(string methodName, object? p1, object? p2, object? p3);

        object? InvokeMainMethod(string methodName, object? p1, object? p2, object? p3, object? p4);

        object? InvokeMainMethod(string methodName, object? p1, object? p2, object? p3, object? p4, object? p5);

        /// <summary>
        /// The result can be null, but InvokeMainMethodWithoutParam takes no null, so check it in
        /// between.
        /// </summary>
        object? GetMainMethodWithoutParam(string methodName);

        object? InvokeMainMethodWithoutParam(object method);

        void AddGameChannelDispatch(string msgRoute);

        void AddSceneChannelDispatch(string msgRoute);
    }

    /// <summary>Made when it is first wanted; none without a creator.</summary>
    public static IHotFixImpl? Current => current ??= hotFixCreatorFunc?.Invoke();

    /// <summary>
    /// Has to come before the host is made: once current is set, another creator, or null, no
    /// longer changes what Current returns.
    /// </summary>
    public static void SetHotFixCreator(Func<IHotFixImpl?>? hotFixCreator) => hotFixCreatorFunc = hotFixCreator;
}
