using System.Diagnostics;
using Cangming.Game.Client;

namespace Cangming.Game.CSDK;

/// <summary>A desktop system, whose program can replace itself and start itself anew.</summary>
public class SDKForWindows : SDKForDefault
{
    private const string PackageName = "pc";

    private static readonly string programName = typeof(SDKForWindows).Assembly.GetName().Name + (OperatingSystem.IsWindows() ? ".exe" : "");

    private readonly string? exeFileName;

    public SDKForWindows()
    {
        // Now, before an update renames it. The process may be only the host that runs the game.
        var own = Path.Combine(AppContext.BaseDirectory, programName);
        exeFileName = File.Exists(own) ? own : Environment.ProcessPath;
        Log.Info($"exeFileName = {exeFileName}");
    }

    /// <summary>Code and content lie in one folder, as a release lays them.</summary>
    private static bool IsPacked => File.Exists(Folders.InProgram(programName));

    /// <summary>A digest proves only that a package is whole; who sent it is known only over a private line.</summary>
    public override string? GetEngineCodeUpdateFilePath(string engineCodeVersion)
    {
        if (!IsPacked || !GameVersion.IsNewer(engineCodeVersion)
            || !WebRequest.IsPrivate(AppConfig.Instance.LoginAddr) || !WebRequest.IsPrivate(AppConfig.Instance.UpdateConfigURL))
        {
            return null;
        }

        try
        {
            return Path.Combine(Directory.CreateDirectory(StagingOf(engineCodeVersion)).FullName, PackageName);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error(error);
            return null;
        }
    }

    /// <summary>Throws when the installation failed and was undone.</summary>
    public override void OnEngineCodeUpdateFinished(string engineCodeVersion)
    {
        if (GameVersion.IsNewer(engineCodeVersion) && Directory.Exists(StagingOf(engineCodeVersion)))
        {
            new EngineCodeInstaller(Folders.Program).Install(StagingOf(engineCodeVersion));
        }
    }

    public override void OnGameUpdateFinished() => FrameClock.Guard(new EngineCodeInstaller(Folders.Program).RemoveOldFiles);

    public override void RestartApp()
    {
        if (exeFileName is not null)
        {
            // Only when this one is done with the player's files.
            AppDomain.CurrentDomain.ProcessExit += (_, _) => FrameClock.Guard(() =>
            {
                StoredSettings.Instance.Save();
                Log.Close();
                DataLock.Release();
                Process.Start(exeFileName).Dispose();
            });
        }

        Desktop.Quit();
    }

    private static string StagingOf(string version) => Folders.InProgram(EngineCodeFileUpdater.StagingPrefix + version);
}
