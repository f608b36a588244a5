using tovu.CoreModule;

// The log's hooks are shared by the whole process.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Core.Tests;

/// <summary>Keeps what is logged until it is disposed.</summary>
internal sealed class LogCapture : IDisposable
{
    public LogCapture()
    {
        Logger.SetWarnHandler(Warnings.Add);
        Logger.SetErrorHandler(Errors.Add);
    }

    public List<string> Warnings { get; } = [];

    public List<string> Errors { get; } = [];

    public void Dispose()
    {
        Logger.SetWarnHandler(null);
        Logger.SetErrorHandler(null);
    }
}
