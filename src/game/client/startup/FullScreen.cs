using Avalonia.Controls;

namespace Cangming.Game.Client;

/// <summary>Whether the game fills the screen. It is remembered.</summary>
public static class FullScreen
{
    private const string Setting = "FullScreen";

    public static bool IsOn => GameWindow.Current?.WindowState == WindowState.FullScreen;

    public static void Restore()
    {
        if (StoredSettings.Instance.GetInt(Setting) == 1)
        {
            Toggle();
        }
    }

    /// <summary>Fills the screen, or goes back to the window as it was.</summary>
    public static void Toggle()
    {
        // Under X11 the window keeps its old state until the screen has changed.
        var isWanted = !IsOn;
        GameWindow.Current?.WindowState = isWanted ? WindowState.FullScreen : WindowState.Normal;
        StoredSettings.Instance.SetInt(Setting, isWanted ? 1 : 0);
    }
}
