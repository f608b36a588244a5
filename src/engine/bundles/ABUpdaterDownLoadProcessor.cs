namespace Cangming.Engine.Bundles;

/// <summary>Fetches a list of files, two at a time, each up to four times.</summary>
public sealed class ABUpdaterDownLoadProcessor
{
    private const int Channels = 2;
    private const int MostFailures = 3;

    private readonly string urlRoot;
    private readonly string saveDir;
    private readonly Queue<string> downloadQueue;
    private readonly Dictionary<string, int> downloadFailedsTimes = [];
    private readonly WebRequest?[] channels = new WebRequest?[Channels];
    private int downloadedFileBytes;

    private ABUpdaterDownLoadProcessor(string urlRoot, string saveDir, IEnumerable<string> files)
    {
        (this.urlRoot, this.saveDir, downloadQueue) = (urlRoot, saveDir, new Queue<string>(files));
        FrameClock.Update += OnUpdate;
    }

    /// <summary>The files that were given up.</summary>
    public List<string> downloadFaileds { get; } = [];

    public int DownloadedBytes => downloadedFileBytes + (int)channels.Sum(request => request?.DownloadedBytes ?? 0);

    public bool IsFinished => downloadQueue.Count == 0 && channels.All(request => request is null);

    public static ABUpdaterDownLoadProcessor Create(string urlRoot, string saveDir, IEnumerable<string> files) => new(urlRoot, saveDir, files);

    /// <summary>Leaves the rest for another run, which goes on where this one was.</summary>
    public void Stop()
    {
        FrameClock.Update -= OnUpdate;
        foreach (var request in channels)
        {
            request?.Cancel();
        }
    }

    private void OnUpdate()
    {
        if (IsFinished)
        {
            FrameClock.Update -= OnUpdate;
            return;
        }

        for (var i = 0; i < Channels; i++)
        {
            if (channels[i] is null && downloadQueue.TryDequeue(out var file))
            {
                Fetch(i, file);
            }
        }
    }

    private void Fetch(int channel, string file) => channels[channel] = BundleFile.Fetch(urlRoot, saveDir, file, (request, isKept) =>
    {
        channels[channel] = null;
        if (isKept)
        {
            downloadedFileBytes += ABFileSetting.Instance.TryGetFileSize(file);
            return;
        }

        Log.Error($"下载文件失败!Error[{(request.Result == WebResult.Success ? WebResult.DataProcessingError : request.Result)}],file:{file}");
        if (request.WasSilent)
        {
            // The others would only wait as long, one after the other.
            downloadFaileds.AddRange(downloadQueue.Prepend(file));
            downloadQueue.Clear();
            return;
        }

        var failures = downloadFailedsTimes[file] = downloadFailedsTimes.GetValueOrDefault(file) + 1;
        if (failures > MostFailures)
        {
            downloadFaileds.Add(file);
        }
        else
        {
            downloadQueue.Enqueue(file);
        }
    });
}
