using System.ComponentModel;
using System.Diagnostics;
using Cangming.Game.Client;

namespace Cangming.Game.CSDK;

/// <summary>A desktop system, whose program can replace itself and start itself anew.</summary>
public class SDKForWindows : SDKForDefault
{
    private const string PackageName = "pc";

    /// <summary>For a new program to show its window. One that takes longer is slow, not broken.</summary>
    private const double MostSecondsToStart = 30;

    private static readonly string programName = typeof(SDKForWindows).Assembly.GetName().Name + (OperatingSystem.IsWindows() ? ".exe" : "");

    private readonly string? exeFileName;

    public SDKForWindows()
    {
        // Now, before an update renames it. The process may be only the host that runs the game.
        var own = Path.Combine(AppContext.BaseDirectory, programName);
        exeFileName = File.Exists(own) ? own : Environment.ProcessPath;
        Log.Info($"exeFileName = {exeFileName}");
    }

    private static EngineCodeInstaller Installer => new(Folders.Program);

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
            Installer.RemoveOldFiles();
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
            Installer.Install(StagingOf(engineCodeVersion));
        }
    }

    /// <summary>The window is there, so this program runs.</summary>
    public override void OnPrivacySuccess() => FrameClock.Guard(Installer.Accept);

    public override void OnGameUpdateFinished() => FrameClock.Guard(Installer.RemoveOldFiles);

    /// <summary>
    /// Completes an installation in which an earlier run was killed, before anything else is done. True when the whole
    /// program was started in the place of this one.
    /// </summary>
    public bool TryResumeInstallation()
    {
        if (exeFileName is null || !Installer.IsHalfway)
        {
            return false;
        }

        FrameClock.Guard(Installer.Resume);
        if (Installer.IsHalfway)
        {
            return false;
        }

        StartAnew(exeFileName);
        return true;
    }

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
                StartAnew(exeFileName);
            });
        }

        Desktop.Quit();
    }

    /// <summary>After an update that does not run, the old program is started.</summary>
    private void StartAnew(string program)
    {
        if (!TryStart(program) && Installer.IsUnproven)
        {
            Installer.PutBack();
            Process.Start(program).Dispose();
        }
    }

    private bool TryStart(string program)
    {
        try
        {
            using var process = Process.Start(program);
            for (var watch = Stopwatch.StartNew(); Installer.IsUnproven && watch.Elapsed.TotalSeconds < MostSecondsToStart;)
            {
                if (process.WaitForExit(50))
                {
                    return false;
                }
            }

            return true;
        }
        catch (Win32Exception error)
        {
            Log.Error(error);
            return false;
        }
    }

    private static string StagingOf(string version) => Folders.InProgram(EngineCodeFileUpdater.StagingPrefix + version);
}
