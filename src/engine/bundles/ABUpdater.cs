/*
 * Runs the update at game start as a state machine. Init hooks OnUpdate to the frame clock, and
 * DoStep then begins whatever work the current Step calls for. The version file supplies the
 * manifest's digest, the manifest is put in force, and the files it lacks here are confirmed and
 * downloaded. Web callbacks, the player's answer and the finished downloader move Step on. OnError
 * ends a run early, and OnDownloadingEnd ends one that went through; both unhook OnUpdate.
 */
using System.Security.Cryptography;

namespace Cangming.Engine.Bundles;

/// <summary>Brings the downloaded bundles up to date at the start. Poll it each frame until it has finished or failed.</summary>
public sealed partial class ABUpdater
{
    private Action? confimDownloadAction;
    /// <summary>
    /// Taken in Init, before UseManifest can replace the manifest in force, so that OnError can put
    /// it back. Null when there was none, and going back then leaves no bundle listed.
    /// </summary>
    private AssetBundleManifest? lastGoodManifest;
    /// <summary>
    /// The bytes UseManifest last accepted, kept so that TryKeep can write them twice: under their
    /// digest on arrival, and as the manifest for later starts once the files are here.
    /// </summary>
    private byte[] manifestData = [];

    public enum DownloadStep
    {
        none = -1,
        downloadVersionStart,
        downloadVersionWait,
        downloadManifestStart,
        downloadManifestWait,
        confirmStart,
        confirmWait,
        downloadingWait,
        downloadingEnd,
        error,
        finished,
    }

    /// <summary>The place of this platform's bundles on the update service.</summary>
    public string serverUrl { get; private set; } = "";

    public DownloadStep Step { get; private set; } = DownloadStep.none;

    public string errorInfo { get; private set; } = "";

    public bool IsDownloadingUpdates => Step == DownloadStep.downloadingWait;

    public bool IsFinised => Step == DownloadStep.finished;

    public bool IsError => Step == DownloadStep.error;

    private static ABConfigPath Paths => ABConfigPath.Instance!;

    private static ABLoader Loader => ABManager.Instance.loader;

    /// <summary>Begins. The action asks the player, who answers with <see cref="StartDownloading"/>; without one everything is fetched.</summary>
    public void Init(string url, Action? confirm)
    {
        serverUrl = $"{url}/ab/{Paths.PlatformName}";
        confimDownloadAction = confirm;
        lastGoodManifest = Loader.manifest;
        Step = DownloadStep.downloadVersionStart;
        FrameClock.Update += OnUpdate;
    }

    public void StartDownloadVersionFile()
    {
        // Set before the request goes out, or the next frame would find the start step again and
        // send a second one.
        Step = DownloadStep.downloadVersionWait;
        var url = serverUrl + "/ver";
        WebRequest.Get(url, request => Receive(request, "version", $", url = {url}", data =>
        {
            ABFileSetting.Instance.LoadVersionData(data);
            Step = DownloadStep.downloadManifestStart;
        }), WebLimits.SmallFile);
    }

    /// <summary>The player would rather go on without what is still on its way.</summary>
    public void Stop()
    {
        // Null until StartDownloading has made one. The empty text still leaves Step at error, so
        // IsError holds with nothing to show.
        downloadProcessor?.Stop();
        OnError("");
    }

    /// <summary>Ends the update. What was in force before it is in force again.</summary>
    public void OnError(string text)
    {
        Loader.SetManifest(lastGoodManifest);
        errorInfo = text;
        Step = DownloadStep.error;
        FrameClock.Update -= OnUpdate;
    }

    private void OnUpdate()
    {
        try
        {
            DoStep();
        }
        catch (Exception error)
        {
            // Nobody would answer a question that could not be put.
            Log.Error(error);
            OnError(error.Message);
        }
    }

    private void DoStep()
    {
        switch (Step)
        {
            case DownloadStep.downloadVersionStart:
                StartDownloadVersionFile();
                break;
            case DownloadStep.downloadManifestStart:
                StartDownloadManifest();
                break;
            case DownloadStep.confirmStart:
                StartConfirmDownload();
                break;
            // The one waiting step that is polled, because the downloader's progress is read from
            // its counters; the others are moved on by a callback or an answer.
            case DownloadStep.downloadingWait:
                OnDownloadingWait();
                break;
            case DownloadStep.downloadingEnd:
                OnDownloadingEnd();
                break;
        }
    }

    private void StartDownloadManifest()
    {
        var digest = ABFileSetting.Instance.ManifestFileMD5;
        // The digest comes from the version file and becomes a file name below the download
        // folder, so it must not carry a path.
        if (!Folders.IsPlainFileName(digest))
        {
            OnError("download manifest file failed!");
            return;
        }

        var cached = Path.Combine(Paths.downloadPath, digest);
        try
        {
            if (File.Exists(cached))
            {
                // Goes through the same digest check as a fresh download. Success sets
                // confirmStart and skips the request; an exception falls through to it.
                UseManifest(File.ReadAllBytes(cached), digest);
                return;
            }
        }
        catch (Exception error)
        {
            // A damaged copy is fetched anew.
            Log.Error(error);
        }

        Step = DownloadStep.downloadManifestWait;
        WebRequest.Get($"{serverUrl}/{Paths.ManifestFileName}", request => Receive(request, "manifest", "", data =>
        {
            // The order matters: UseManifest throws on bad data and sets the bytes that TryKeep
            // writes. A failed write is let pass, as the update needs only the manifest in memory.
            UseManifest(data, digest);
            TryKeep(cached);
        }), WebLimits.SmallFile);
    }

    /// <summary>Throws, and the manifest before stays in force, when the data is not what its digest promises.</summary>
    private void UseManifest(byte[] data, string digest)
    {
        if (!Convert.ToHexStringLower(MD5.HashData(data)).Equals(digest, StringComparison.OrdinalIgnoreCase))
        {
            throw new InvalidDataException("The manifest is damaged.");
        }

        // Throws before it replaces anything if the data holds no usable manifest, so the bytes
        // and Step change only after success.
        Loader.ReloadManifest(data);
        manifestData = data;
        Step = DownloadStep.confirmStart;
    }

    /// <summary>
    /// False tells OnDownloadingEnd to leave old downloads alone, since the manifest on disk may
    /// still need them.
    /// </summary>
    private bool TryKeep(string path)
    {
        try
        {
            Directory.CreateDirectory(Paths.downloadPath);
            SafeFile.Write(path, manifestData);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error(error);
            return false;
        }
    }

    /// <summary>
    /// Any failure, an empty answer and an exception from the handler included, ends the update
    /// through OnError instead of leaving Step waiting.
    /// </summary>
    private void Receive(WebRequest request, string file, string place, Action<byte[]> use)
    {
        if (request.Result != WebResult.Success)
        {
            OnError($"download {file} file failed! error = {request.Error}{place}");
        }
        else if (request.Data.Length == 0)
        {
            OnError($"download {file} file failed!");
        }
        else
        {
            try
            {
                use(request.Data);
            }
            catch (Exception error)
            {
                Log.Error(error);
                OnError($"download {file} file failed! error = {error.Message}{place}");
            }
        }
    }
}
