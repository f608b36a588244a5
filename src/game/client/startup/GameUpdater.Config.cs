using Cangming.Engine.Bundles;

namespace Cangming.Game.Client;

/// <summary>The package of tables and texts, and reading them.</summary>
partial class GameUpdater
{
    /// <summary>Names the last package that this version of the program could read.</summary>
    private static string LastConfigSetting => $"LastConfigPackage_{GameVersion.engineVersion}";

    public static string? GetDownloadConfigURL(string version) => LocationOf(AppConfig.Instance.UpdateConfigURL, version);

    public void StartUpdateConfig() => Enter(Status.updateConfig, DoUpdateConfig);

    private async Task DoUpdateConfig()
    {
        ShowTip("Update_14");
        if (await Wait(UpdateConfigProcess.DownloadServerListWait, Step(UpdateConfigProcess.DownloadServerListStart, StartDownloadServerlist)))
        {
            Reach(UpdateConfigProcess.CheckUpdateEngineCode);
            StartUpdateEngineCode(needDownloadEngineCodeVersion!);
        }
        else
        {
            await UpdateTables();
        }
    }

    public void OnUpdateConfigFinished() => StartUpdateAB();

    private async Task UpdateTables()
    {
        var url = GetDownloadConfigURL(GameVersion.engineVersion);
        ShowTip("Update_13");
        var configBinMD5 = await Wait(UpdateConfigProcess.DownloadConfigMD5Wait, Step(UpdateConfigProcess.DownloadConfigMD5Start, () => DownloadConfigMD5(url)));
        ShowTip("Update_5");
        var newest = await Wait(UpdateConfigProcess.DownloadConfigBinWait, Step(UpdateConfigProcess.DownloadConfigBinStart, () => DownloadConfigBin(url, configBinMD5)));

        // The tip is shown before the tables hold up the window.
        await NextFrame();
        var lastGood = StoredSettings.Instance.GetString(LastConfigSetting);
        if (!Step(UpdateConfigProcess.DownloadConfigBinWait, () => LoadTables(newest, url is null ? "" : lastGood)))
        {
            ShowExitGame(ProgramIsDamaged);
            return;
        }

        // The one before stays until the next start, when it is certain that the settings name the new one.
        FrameClock.Guard(() => DeletePackagesExcept(configBinMD5, lastGood));
        Reach(UpdateConfigProcess.Complete);
        OnUpdateConfigFinished();
    }

    /// <summary>The newest package's digest, or none.</summary>
    private async Task<string?> DownloadConfigMD5(string? url)
    {
        if (url is null)
        {
            return null;
        }

        var request = await WebRequest.GetAsync(url + "/config.md5", WebLimits.SmallFile);
        var digest = request.Text.Trim();
        if (request.Result == WebResult.Success && PackageDigest.IsDigest(digest))
        {
            return digest;
        }

        Warn("Update_6", request.Error);
        return null;
    }

    /// <summary>The digest again when its package is on the device now, else none.</summary>
    private async Task<string?> DownloadConfigBin(string? url, string? digest)
    {
        try
        {
            if (digest is null || IsKept(digest) || TryCopyResourcesConfigBinFile(digest))
            {
                return digest;
            }

            var answer = new TaskCompletionSource<bool>();
            var limits = new WebLimits { IsHasty = true };
            var request = BundleFile.Fetch(
                url + "/config.bin", PathOf(digest), limits, path => BundleFile.IsNamedByDigest(path, digest), (_, isKept) => answer.SetResult(isKept));
            if (!await IsWorthWaiting(() => !answer.Task.IsCompleted, () => { }))
            {
                request.Cancel();
                return null;
            }

            if (await answer.Task)
            {
                return digest;
            }

            Warn("Update_7", request.Error);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Warn("Update_7", error.Message);
        }

        return null;
    }

    /// <summary>Reads the newest package, else the last good one, else the files that ship with the game. False when these are damaged.</summary>
    private bool LoadTables(string? newest, string lastGood)
    {
        if (newest is not null && LoadConfigBin(newest))
        {
            StoredSettings.Instance.SetString(LastConfigSetting, newest);
        }
        else if (lastGood == newest || !PackageDigest.IsDigest(lastGood) || !IsKept(lastGood) || !LoadConfigBin(lastGood))
        {
            try
            {
                ConfigsLoader.Instance.Init(null, "");
                ConfigsLoader.Instance.LoadAllConfigs();
            }
            catch (Exception error)
            {
                Log.Error(error);
                ConfigsLoader.Instance.Forget();
                return false;
            }
        }

        // It begins with a value of the tables.
        DifficultyManager.Open(StoredSettings.Instance);
        return true;
    }

    private bool LoadConfigBin(string digest)
    {
        var reason = "";
        try
        {
            if (ConfigsLoader.Instance.Init(PathOf(digest), digest))
            {
                ConfigsLoader.Instance.LoadAllConfigs();
                return true;
            }
        }
        catch (Exception error)
        {
            Log.Error(error);
            reason = error.Message;
            ConfigsLoader.Instance.Forget();
        }

        Warn("Update_7", reason);
        return false;
    }

    private static void DeletePackagesExcept(params string?[] needed)
    {
        foreach (var path in Directory.EnumerateFiles(Folders.Data).Where(path => Path.GetExtension(path) is "" or ".tmp"))
        {
            var name = Path.GetFileNameWithoutExtension(path);
            if (PackageDigest.IsDigest(name) && !needed.Contains(name, StringComparer.OrdinalIgnoreCase))
            {
                SafeFile.Delete(path);
            }
        }
    }

    private static string PathOf(string digest) => Path.Combine(Folders.Data, digest);

    /// <summary>A damaged file is deleted.</summary>
    private static bool IsKept(string digest)
    {
        var path = PathOf(digest);
        if (!File.Exists(path))
        {
            return false;
        }

        var isWhole = BundleFile.IsNamedByDigest(path, digest);
        if (!isWhole)
        {
            SafeFile.Delete(path);
        }

        return isWhole;
    }

    private static bool TryCopyResourcesConfigBinFile(string digest) => Resources.Bytes(digest) is { } shipped && TryKeep(shipped, digest);

    private static bool TryKeep(byte[] package, string digest)
    {
        var isWhole = PackageDigest.Matches(package, digest);
        if (isWhole)
        {
            SafeFile.Write(PathOf(digest), package);
        }

        return isWhole;
    }
}
