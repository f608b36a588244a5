using Avalonia.Controls;
using Avalonia.VisualTree;
using Cangming.Engine.Bundles;
using Cangming.Engine.Platform;
using Cangming.Game.Client;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;

namespace Cangming.Game.Tests.Journeys;

/// <summary>The whole game in a window, as a player finds it.</summary>
internal static class Journey
{
    /// <summary>Starts the game and waits for the start screen.</summary>
    public static async Task<GameWindow> Begin()
    {
        AppInitialization.InitApplication();
        var start = new UpdaterView();
        var window = WindowTesting.Open(start);
        // What an earlier test left open must not cover this one.
        window.Top.Children.Add(new AppGUI());
        start.Start();
        await window.Until(() => window.Find<LoginScene>() is not null);
        return window;
    }

    /// <summary>Empties every save slot, as on a new machine.</summary>
    public static void ForgetFamilies()
    {
        for (var slot = 0; slot < GameApp.SlotCount; slot++)
        {
            GameApp.Instance.ClearRecord(slot);
        }
    }

    /// <summary>Waits for something, and for what is loading to be there.</summary>
    public static Task Until(this Window window, Func<bool> condition) => Frames.Until(
        () => condition() && !ABManager.Instance.IsLoading && window.Find<LoadingView>() is null);

    /// <summary>What is in sight of that kind.</summary>
    public static T? Find<T>(this Window window) where T : Control =>
        window.GetVisualDescendants().OfType<T>().FirstOrDefault(it => it.IsEffectivelyVisible);

    /// <summary>Clicks the button with that text.</summary>
    public static void Click(this Window window, string text)
    {
        // What was just shown has no buttons yet.
        WindowTesting.Draw();
        window.Click(window.GetVisualDescendants().OfType<Button>().First(it => it.IsEffectivelyVisible && it.Content as string == text));
    }

    /// <summary>Reads the message box, if there is one, and says yes to it.</summary>
    public static string? TakeMessage(this Window window)
    {
        WindowTesting.Draw();
        var text = window.Find<MessageBoxView>()?.Get<RichText>("content").Text;
        if (text is not null)
        {
            window.Click(window.Find<MessageBoxView>()!.Get<Button>("okBtn"));
        }

        return text;
    }
}
