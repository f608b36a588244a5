using Avalonia.Controls;
using Avalonia.Media;

namespace Cangming.Game;

/// <summary>The one window of the game. Everything in it is laid out 720 units high and scaled to fit.</summary>
public sealed class GameWindow : Window
{
    public GameWindow(params IEnumerable<Control> views)
    {
        Title = "沧溟世家";
        Width = 1280;
        Height = DesignScale.Height;
        MinWidth = 960;
        MinHeight = 540;
        WindowStartupLocation = WindowStartupLocation.CenterScreen;
        Background = Brushes.Black;

        // Coloured edges of letters look wrong wherever something moves or fades.
        TextOptions.SetTextRenderingMode(this, TextRenderingMode.Antialias);
        Stage.SetValue(LiveControl.IsActiveProperty, true);
        Stage.Children.AddRange(views);
        Content = new DesignScale { Child = Stage };
    }

    /// <summary>Holds map and views, the topmost last.</summary>
    public Panel Stage { get; } = new();

    protected override void OnClosed(EventArgs e)
    {
        base.OnClosed(e);
        Stage.ClearValue(LiveControl.IsActiveProperty);
    }
}
