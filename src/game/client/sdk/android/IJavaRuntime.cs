namespace Cangming.Game.CSDK;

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
