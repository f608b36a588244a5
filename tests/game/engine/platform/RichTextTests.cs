using Avalonia;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Threading;
using Cangming.Engine.Platform;

namespace Cangming.Game.Tests.Platform;

public class RichTextTests
{
    [Theory]
    [InlineData("<color=#D2691E>赤<size=30>大", "赤大")]
    [InlineData("<link=actor:7>林清月</link>来了", "林清月来了")]
    [InlineData("第3年<indent=110/>立派", "第3年立派")]
    [InlineData("三 < 五 > 二<b>", "三 < 五 > 二<b>")]
    [InlineData("<color=#12", "<color=#12")]
    public void Tags_vanish_and_everything_else_is_text(string text, string plain) =>
        Assert.Equal(plain, new RichTextParser(text, 18).Text);

    [Theory]
    [InlineData("<link=openui ShopView>")]
    [InlineData("&lt;&amp;")]
    public void An_escaped_name_is_shown_as_it_was_typed(string name) =>
        Assert.Equal(name, new RichTextParser(RichText.Escape(name), 18).Text);

    [AvaloniaFact]
    public void The_pointer_finds_a_link_in_every_line_that_it_wraps_over()
    {
        var text = new RichText
        {
            Text = "近日<link=actor:7>" + new string('林', 30) + "</link>出海",
            Width = 200,
            FontSize = 20,
            VerticalAlignment = VerticalAlignment.Top,
            HorizontalAlignment = HorizontalAlignment.Left,
        };
        List<string> clicked = [];
        text.LinkClicked += clicked.Add;
        var window = WindowTesting.Open(text);

        Click(10);
        Assert.Empty(clicked);
        Click(100);
        Click(100, line: 1);
        Assert.Equal(["actor:7", "actor:7"], clicked);
        window.Close();

        void Click(double x, int line = 0)
        {
            var point = new Point(x, (line + 0.5) * text.Bounds.Height / 4);
            window.MouseDown(point, MouseButton.Left);
            window.MouseUp(point, MouseButton.Left);
            Dispatcher.UIThread.RunJobs();
        }
    }

    [AvaloniaFact]
    public void Text_after_an_indent_goes_on_in_the_same_line_and_stays_set_in()
    {
        var layout = new RichTextLayout("第12年<indent=110/>" + new string('云', 20), 20, Brushes.Black, 310);

        Assert.Equal(310, layout.Size.Width, 1.0);
        Assert.Equal(2 * new RichTextLayout("云", 20, Brushes.Black).Size.Height, layout.Size.Height, 0.5);
    }
}
