using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Cangming.Engine.Platform;

namespace Cangming.Game.Tests.Platform;

public class LiveControlTests
{
    [AvaloniaFact]
    public void A_panel_hears_of_everything_that_hides_it()
    {
        var inner = new Probe();
        var outer = new Probe { Content = new Border { Child = inner } };
        var window = WindowTesting.Open(outer);
        Assert.Equal(["on"], inner.Heard);

        outer.IsVisible = false;
        inner.IsVisible = false;
        outer.IsVisible = true;
        Assert.Equal(["on", "off"], inner.Heard);
        inner.IsVisible = true;
        Assert.Equal(["on", "off", "on"], inner.Heard);

        window.Scene.Children.Clear();
        window.Scene.Children.Add(outer);
        window.Close();
        Assert.Equal(["on", "off", "on", "off", "on", "off"], inner.Heard);
    }

    [AvaloniaFact]
    public void Only_what_is_in_sight_gets_frames()
    {
        var probe = new Probe(needsFrames: true);
        var window = WindowTesting.Open(probe);
        FrameClock.Advance(0.02);
        probe.IsVisible = false;
        FrameClock.Advance(0.02);

        Assert.Equal(["on", "frame", "off"], probe.Heard);
        window.Close();
    }

    private sealed class Probe : LiveControl
    {
        public Probe(bool needsFrames = false) => NeedsFrames = needsFrames;

        public List<string> Heard { get; } = [];

        protected override void OnEnable() => Heard.Add("on");

        protected override void OnDisable() => Heard.Add("off");

        protected override void OnFrame() => Heard.Add("frame");
    }
}
