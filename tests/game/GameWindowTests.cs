/*
 * Checks how GameWindow scales its view, fits the screen and carries full screen over to the next
 * window. The tests open real windows on the headless platform, so sizes are those after layout.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Cangming.Game.Client;

namespace Cangming.Game.Tests;

public class GameWindowTests
{
    /// <summary>
    /// The scale is the smaller of width / 1280 and height / 720, and the view gets the window's
    /// size divided by it. For 2560 by 1080 that is 1.5, giving about 1707 by 720; for 1024 by 768
    /// it is 0.8, giving 1280 by 960.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(1280, 720, 1280, 720)]
    [InlineData(2560, 1080, 1707, 720)]
    [InlineData(1024, 768, 1280, 960)]
    public void A_view_always_has_room_for_1280_by_720_units(double width, double height, double viewWidth, double viewHeight)
    {
        var view = new Panel();
        var window = WindowTesting.Open(view, width, height);

        Assert.Equal(viewHeight, view.Bounds.Height, 0.5);
        Assert.Equal(viewWidth, view.Bounds.Width, 0.5);
        var corner = view.TranslatePoint(new Point(view.Bounds.Width, viewHeight), window)!.Value;
        Assert.Equal(width, corner.X, 1.0);
        Assert.Equal(height, corner.Y, 1.0);
        window.Close();
    }

    [AvaloniaFact]
    public void The_window_starts_no_larger_than_the_screen()
    {
        var window = new GameWindow { Width = 9000, Height = 700 };
        window.FitScreen();
        Assert.InRange(window.Width, 960, window.Screens.All[0].WorkingArea.Width - 1);
        Assert.Equal(700, window.Height);
        Assert.True(window.Position is { X: >= 0, Y: > 0 });
    }

    [AvaloniaTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_game_fills_the_screen_again_at_the_next_start(bool isLate)
    {
        var window = WindowTesting.Open(new Panel());
        if (isLate)
        {
            // As under X11, where the screen changes some time after it was asked to.
            window.PropertyChanged += (_, e) => window.WindowState = e.Property == Window.WindowStateProperty ? WindowState.Normal : window.WindowState;
        }

        FullScreen.Toggle();
        window.Close();

        // In the late case the first window was already back to Normal when it closed, so Restore
        // must rely on what the player chose, not on the window's last state.
        var next = WindowTesting.Open(new Panel());
        FullScreen.Restore();
        Assert.Equal(WindowState.FullScreen, next.WindowState);
        FullScreen.Toggle();
        Assert.Equal(WindowState.Normal, next.WindowState);
        next.Close();
    }
}
