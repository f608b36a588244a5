using Cangming.Game.CSDK;

namespace Cangming.Game.Client;

/// <summary>Fetches a newer program and unpacks it into a folder of its own, from which the platform installs it.</summary>
public sealed class EngineCodeFileUpdater
{
    /// <summary>How the name of that folder begins; the version follows.</summary>
    public const string StagingPrefix = "updateCache";

    private const long LargestProgram = 2L << 30;

    private static readonly WebLimits limits = new() { MostBytes = 512 << 20 };

    private WebRequest? downloadingProgress;

    public string remoteEngineCodeFileName { get; private set; } = "";

    public string engineCodeFileSaveDirectory { get; private set; } = "";

    public string downloadEngineCodeFileUrl { get; private set; } = "";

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
            downloadingProgress ??= WebRequest.Get(downloadEngineCodeFileUrl, OnDownloaded, limits);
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

    private async void OnDownloaded(WebRequest request)
    {
        try
        {
            var package = Checked(request).Data;
            var digest = Checked(await WebRequest.GetAsync(Path.ChangeExtension(downloadEngineCodeFileUrl, ".md5"))).Text;

            // A whole program takes seconds to unpack.
            await Task.Run(() => SaveEngineCode(package, digest));
            IsFinished = true;
        }
        catch (Exception error)
        {
            Fail(error);
        }
    }

    private void SaveEngineCode(byte[] engineCodeFileData, string digest)
    {
        if (!PackageDigest.Matches(engineCodeFileData, digest))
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
