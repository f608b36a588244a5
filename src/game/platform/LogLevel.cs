namespace Cangming.Game.Platform;

public enum LogLevel
{
    Info,
    Warning,
    Error,
}
