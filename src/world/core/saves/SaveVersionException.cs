namespace Cangming.World;

/// <summary>A save of a version that this game no longer reads.</summary>
public sealed class SaveVersionException(string message) : Exception(message);
