namespace Cangming.Engine.Bundles;

/// <summary>What is missing, and its way here.</summary>
public sealed partial class ABUpdater
{
    private readonly List<string> needDownloadTotalABFiles = [];
    private readonly List<string> needDownloadBasisABFiles = [];
    private ABUpdaterDownLoadProcessor? downloadProcessor;

    /// <summary>The size of all missing files.</summary>
    public int needDownloadTotalBytes { get; private set; }

    /// <summary>The size of the missing files that the game can't do without.</summary>
    public int needDownloadBasisBytes { get; private set; }

    /// <summary>The size of those that were chosen.</summary>
    public int needDownloadBytes { get; private set; }

    public int downloadedBytes { get; private set; }

    /// <summary>The answer to the question: only what the game can't do without, or everything.</summary>
    public void StartDownloading(bool isOnlyDownloadBasisFiles)
    {
        Step = DownloadStep.downloadingWait;
        needDownloadBytes = isOnlyDownloadBasisFiles ? needDownloadBasisBytes : needDownloadTotalBytes;
        try
        {
            Directory.CreateDirectory(Paths.downloadPath);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error(error);
            OnError(error.Message);
            return;
        }

        downloadProcessor = ABUpdaterDownLoadProcessor.Create(
            serverUrl, Paths.downloadPath, isOnlyDownloadBasisFiles ? needDownloadBasisABFiles : needDownloadTotalABFiles);
    }

    private void StartConfirmDownload()
    {
        Loader.DeleteDamagedDownloads();
        foreach (var name in Loader.GetMissingFileABList())
        {
            var file = Loader.GetABFileName(name)!;
            var size = ABFileSetting.Instance.TryGetFileSize(file);
            needDownloadTotalABFiles.Add(file);
            needDownloadTotalBytes += size;
            if (ABFileSetting.Instance.IsBasisBundle(name))
            {
                needDownloadBasisABFiles.Add(file);
                needDownloadBasisBytes += size;
            }
        }

        if (needDownloadTotalABFiles.Count == 0)
        {
            Step = DownloadStep.downloadingEnd;
            return;
        }

        Log.Info($"update AB need download : {needDownloadTotalBytes}");
        Step = DownloadStep.confirmWait;
        if (confimDownloadAction is null)
        {
            StartDownloading(false);
        }
        else
        {
            confimDownloadAction();
        }
    }

    private void OnDownloadingWait()
    {
        downloadedBytes = downloadProcessor!.DownloadedBytes;
        if (!downloadProcessor.IsFinished)
        {
            return;
        }

        if (downloadProcessor.downloadFaileds.Count == 0)
        {
            Step = DownloadStep.downloadingEnd;
        }
        else
        {
            OnError($"有{downloadProcessor.downloadFaileds.Count}个文件下载失败,请重启客户端尝试下载!");
        }
    }

    private void OnDownloadingEnd()
    {
        Step = DownloadStep.finished;
        FrameClock.Update -= OnUpdate;

        // Shipped files stood in for those that were still on their way.
        Loader.SetManifest(Loader.manifest);

        // From now on a start without the service finds this manifest, whose files are here.
        if (TryKeep(Paths.downloadManifestFilePath))
        {
            FrameClock.Guard(() => Loader.DeleteOldDownloads(ABFileSetting.Instance.ManifestFileMD5));
        }

        ABBackgroundUpdater.TryInitInstance(serverUrl, Paths.downloadPath);
        Memory.FreeUnused();
    }
}
