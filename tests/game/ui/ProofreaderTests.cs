using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Layout;
using Avalonia.Media;
using Cangming.Engine.Platform;

namespace Cangming.Game.Tests.UI;

public sealed class ProofreaderTests
{
    private const string Long = "一脉灯火，传过千年沧海";

    private static readonly Dictionary<string, Func<Control>> pages = new()
    {
        ["sound"] = () => new StackPanel { Children = { Words(), new RichText { Text = Long }, new Button { Content = Long } } },
        ["scrolled"] = () => new ScrollViewer { Width = 60, Height = 40, Content = new RichText { Text = Long } },
        ["tag"] = () => new RichText { Text = "沧<size=11>海</size>" },
        ["shrunk"] = () => new Viewbox { Width = 100, Child = Words() },
        ["ellipsis"] = () => new TextBlock { Text = Long, Width = 80, TextTrimming = TextTrimming.CharacterEllipsis },
        ["lines"] = () => new TextBlock { Text = Long, Width = 80, TextWrapping = TextWrapping.Wrap, MaxLines = 1 },
        ["narrow"] = () => new Button { Content = Long, Width = 80 },
        ["low"] = () => new Border { Width = 60, Height = 30, Background = Brushes.White, Child = new RichText { Text = Long } },
        ["twice"] = () => new Panel { Children = { Words(), new RichText { Text = Long } } },
        ["covered"] = () => new Panel { Children = { Words(), new Button { Content = "好", HorizontalAlignment = HorizontalAlignment.Stretch, Width = 1280 } } },
    };

    [AvaloniaTheory]
    [InlineData("sound", null)]
    [InlineData("scrolled", null)]
    [InlineData("tag", "small")]
    [InlineData("shrunk", "small")]
    [InlineData("ellipsis", "trimmed")]
    [InlineData("lines", "trimmed")]
    [InlineData("narrow", "beyond")]
    [InlineData("low", "beyond")]
    [InlineData("twice", "overlap")]
    [InlineData("covered", "under a button")]
    public void Each_kind_of_fault_is_found_in_a_window_of_any_size(string page, string? fault)
    {
        var window = WindowTesting.Open(new StackPanel { Children = { pages[page]() } }, 1920, 1080);

        var found = Proofreader.Read(window.Stage);

        Assert.True(fault is null ? found.Count == 0 : found.Exists(it => it.StartsWith(fault)), string.Join('\n', found));
        window.Close();
    }

    private static TextBlock Words() => new() { Text = Long };
}
