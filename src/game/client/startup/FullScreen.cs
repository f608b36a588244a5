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
        GameWindow.Current?.WindowState = IsOn ? WindowState.Normal : WindowState.FullScreen;
        StoredSettings.Instance.SetInt(Setting, IsOn ? 1 : 0);
    }
}
