namespace Cangming.World;

/// <summary>The thread that the world lives on.</summary>
partial class GSWorld
{
    private const int LeastSleep = 11;

    /// <summary>Held for each pass and each save, so that the two never meet.</summary>
    internal readonly Lock lockObject = new();
    private Thread? mUpdateThread;
    private volatile bool isUpdateThreadRunning;

    public int UpdateThreadId { get; private set; }

    public void StartUpdateThread()
    {
        isUpdateThreadRunning = true;
        mUpdateThread = new Thread(UpdateProc) { IsBackground = true, Name = "world" };
        mUpdateThread.Start();
        UpdateThreadId = mUpdateThread.ManagedThreadId;
    }

    /// <summary>Ends the thread after its current pass, and waits for that and for a running save.</summary>
    public void Destory()
    {
        isUpdateThreadRunning = false;
        mUpdateThread?.Join();
        mUpdateThread = null;
        WaitForSave();
    }

    /// <inheritdoc cref="Destory"/>
    public void StopUpdateThread() => Destory();

    /// <summary>Before a window joins. There is nothing to break: joining replaces the force's channel.</summary>
    public void BreakAllForceChannel()
    {
    }

    private void UpdateProc()
    {
        // What the thread draws by itself follows from the world's seed too.
        Roll.Seed(ran.Derive().State);
        var fps = GAMECFG.Instance.serverFps;
        var sleep = 1000 / fps;
        var dt = 1f / fps;
        while (isUpdateThreadRunning)
        {
            try
            {
                lock (lockObject)
                {
                    Update(dt);
                }
            }
            catch (Exception e)
            {
                ReportError(e);
            }

            // Also after an error: a lasting fault must not take a whole core and flood the log.
            if (sleep >= LeastSleep)
            {
                Thread.Sleep(sleep);
            }
        }
    }
}
