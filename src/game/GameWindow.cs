using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Platform;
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
        Icon = new WindowIcon(AssetLoader.Open(new Uri("avares://cangming/cangming.ico")));
        Width = DesignScale.Width;
        Height = DesignScale.Height;
        MinWidth = 640;
        MinHeight = 360;
        FitScreen();
        Background = Brushes.Black;

        // Coloured edges of letters look wrong wherever something moves or fades.
        TextOptions.SetTextRenderingMode(this, TextRenderingMode.Antialias);
        Stage.SetValue(LiveControl.IsActiveProperty, true);
        Stage.Children.AddRange([Scene, Interface, Top]);
        Scene.Children.AddRange(views);
        Content = new DesignScale { Child = Stage };
        Current = this;
        DialogKeys.Listen(this);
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

    /// <summary>Makes the window no larger than the screen has room for beside its bars, and puts it in the middle.</summary>
    public void FitScreen()
    {
        // Under X11 no screen need be the primary one.
        if ((Screens.Primary ?? Screens.All.FirstOrDefault()) is not { } screen)
        {
            return;
        }

        // The system tells how large its frame is only when the window is there.
        var frame = new Size(16, 40);
        var room = screen.WorkingArea.Size.ToSize(screen.Scaling) - frame;
        (Width, Height) = (Math.Min(Width, room.Width), Math.Min(Height, room.Height));
        var whole = new PixelRect(PixelSize.FromSize(new Size(Width, Height) + frame, screen.Scaling));
        WindowStartupLocation = WindowStartupLocation.Manual;
        Position = screen.WorkingArea.CenterRect(whole).Position;
    }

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
