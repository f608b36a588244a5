using Cangming.Engine.Bundles;

namespace Cangming.Game.Client;

/// <summary>The pictures, sounds and views.</summary>
partial class GameUpdater
{
    public const int M_T_B = 1048576;
    public const float B_T_M = 1f / M_T_B;

    /// <summary>Below this many megabytes nobody is asked.</summary>
    private const double Little = 1;

    /// <summary>From here on the player may begin with the essential part.</summary>
    private const double Much = 100;

    private ABUpdater? mABUpdater;

    private static string ProgramIsDamaged => StringConfig.GetValue("Update_31") ?? "";

    public static string? GetDownloadABURL(string version)
    {
        var (usual, other) = (AppConfig.Instance.UpdateABURL, CustomServerlistData.Instance?.overrideUpdateABUrl);
        return LocationOf(string.IsNullOrWhiteSpace(usual) || string.IsNullOrWhiteSpace(other) ? usual : other, version);
    }

    public void StartUpdateAB()
    {
        if (GetDownloadABURL(GameVersion.engineVersion) is { } url)
        {
            Enter(Status.updateAB, () => DoUpdateAB(url));
        }
        else
        {
            ABManager.Instance.TryUseStreamingAssetsManifest();
            StartInitGame();
        }
    }

    private async Task DoUpdateAB(string url)
    {
        ShowTip("Update_9");
        CheckKeptBundles();
        var updater = mABUpdater = new ABUpdater();
        updater.Init(url, QueryDownloadUpdates);
        while (!updater.IsFinised && !updater.IsError)
        {
            if (!await IsWorthWaiting(() => updater.IsDownloadingUpdates, () => ShowDownload(updater)))
            {
                updater.Stop();
            }

            await NextFrame();
        }

        mABUpdater = null;
        if (updater.errorInfo.Length > 0)
        {
            Warn("Update_26", updater.errorInfo);
        }

        StartInitGame();
        if (GAMECFG.Instance.enableDownloadABInBackground)
        {
            ABBackgroundUpdater.Instance?.EnableAutoDownload();
        }
    }

    private void ShowDownload(ABUpdater updater)
    {
        var (done, all) = (updater.downloadedBytes * B_T_M, updater.needDownloadBytes * B_T_M);
        tip = StringConfig.GetFormatValue("Update_8", done, all);
        progress = all > 0 ? (int)Math.Min(done * 100 / all, 99) : 99;
    }

    /// <summary>What is in force when the update begins is in force again if it fails, so it has to be whole.</summary>
    private void CheckKeptBundles()
    {
        var loader = ABManager.Instance.loader;
        var lost = loader.DeleteDamagedDownloads().Union(loader.GetMissingFileABList()).Count(ABFileSetting.Instance.IsBasisBundle);
        if (lost > 0)
        {
            Warn("Update_25", $"{lost}");
            loader.UseStreamingAssetsManifest();
        }
    }

    /// <summary>Each version of the program has its own folder of downloads. Once this one runs, those before are of no more use.</summary>
    private static void DeleteDownloadsOfOlderVersions()
    {
        var all = new DirectoryInfo(ABConfigPath.Instance!.downloadPath).Parent!;
        foreach (var folder in all.Exists ? all.GetDirectories() : [])
        {
            if (folder.LinkTarget is null && Version.TryParse(folder.Name, out var version) && version < GameVersion.Version)
            {
                folder.Delete(recursive: true);
            }
        }
    }

    /// <summary>Says so before the start screen, which may be among what is missing.</summary>
    private async Task TellOfDamagedProgram()
    {
        var isRead = new TaskCompletionSource();
        Ask(ProgramIsDamaged, OK, null, _ => isRead.SetResult());
        await isRead.Task;
    }

    public void QueryDownloadUpdates()
    {
        var updater = mABUpdater!;
        var essential = Math.Round(updater.needDownloadBasisBytes * B_T_M, 2);
        var total = Math.Round(updater.needDownloadTotalBytes * B_T_M, 2);
        if (total < Little)
        {
            updater.StartDownloading(false);
        }
        else if (isHurried)
        {
            updater.Stop();
        }
        else if (total < Much || total == essential)
        {
            Ask(StringConfig.GetFormatValue("Update_10", total), OK, StringConfig.GetValue("Cancel"), OnQueryDownloadUpdatesHandler2);
        }
        else
        {
            Ask(
                StringConfig.GetFormatValue("Update_21", essential, total), StringConfig.GetValue("Update_22"),
                StringConfig.GetValue("Update_23"), OnQueryDownloadUpdatesHandler);
        }
    }

    private void OnQueryDownloadUpdatesHandler(bool isOnlyEssential) => mABUpdater!.StartDownloading(isOnlyEssential);

    private void OnQueryDownloadUpdatesHandler2(bool isYes)
    {
        if (isYes)
        {
            mABUpdater!.StartDownloading(false);
        }
        else
        {
            Desktop.Quit();
        }
    }
}
