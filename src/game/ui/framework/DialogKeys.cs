using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.VisualTree;
using Cangming.Game.Client;
using Cangming.Game.UI.Views;

namespace Cangming.Game.UI;

/// <summary>Escape does what the close button of the topmost thing does. Enter and Space say yes to a message.</summary>
public static class DialogKeys
{
    public static void Listen(Window window)
    {
        // A key that is held comes again and again: it must not answer the next box as well.
        var held = new HashSet<Key>();
        var isRepeated = false;
        window.AddHandler(InputElement.KeyDownEvent, (_, e) => isRepeated = !held.Add(e.Key), RoutingStrategies.Tunnel, handledEventsToo: true);
        window.AddHandler(InputElement.KeyUpEvent, (_, e) => held.Remove(e.Key), RoutingStrategies.Tunnel, handledEventsToo: true);
        window.Deactivated += (_, _) => held.Clear();
        window.KeyDown += (_, e) =>
        {
            if (e.Handled)
            {
                return;
            }

            e.Handled = e.Key switch
            {
                Key.Escape => CloseTopmost(),
                Key.Enter or Key.Space => !isRepeated && Confirm(),
                _ => false,
            };
        };
    }

    /// <summary>Something lies over all that could be closed or answered.</summary>
    private static bool IsBusy => GameWindow.Current?.Top.Children.OfType<AdvertCard>().Any() == true
        || AppGUI.Instance is { WaitingView.IsVisible: true } or { DefaultLoadingView.IsVisible: true } or { FadeLoadingView.IsVisible: true };

    /// <summary>The message that waits for an answer. The first screen has a box of its own.</summary>
    private static MessageBoxView? Message =>
        GameWindow.Current?.GetVisualDescendants().OfType<MessageBoxView>().LastOrDefault(it => it.IsVisible);

    private static bool Confirm()
    {
        if (IsBusy || Message is not { } box)
        {
            return false;
        }

        box.Confirm();
        return true;
    }

    private static bool CloseTopmost()
    {
        if (IsBusy)
        {
            return true;
        }

        if (Message is { } box)
        {
            box.Escape();
            return true;
        }

        if (AppGUI.Instance is { } app)
        {
            switch (app)
            {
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
