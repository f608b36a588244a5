namespace Cangming.World;

/// <summary>A save of a version that this game does not read: no longer, or not yet.</summary>
public sealed class SaveVersionException(string message, bool isNewer = false) : Exception(message)
{
    /// <summary>A later game will read it, so it must stay.</summary>
    public bool IsNewer { get; } = isNewer;
}
