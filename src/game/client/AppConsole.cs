using System.Text.RegularExpressions;
using Cangming.Engine.Bundles;
using Cangming.Game.Display;
using Cangming.Game.UI;

namespace Cangming.Game.Client;

/// <summary>A developer's commands, such as "/setcfg clientFps 60". Never feed it anything but what was typed.</summary>
public sealed partial class AppConsole : Singleton<AppConsole>
{
    [GeneratedRegex(@"^/(?<cmdType>(\w+))\s+(?<cmdArgs>(.*))$")]
    private static partial Regex cmdMatch { get; }

    [GeneratedRegex(@"^(?<var>(\w+))\s+(?<val>(.*))$")]
    private static partial Regex cfgArgsMatch { get; }

    /// <summary>Carries out each line on the window's thread, until there are no more.</summary>
    public void Listen(TextReader input) => new Thread(() => FrameClock.Guard(() =>
    {
        while (input.ReadLine() is { } line)
        {
            MainThread.Run(() => SendCommand(line));
        }
    }))
    { IsBackground = true, Name = "console" }.Start();

    public bool TryParseCommand(string cmdStr, out string cmdType, out string cmdArgs)
    {
        var match = cmdMatch.Match(cmdStr);
        (cmdType, cmdArgs) = (match.Groups["cmdType"].Value, match.Groups["cmdArgs"].Value);
        return match.Success;
    }

    /// <summary>False when it is no command.</summary>
    public bool SendCommand(string cmd)
    {
        if (!TryParseCommand(cmd, out var cmdType, out var cmdArgs))
        {
            return false;
        }

        switch (cmdType)
        {
            case "loadscene":
                LoadScene(cmdArgs);
                return true;
            case "openui":
                if (!string.IsNullOrWhiteSpace(cmdArgs))
                {
                    GameUI.OpenView(cmdArgs);
                }

                return true;
            case "setcfg":
                OnSetcfgCommand(cmdArgs);
                return true;
            default:
                return cmdType == "gm";
        }
    }

    public void OnSetcfgCommand(string cmdArgs)
    {
        if (cfgArgsMatch.Match(cmdArgs) is { Success: true } match && GAMECFG.Set(match.Groups["var"].Value, match.Groups["val"].Value) is { } error)
        {
            ShowMessageInChatView("设置失败:" + error);
        }
    }

    /// <summary>The window has no place for the console's answers; the log has.</summary>
    public void ShowMessageInChatView(string str) => Log.Warning(str);

    private void LoadScene(string name)
    {
        // The scene of a world is empty without its map, and the world would run on unheard.
        if (AppGUI.Instance is null || int.TryParse(name, out _) || !ABManager.Instance.ExistAB("scenes/" + name))
        {
            ShowMessageInChatView($"can't load scene [{name}]");
        }
        else if (GameApp.Instance.TrySaveAndLeave(Load))
        {
            Load();
        }

        void Load() => AppGUI.Instance.FadeLoadingView.StartLoadingTask(new AssetBundleSceneLoader(name));
    }
}
