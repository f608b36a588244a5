using Avalonia.Headless.XUnit;
using Cangming.Game.UI;

namespace Cangming.Game.Tests.UI;

public sealed class ViewManagerTests : IDisposable
{
    private readonly TestFamily family = new();
    private readonly List<string> heard = [];

    public void Dispose() => family.Dispose();

    [AvaloniaFact]
    public void An_open_view_is_closed_and_opened_anew_on_top()
    {
        var views = Show(new First(heard), new Second(heard));
        views.OpenView(nameof(First), "a");
        views.OpenView("second", "b");
        views.OpenView(nameof(First), "c");

        Assert.Equal(["First a?", "First!", "Second b?", "Second!", "First.", "First c?", "First!"], heard);
        Assert.IsType<First>(views.GetOpenedTopView());
        views.OpenOrCloseView(nameof(First), "d");
        Assert.IsType<Second>(views.GetOpenedTopView());
        views.OpenOrCloseView(nameof(First), "e");
        heard.Clear();
        views.CloseAll();
        Assert.Equal(["First.", "Second."], heard);
        Assert.False(views.IsOpenedView());
    }

    [AvaloniaFact]
    public void A_view_that_refuses_stays_closed()
    {
        var views = Show(new First(heard));
        views.OpenView(nameof(First), null);
        Assert.Equal(["First ?"], heard);
        Assert.False(views.IsViewOpened("first"));
    }

    [AvaloniaFact]
    public void An_event_goes_from_the_top_down_to_the_first_view_that_takes_it()
    {
        var views = Show(new First(heard), new Second(heard), new Third(heard));
        views.OpenView(nameof(First), "a");
        views.OpenView(nameof(Second), "b");
        heard.Clear();
        Assert.True(views.SendViewEvent("Second", null));
        Assert.True(views.SendViewEvent("First", null));
        Assert.False(views.SendViewEvent("Third", null));
        Assert.Equal(["Second<Second", "Second<First", "First<First", "Second<Third", "First<Third"], heard);
    }

    private static GameViewManager Show(params GameView[] views)
    {
        GameUI.Instance!.viewRoot.Children.AddRange(views);
        return GameUI.Instance.viewManager;
    }

    private abstract class Probe : GameView
    {
        private readonly List<string> heard;

        protected Probe(List<string> heard) => (this.heard, Name, IsVisible) = (heard, GetType().Name, false);

        public override bool OnBeforeOpen(object? param)
        {
            heard.Add($"{Name} {param}?");
            return param is not null;
        }

        public override void OnOpend() => heard.Add($"{Name}!");

        public override void OnClosed() => heard.Add($"{Name}.");

        public override bool OnViewEvent(string eventType, object? param)
        {
            heard.Add($"{Name}<{eventType}");
            return eventType == Name;
        }
    }

    private sealed class First(List<string> heard) : Probe(heard);

    private sealed class Second(List<string> heard) : Probe(heard);

    private sealed class Third(List<string> heard) : Probe(heard);
}
