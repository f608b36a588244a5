using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Cangming.Game.Client;
using Cangming.Game.UI.Views;

namespace Cangming.Game.Tests;

public class GameWindowTests
{
    [AvaloniaFact]
    public void The_player_leaves_from_the_title()
    {
        var title = new TitleView();
        var window = WindowTesting.Open(title);
        var closed = false;
        window.Closed += (_, _) => closed = true;
        window.SavePicture(nameof(TitleView));

        window.Click(title.Get<Button>("Quit"));

        Assert.True(closed);
    }

    [AvaloniaTheory]
    [InlineData(1280, 720, 1280)]
    [InlineData(2560, 1080, 1707)]
    [InlineData(1024, 768, 960)]
    public void A_view_is_always_720_units_high(double width, double height, double viewWidth)
    {
        var view = new Panel();
        var window = WindowTesting.Open(view, width, height);

        Assert.Equal(720, view.Bounds.Height, 0.5);
        Assert.Equal(viewWidth, view.Bounds.Width, 0.5);
        var corner = view.TranslatePoint(new Point(view.Bounds.Width, 720), window)!.Value;
        Assert.Equal(width, corner.X, 1.0);
        Assert.Equal(height, corner.Y, 1.0);
        window.Close();
    }

    [AvaloniaFact]
    public void The_game_fills_the_screen_again_at_the_next_start()
    {
        var window = WindowTesting.Open(new Panel());
        FullScreen.Toggle();
        window.Close();

        var next = WindowTesting.Open(new Panel());
        FullScreen.Restore();
        Assert.Equal(WindowState.FullScreen, next.WindowState);
        FullScreen.Toggle();
        Assert.Equal(WindowState.Normal, next.WindowState);
        next.Close();
    }
}
