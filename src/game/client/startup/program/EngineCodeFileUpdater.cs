using Cangming.Engine.Bundles;
using Cangming.Game.CSDK;

namespace Cangming.Game.Client;

/// <summary>
/// Fetches a newer program and unpacks it into a folder of its own, from which the platform installs it. What came of the
/// package stays among the player's files until it is installed or out of date: it is not fetched twice.
/// </summary>
public sealed class EngineCodeFileUpdater
{
    /// <summary>How the name of that folder begins; the version follows.</summary>
    public const string StagingPrefix = "updateCache";

    private const string PackageExtension = ".program";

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

    /// <summary>The package is on its way, which may take any time.</summary>
    public bool IsDownloading => downloadingProgress is { IsDone: false };

    /// <summary>Of the download, from 0 to 1.</summary>
    public double Progress => downloadingProgress?.Progress ?? 0;

    private static IEnumerable<string> Packages => Directory.EnumerateFiles(Folders.Data, "*" + PackageExtension);

    public static EngineCodeFileUpdater StartNew(string engineCodeVersion)
    {
        var updater = new EngineCodeFileUpdater();
        updater.Init(engineCodeVersion);
        return updater;
    }

    /// <summary>Deletes what was fetched of programs, but for the package of that digest.</summary>
    public static void DeletePackagesExcept(string digest)
    {
        foreach (var path in Packages.Where(path => Path.GetFileNameWithoutExtension(path) != digest))
        {
            SafeFile.Delete(path);
        }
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
            new EngineCodeInstaller(Folders.Program).ExpectPlace(Packages.Sum(path => new FileInfo(path).Length));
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

    /// <summary>Leaves the rest of the package for another run.</summary>
    public void StopDownloadFile() => downloadingProgress?.Cancel();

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
            Digest = Checked(await WebRequest.GetAsync(Path.ChangeExtension(downloadEngineCodeFileUrl, ".md5"), WebLimits.SmallFile)).Text.Trim().ToLowerInvariant();
            if (!PackageDigest.IsDigest(Digest))
            {
                throw new InvalidDataException("校验码不对。");
            }

            if (Digest == InstalledDigest)
            {
                throw new InvalidDataException("更新服务给的，还是上次装过、没能用上的那一份。");
            }

            DeletePackagesExcept(Digest);
            var package = Path.Combine(Folders.Data, Digest + PackageExtension);
            if (!await Task.Run(() => File.Exists(package) && BundleFile.IsNamedByDigest(package, Digest)))
            {
                await DownloadPackage(package);
            }

            // A whole program takes seconds to unpack.
            await Task.Run(() => SaveEngineCode(package));
            IsFinished = true;
        }
        catch (Exception error)
        {
            Fail(error);
        }
    }

    private async Task DownloadPackage(string package)
    {
        var answer = new TaskCompletionSource<WebRequest>();
        downloadingProgress = WebRequest.GetFile(downloadEngineCodeFileUrl, package, answer.SetResult, limits);
        var request = await answer.Task;
        if (request.Result == WebResult.DataProcessingError || !request.WasPrivate)
        {
            SafeFile.Delete(package);
        }

        Checked(request);
    }

    private void SaveEngineCode(string packageFile)
    {
        var engineCodeFileData = File.ReadAllBytes(packageFile);
        if (!PackageDigest.Matches(engineCodeFileData, Digest))
        {
            SafeFile.Delete(packageFile);
            throw new InvalidDataException("更新包与校验码对不上。");
        }

        var package = new ConfigFileUnpack(engineCodeFileData);
        var names = package.GetFileList();
        foreach (var (name, path) in names.Zip(EngineCodeNames.ToPaths(engineCodeFileSaveDirectory, names)))
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            SafeFile.Write(path, package.TryGetFileBytes(name)!);
        }
    }

    private void Fail(Exception error)
    {
        Log.Error(error);
        Error = error.Message;
    }
}
