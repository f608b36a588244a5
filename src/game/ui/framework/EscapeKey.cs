using Avalonia.Controls;
using Avalonia.Input;
using Cangming.Game.Client;
using Cangming.Game.UI.Views;

namespace Cangming.Game.UI;

/// <summary>Escape does what the close button of the topmost thing does.</summary>
public static class EscapeKey
{
    public static void Listen(Window window) => window.KeyDown += (_, e) =>
    {
        if (e.Key == Key.Escape && !e.Handled)
        {
            e.Handled = CloseTopmost();
        }
    };

    private static bool CloseTopmost()
    {
        // It lies over whatever would be closed.
        if (GameWindow.Current?.Top.Children.OfType<AdvertCard>().Any() == true)
        {
            return true;
        }

        if (AppGUI.Instance is { } app)
        {
            switch (app)
            {
                case { WaitingView.IsVisible: true } or { DefaultLoadingView.IsVisible: true } or { FadeLoadingView.IsVisible: true }:
                    return true;
                case { MessageBoxView.IsVisible: true }:
                    app.MessageBoxView.Escape();
                    return true;
                case { MessageInputBoxView.IsVisible: true }:
                    app.MessageInputBoxView.OnCancellicked();
                    return true;
                case { DescView.IsVisible: true }:
                    app.DescView.IsVisible = false;
                    return true;
            }
        }

        return GameUI.Instance is { forceGuidancePanel.IsLeading: true } || GameUI.Instance?.CloseTopmost() == true || LoginScene.Current?.GoBack() == true;
    }
}
