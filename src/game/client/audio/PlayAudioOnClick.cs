using Avalonia;
using Avalonia.Controls;

namespace Cangming.Game.Client;

/// <summary>Lets buttons sound. Each has the same sound, unless it names its own.</summary>
public static class PlayAudioOnClick
{
    public static readonly AttachedProperty<string> audioNameProperty =
        AvaloniaProperty.RegisterAttached<Button, string>("audioName", typeof(PlayAudioOnClick), "button");

    public static string GetaudioName(Button button) => button.GetValue(audioNameProperty);

    /// <summary>An empty name keeps the button silent.</summary>
    public static void SetaudioName(Button button, string name) => button.SetValue(audioNameProperty, name);

    internal static void Init() =>
        Button.ClickEvent.AddClassHandler<Button>((button, _) => GameAudioManager.Instance.PlayUIAudio(GetaudioName(button)));
}
