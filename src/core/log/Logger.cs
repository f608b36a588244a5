using System.Globalization;

namespace tovu.CoreModule;

/// <summary>Hands messages to whoever listens. Without a listener they are not even formatted.</summary>
public static class Logger
{
    public static Action<string>? OnTrace { get; private set; }

    public static Action<string>? OnDebug { get; private set; }

    public static Action<string>? OnWarn { get; private set; }

    public static Action<string>? OnError { get; private set; }

    public static Action<string>? OnFatal { get; private set; }

    // Handlers are called from every thread that has something to say.
    public static void SetTraceHandler(Action<string>? handler) => OnTrace = handler;

    public static void SetDebugHandler(Action<string>? handler) => OnDebug = handler;

    public static void SetWarnHandler(Action<string>? handler) => OnWarn = handler;

    public static void SetErrorHandler(Action<string>? handler) => OnError = handler;

    public static void SetFatalHandler(Action<string>? handler) => OnFatal = handler;

    public static void Warn<T>(string? format, T arg) => Send(OnWarn, format, arg);

    public static void Warn<T1, T2>(string? format, T1 arg1, T2 arg2) => Send(OnWarn, format, arg1, arg2);

    public static void Error<T>(string? format, T arg) => Send(OnError, format, arg);

    public static void Error<T1, T2>(string? format, T1 arg1, T2 arg2) => Send(OnError, format, arg1, arg2);

    public static void Error<T1, T2, T3>(string? format, T1 arg1, T2 arg2, T3 arg3) =>
        Send(OnError, format, arg1, arg2, arg3);

    /// <summary>Without arguments the text is passed on as it is, braces and all.</summary>
    public static void Error(string? format, params object?[] args)
    {
        if (args.Length == 0 && format is not null)
        {
            OnError?.Invoke(format);
        }
        else
        {
            Send(OnError, format, args);
        }
    }

    /// <summary>The error's whole text, then its stack trace alone.</summary>
    public static void Error(Exception? error)
    {
        if (error is not null && OnError is { } handler)
        {
            handler(error.ToString());
            handler(error.StackTrace ?? "");
        }
    }

    private static void Send(Action<string>? handler, string? format, params ReadOnlySpan<object?> args)
    {
        if (handler is not null && format is not null)
        {
            handler(string.Format(CultureInfo.InvariantCulture, format, args));
        }
    }
}
