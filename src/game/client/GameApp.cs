using System.Net.NetworkInformation;
using Cangming.World;
using tovu.CoreModule.Network;

namespace Cangming.Game.Client;

/// <summary>
/// The window's side of the game: owns the running world and the pipe to it, asks it for things and hands out what it
/// tells. All on the window's thread, unless said.
/// </summary>
public sealed partial class GameApp
{
    public static GameApp Instance { get; } = new();

    private string? macAddr;

    private GameApp()
    {
        InitSaveWorldDataPath();
        FrameClock.FixedUpdate += FixedUpdate;
    }

    /// <summary>The running world, or none.</summary>
    public GSWorld? CustomGSWorld { get; private set; }

    public void DoInit()
    {
        Packet.ChangePoolCapacity(1024);
        FrameClock.Update -= KeepFrameRate;
        FrameClock.Update += KeepFrameRate;
        Log.Info($"GameApp Init unlockDifficulty={DifficultyManager.Instance.unlockDifficulty}");
    }

    /// <summary>Lets the window's thread do something, from any thread; one action a step.</summary>
    public void RunInMainThread(Action action) => callInMainThread.Enqueue(action);

    /// <summary>The address of the first network card that has one, or "". That of the machine to itself is all zeros.</summary>
    public string GetMacAddr() => macAddr ??= NetworkInterface.GetAllNetworkInterfaces()
        .Select(it => it.GetPhysicalAddress().ToString())
        .FirstOrDefault(it => it.Trim('0').Length > 0) ?? "";

    /// <summary>Tells the makers of a fault. Nobody waits for an answer.</summary>
    public void ReportClientError(string errorContent) => AccountService.ReportClientError(errorContent);

    // Every frame, since the console may change it.
    private static void KeepFrameRate() => FrameClock.TargetFrameRate = GAMECFG.Instance.clientFps;
}
