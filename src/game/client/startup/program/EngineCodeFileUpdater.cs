using Cangming.Game.CSDK;

namespace Cangming.Game.Client;

/// <summary>Fetches a newer program and unpacks it into a folder of its own, from which the platform installs it.</summary>
public sealed class EngineCodeFileUpdater
{
    /// <summary>How the name of that folder begins; the version follows.</summary>
    public const string StagingPrefix = "updateCache";

    private const long LargestProgram = 2L << 30;

    private static readonly WebLimits limits = new() { MostBytes = 512 << 20 };

    private Task? download;
    private WebRequest? downloadingProgress;

    public string remoteEngineCodeFileName { get; private set; } = "";

    public string engineCodeFileSaveDirectory { get; private set; } = "";

    public string downloadEngineCodeFileUrl { get; private set; } = "";

    /// <summary>What an earlier run installed, and the service still calls new: it is not fetched again.</summary>
    public string InstalledDigest { get; set; } = "";

    /// <summary>Names the package, once the service has told it.</summary>
    public string Digest { get; private set; } = "";

    public bool IsFinished { get; private set; }

    /// <summary>None while all is well. Plain text, which may hold words of the service.</summary>
    public string? Error { get; private set; }

    /// <summary>Of the download, from 0 to 1.</summary>
    public double Progress => downloadingProgress?.Progress ?? 0;

    public static EngineCodeFileUpdater StartNew(string engineCodeVersion)
    {
        var updater = new EngineCodeFileUpdater();
        updater.Init(engineCodeVersion);
        return updater;
    }

    public void Init(string engineCodeVersion)
    {
        var location = SDKImpl.Instance.GetEngineCodeUpdateFilePath(engineCodeVersion);
        remoteEngineCodeFileName = Path.GetFileName(location) ?? "";
        engineCodeFileSaveDirectory = Path.GetDirectoryName(location) ?? "";
        downloadEngineCodeFileUrl = $"{AppConfig.Instance.UpdateConfigURL}{engineCodeVersion}/{remoteEngineCodeFileName}.bin";
        try
        {
            ClearEngineCodeFileSaveDirectory();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Fail(error);
        }
    }

    public void StartDownloadFile()
    {
        if (Error is null)
        {
            download ??= Download();
        }
    }

    /// <summary>Throws for a folder that was not made for this: it might hold anything.</summary>
    public void ClearEngineCodeFileSaveDirectory()
    {
        var folder = engineCodeFileSaveDirectory;
        if (!Path.GetFileName(folder).StartsWith(StagingPrefix, StringComparison.Ordinal) || new DirectoryInfo(folder).LinkTarget is not null)
        {
            throw new IOException($"“{folder}”不是存放更新的目录。");
        }

        if (Directory.Exists(folder))
        {
            Directory.Delete(folder, recursive: true);
        }

        Directory.CreateDirectory(folder);
    }

    private static WebRequest Checked(WebRequest request) =>
        request.Result != WebResult.Success ? throw new IOException(request.Error)
        : request.WasPrivate ? request
        : throw new IOException("连接没有加密。");

    private async Task Download()
    {
        try
        {
            Digest = Checked(await WebRequest.GetAsync(Path.ChangeExtension(downloadEngineCodeFileUrl, ".md5"))).Text.Trim().ToLowerInvariant();
            if (Digest.Length > 0 && Digest == InstalledDigest)
            {
                throw new InvalidDataException("更新服务给的，还是上次装过、没能用上的那一份。");
            }

            var answer = new TaskCompletionSource<WebRequest>();
            downloadingProgress = WebRequest.Get(downloadEngineCodeFileUrl, answer.SetResult, limits);
            var package = Checked(await answer.Task).Data;

            // A whole program takes seconds to unpack.
            await Task.Run(() => SaveEngineCode(package));
            IsFinished = true;
        }
        catch (Exception error)
        {
            Fail(error);
        }
    }

    private void SaveEngineCode(byte[] engineCodeFileData)
    {
        if (!PackageDigest.Matches(engineCodeFileData, Digest))
        {
            throw new InvalidDataException("更新包与校验码对不上。");
        }

        var package = new ConfigFileUnpack(engineCodeFileData);
        var names = package.GetFileList();
        var size = 0L;
        foreach (var (name, path) in names.Zip(EngineCodeNames.ToPaths(engineCodeFileSaveDirectory, names)))
        {
            var bytes = package.TryGetFileBytes(name)!;
            if ((size += bytes.Length) > LargestProgram)
            {
                throw new InvalidDataException("更新包太大了。");
            }

            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            SafeFile.Write(path, bytes);
        }
    }

    private void Fail(Exception error)
    {
        Log.Error(error);
        Error = error.Message;
    }
}
