using System.Collections.Concurrent;

namespace Cangming.World;

/// <summary>What becomes of a fault: the player hears of it, and the world goes on.</summary>
partial class GSWorld
{
    /// <summary>Error texts for the player; at most one waits at a time.</summary>
    public ConcurrentQueue<string> ErrorInfoQue { get; } = new();

    /// <summary>Runs one object's part of a pass: what it throws is told, and the others still get theirs.</summary>
    internal void Guard<TObject, TArg>(TObject it, TArg arg, Action<TObject, TArg> step)
    {
        try
        {
            step(it, arg);
        }
        catch (Exception e)
        {
            ReportError(e);
        }
    }

    /// <summary>Writes the error to the log and queues it for the player. False when another one waits there.</summary>
    internal bool ReportError(Exception e, string inWords = "")
    {
        Logger.Error(e);
        if (!ErrorInfoQue.IsEmpty)
        {
            return false;
        }

        ErrorInfoQue.Enqueue(inWords + e);
        return true;
    }
}
