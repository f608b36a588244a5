using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.Media;
using Cangming.Engine.Platform;
using Cangming.Game.UI;

namespace Cangming.Game.Tests.UI;

public sealed class SmallWidgetTests : IDisposable
{
    private static readonly Point middle = new(640, 360);

    private readonly Panel page = new();
    private readonly GameWindow window;

    public SmallWidgetTests() => window = WindowTesting.Open(page);

    public void Dispose() => window.Close();

    [AvaloniaTheory]
    [InlineData(0, "00:00:00")]
    [InlineData(-5, "00:00:00")]
    [InlineData(61.5, "00:01:01")]
    [InlineData(360005.5, "100:00:05")]
    public void A_countdown_shows_at_once_and_stops_at_zero(double seconds, string text)
    {
        var clock = Show(new Countdown { lastTime = seconds });
        Pass(0.125);
        Assert.Equal(text, clock.showText.Text);
    }

    [AvaloniaFact]
    public void Captions_follow_their_slider()
    {
        var slider = new Slider { Maximum = 10 };
        var (number, choice) = (new SliderBindingText { bindSlider = slider, stringFormat = "{0}" }, new SliderBindingText2 { bindSlider = slider, stringOptions = ["近", "中", "远"] });
        Assert.Equal(["2.5近", "3中", "7中", "7.5远"], new[] { 2.5, 3, 7, 7.5 }.Select(value =>
        {
            slider.Value = value;
            return number.Text + choice.Text;
        }));
    }

    [AvaloniaTheory]
    [InlineData(100, 0)]
    [InlineData(120, 1)]
    [InlineData(330, 2)]
    public void A_dragged_page_comes_to_rest_on_the_nearest(double dragged, int target)
    {
        var scroll = new ScrollViewer { HorizontalScrollBarVisibility = ScrollBarVisibility.Hidden, Content = new Border { Width = 600 } };
        var pages = Show(new CustomScrollPageView { Width = 200, Content = scroll, btnPageBack = new(), btnPageNext = new() });
        pages.SetHorizontalPagePositon(3);
        window.Drag(middle, middle - new Point(dragged, 0));
        Pass(2);
        Assert.Equal((200 * target, target > 0, target < 2), (scroll.Offset.X, pages.btnPageBack!.IsVisible, pages.btnPageNext!.IsVisible));
        pages.OnPageNext();
        Pass(2);
        Assert.Equal(200 * Math.Min(target + 1, 2), scroll.Offset.X);
    }

    [AvaloniaTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void Opening_an_item_closes_the_other_unless_several_may_be_open(bool several)
    {
        ExpandableItem[] items = [new() { Height = 40, expandItem = new Border() }, new() { Height = 40, expandItem = new Border { IsVisible = false } }];
        Show(new ExpandableContainer { allowMultiExpand = several, Children = { items[0], items[1] } });
        window.Click(items[1]);
        Assert.Equal([several, true], items.Select(it => it.IsExpanded));
        window.Click(items[1]);
        Assert.Equal([several, false], items.Select(it => it.IsExpanded));
    }

    [AvaloniaTheory]
    [InlineData("released", 5)]
    [InlineData("hidden", 4)]
    [InlineData("disabled", 4)]
    public void A_held_button_repeats_until_it_is(string end, int expected)
    {
        var (button, clicks) = (Show(new AddTimesButton { Content = "加", HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Center }), 0);
        button.Click += (_, _) => clicks++;
        window.MouseDown(window.MiddleOf(button), MouseButton.Left);
        Pass(0.375);
        Assert.Equal(0, clicks);
        Pass(0.5);
        (page.IsVisible, button.IsEnabled) = (end != "hidden", end != "disabled");
        if (end == "released")
        {
            window.MouseUp(window.MiddleOf(button), MouseButton.Left);
        }

        Pass(0.125);
        (page.IsVisible, button.IsEnabled) = (true, true);
        Pass(1);
        Assert.Equal(expected, clicks);
    }

    [AvaloniaFact]
    public void A_picture_button_lets_the_pointer_through_its_air()
    {
        var image = new SpriteImage { Sprite = TestPictures.Columns(30, 10, Color.FromArgb(20, 0, 0, 0), Color.FromArgb(40, 0, 0, 0), Colors.Red), Width = 300 };
        var (button, clicks) = (new Button { Content = image, HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Center }, 0);
        button.Click += (_, _) => clicks++;
        Show(new ImageSetAlphaHitTest { Child = button });
        Assert.Equal([1, 1, 2], new[] { 0, -100, 100 }.Select(x =>
        {
            window.Click(window.MiddleOf(image) + new Point(x, 0));
            return clicks;
        }));
    }

    [AvaloniaFact]
    public void A_mask_shades_all_but_its_first_three_openings()
    {
        page.Background = Brushes.White;
        var mask = Show(new UIAreaMask { Color = Colors.Blue, Margin = new Thickness(100, 0, 0, 20), IsVisible = false });
        Assert.Equal("ooo.", Open(100, 200, 300, 400));
        mask.Clear();
        Assert.Equal("o...", Open(100));
        Assert.Equal("...o", Open(400));
        Open();
        Assert.False(mask.IsVisible);
        Assert.True(UIAreaMask.IsSimilarityArea(new(0, 5, 0, 9), new(0, 5, 1, 9)));

        string Open(params int[] places)
        {
            mask.Begin();
            Array.ForEach(places, x => mask.Push(x, 100, 30));
            mask.Finish();
            return string.Concat(new[] { 200, 300, 400, 500 }.Select(x => window.ColourAt(new Point(x, 600)) == Colors.White ? 'o' : '.'));
        }
    }

    [AvaloniaFact]
    public void A_sliced_mask_keeps_the_middle_of_its_picture_for_the_opening()
    {
        var picture = TestPictures.Columns(30, 30, Colors.Red, Colors.Lime, Colors.Blue) with { Border = new Thickness(10) };
        var mask = Show(new UIAreaMaskImage { m_Sprite = picture, Color = Colors.White });
        Assert.Equal(Colors.Black, window.ColourAt(middle));
        mask.Push(-400, 0, 50);
        mask.Finish();
        Assert.Equal([Colors.Red, Colors.Lime, Colors.Blue, Colors.Blue], new[] { 1, 240, 500, 1278 }.Select(x => window.ColourAt(new Point(x, 360))));

        // An opening larger than the mask is drawn whole.
        (mask.Width, mask.Height) = (40, 40);
        mask.Push(0, 0, 200);
        mask.Finish();
        Assert.Equal([Colors.Lime, Colors.Lime, Colors.Black], new[] { 480, 800, 860 }.Select(x => window.ColourAt(new Point(x, 360))));
    }

    private static void Pass(double seconds)
    {
        for (var time = 0.0; time < seconds; time += 0.125)
        {
            FrameClock.Advance(0.125);
            Avalonia.Threading.Dispatcher.UIThread.RunJobs();
        }
    }

    private T Show<T>(T control) where T : Control
    {
        page.Children.Add(control);
        WindowTesting.Draw();
        return control;
    }
}
