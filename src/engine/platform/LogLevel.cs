namespace Cangming.Engine.Platform;

public enum LogLevel
{
    Info,
    Warning,
    Error,
}
