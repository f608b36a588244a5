namespace Cangming.Engine.Bundles;

/// <summary>Fetches what the start left out, while the player plays.</summary>
public sealed class ABBackgroundUpdater
{
    private readonly List<string> waitDownloadList = [];
    private readonly Dictionary<string, WebRequest> downloadingRequests = [];
    private string downloadUrl = "";
    private string saveFileDir = "";
    private bool enableAutoDownload;

    private ABBackgroundUpdater() => FrameClock.Update += OnUpdate;

    /// <summary>None when nothing was missing, and when all is done.</summary>
    public static ABBackgroundUpdater? Instance { get; private set; }

    /// <summary>The files that failed. They are tried again in the next run.</summary>
    public List<string> downloadFaileds { get; } = [];

    public static bool TryInitInstance(string? url, string? dir)
    {
        if (url is null || dir is null || Instance is not null || ABManager.Instance.loader.GetMissingFileABList() is not { Count: > 0 } missing)
        {
            return false;
        }

        Instance = new ABBackgroundUpdater();
        Instance.Init(url, dir, missing);
        return true;
    }

    /// <summary>Says where the bundles come from and go to, and which of them are wanted.</summary>
    public void Init(string url, string dir, IEnumerable<string> names)
    {
        (downloadUrl, saveFileDir) = (url, dir);
        waitDownloadList.AddRange(names);
    }

    /// <summary>Failing is logged, not thrown.</summary>
    public static void DeleteFile(string path) => SafeFile.Delete(path);

    public void EnableAutoDownload() => enableAutoDownload = true;

    public void DisableAutoDownload() => enableAutoDownload = false;

    /// <summary>Fetches a bundle that still waits now, beside any other.</summary>
    public void StartDownloadImmediately(string abName)
    {
        if (waitDownloadList.Remove(abName))
        {
            Download(abName);
        }
    }

    /// <summary>Percent: 0 while it waits, 100 once it is no longer under way, fetched or not.</summary>
    public int GetDownloadingProgress(string abName) =>
        downloadingRequests.TryGetValue(abName, out var request) ? (int)(request.Progress * 100)
        : waitDownloadList.Contains(abName) ? 0 : 100;

    internal static void Reset()
    {
        if (Instance is { } updater)
        {
            FrameClock.Update -= updater.OnUpdate;
            Instance = null;
        }
    }

    private void OnUpdate()
    {
        if (!enableAutoDownload || downloadingRequests.Count > 0)
        {
            return;
        }

        if (waitDownloadList.Count == 0)
        {
            Reset();
        }
        else
        {
            StartDownloadImmediately(waitDownloadList[0]);
        }
    }

    private void Download(string abName)
    {
        var file = ABManager.Instance.loader.GetABFileName(abName)!;
        downloadingRequests[abName] = BundleFile.Fetch(downloadUrl, saveFileDir, file, (_, isKept) =>
        {
            downloadingRequests.Remove(abName);
            if (!isKept)
            {
                downloadFaileds.Add(file);
            }
        });
    }
}
