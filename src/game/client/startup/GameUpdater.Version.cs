using System.Diagnostics;
using Cangming.Game.CSDK;

namespace Cangming.Game.Client;

/// <summary>Whether this version of the program may play, on which servers, and the way to a newer one.</summary>
partial class GameUpdater
{
    private const int MostVersionChecks = 4;

    /// <summary>Names the version that was installed last, and its package.</summary>
    private const string InstalledSetting = "InstalledProgram";

    private string? needDownloadEngineCodeVersion;

    /// <summary>The word of a newer version could not be forged on the way.</summary>
    private bool isVersionTrusted;

    /// <summary>Ends with whether the service asks for a newer program.</summary>
    private async Task<bool> StartDownloadServerlist()
    {
        if (!UseRomoteServerList)
        {
            InitServerlistByResourcesFile();
            return false;
        }

        var start = Stopwatch.GetTimestamp();
        for (var downloadServerlistFailedTime = 1; ; downloadServerlistFailedTime++)
        {
            var answer = new TaskCompletionSource<WebRequest>();
            AccountService.CheckVersion(answer.SetResult);
            var request = await answer.Task;
            if (Take(request) is not { } failure)
            {
                if (needDownloadEngineCodeVersion is null)
                {
                    FrameClock.Guard(() => EngineCodeFileUpdater.DeletePackagesExcept(""));
                }

                return needDownloadEngineCodeVersion is not null;
            }

            // One silence is enough: somebody waits.
            if (downloadServerlistFailedTime == MostVersionChecks || Stopwatch.GetElapsedTime(start).TotalSeconds > WebLimits.LongestSilence / 2)
            {
                Warn(failure);
                return false;
            }

            Log.Error($"{StringConfig.GetValue(failure)} {request.Error}");
        }
    }

    private static void InitServerlistByResourcesFile()
    {
        if (Resources.Text("serverlist") is { } servers)
        {
            CustomServerlistData.InitInstanceByJson(servers);
        }
    }

    /// <summary>Null, or the key of what is wrong with the answer.</summary>
    private string? Take(WebRequest request)
    {
        if (request.Result != WebResult.Success)
        {
            return request.Result == WebResult.ConnectionError ? "Update_2" : "Update_3";
        }

        var text = request.Text.Trim();
        if (GameVersion.IsVersion(text))
        {
            (needDownloadEngineCodeVersion, isVersionTrusted) = (GameVersion.IsNewer(text) ? text : null, request.WasPrivate);
            return null;
        }

        return text.Length == 0 ? "Update_1" : text[0] == '{' && CustomServerlistData.InitInstanceByJson(text) ? null : "Update_3";
    }

    /// <summary>Once the installed version has come this far, whoever goes back to an older one may have it again.</summary>
    private static void ForgetInstalledProgram()
    {
        if (!GameVersion.IsNewer(StoredSettings.Instance.GetString(InstalledSetting).Split(' ')[0]))
        {
            StoredSettings.Instance.DeleteKey(InstalledSetting);
        }
    }

    private void StartUpdateEngineCode(string version)
    {
        if (isVersionTrusted && SDKImpl.Instance.GetEngineCodeUpdateFilePath(version) is not null)
        {
            Enter(Status.updateEngineCode, () => DoUpdateEngineCode(version));
        }
        else
        {
            ShowGameWebSite(StringConfig.GetFormatValue("Update_15", version), () => Enter(Status.updateConfig, UpdateTables));
        }
    }

    private async Task DoUpdateEngineCode(string version)
    {
        ShowTip("Update_12");
        var updater = EngineCodeFileUpdater.StartNew(version);

        // Still offered after it was installed, it is not what the service calls it, or did not run.
        var installed = StoredSettings.Instance.GetString(InstalledSetting).Split(' ');
        updater.InstalledDigest = installed is [var its, var digest] && its == version ? digest : "";
        updater.StartDownloadFile();
        while (!updater.IsFinished && updater.Error is null)
        {
            if (!await IsWorthWaiting(() => updater.IsDownloading, () => progress = (int)Math.Clamp(updater.Progress * 100, 0, 99)))
            {
                updater.StopDownloadFile();
                Enter(Status.updateConfig, UpdateTables);
                return;
            }

            await NextFrame();
        }

        if ((updater.Error ?? OnUpdateEngineCodeFinished(version, updater.Digest)) is { } error)
        {
            // The program that runs is whole, and the family waits.
            FrameClock.Guard(updater.ClearEngineCodeFileSaveDirectory);
            Warn("Update_27", error);
            Enter(Status.updateConfig, UpdateTables);
        }
    }

    /// <summary>Null, or why the new files could not be put in place.</summary>
    private string? OnUpdateEngineCodeFinished(string version, string digest)
    {
        try
        {
            SDKImpl.Instance.OnEngineCodeUpdateFinished(version);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error(error);
            return error.Message;
        }

        StoredSettings.Instance.SetString(InstalledSetting, $"{version} {digest}");
        FrameClock.Guard(() => EngineCodeFileUpdater.DeletePackagesExcept(""));
        tip = null;
        ShowRestartGame(StringConfig.GetValue("Update_17") ?? "");
        return null;
    }
}
