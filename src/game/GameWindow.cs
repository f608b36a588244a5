using Avalonia.Controls;
using Avalonia.Media;
using Cangming.Game.Client;
using Cangming.Game.UI;

namespace Cangming.Game;

/// <summary>The one window of the game. Everything in it is laid out in design units and scaled to fit.</summary>
public sealed class GameWindow : Window
{
    private bool mayClose;

    public GameWindow(params IEnumerable<Control> views)
    {
        Title = "沧溟世家";
        Width = DesignScale.Width;
        Height = DesignScale.Height;
        MinWidth = 960;
        MinHeight = 540;
        WindowStartupLocation = WindowStartupLocation.CenterScreen;
        Background = Brushes.Black;

        // Coloured edges of letters look wrong wherever something moves or fades.
        TextOptions.SetTextRenderingMode(this, TextRenderingMode.Antialias);
        Stage.SetValue(LiveControl.IsActiveProperty, true);
        Stage.Children.AddRange([Scene, Interface, Top]);
        Scene.Children.AddRange(views);
        Content = new DesignScale { Child = Stage };
        Current = this;
        EscapeKey.Listen(this);
        PressGuard.Listen(this);
    }

    /// <summary>The window that was opened last.</summary>
    public static GameWindow? Current { get; private set; }

    public Panel Stage { get; } = new();

    /// <summary>Holds the start screen or the map.</summary>
    public Panel Scene { get; } = new();

    /// <summary>Holds what belongs to a running world: the bar of buttons, and views, the topmost last.</summary>
    public Panel Interface { get; } = new();

    /// <summary>Holds message boxes and loading screens, above everything.</summary>
    public Panel Top { get; } = new();

    /// <summary>The running world is saved first. If that fails, the player decides.</summary>
    protected override void OnClosing(WindowClosingEventArgs e)
    {
        base.OnClosing(e);
        if (!mayClose && !GameApp.Instance.TrySaveAndQuit(LeaveAnyway))
        {
            e.Cancel = true;
        }
    }

    private void LeaveAnyway()
    {
        mayClose = true;
        Close();
    }

    protected override void OnClosed(EventArgs e)
    {
        base.OnClosed(e);
        Stage.ClearValue(LiveControl.IsActiveProperty);
        if (Current == this)
        {
            Current = null;
        }
    }
}
