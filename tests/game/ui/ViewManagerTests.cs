using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Cangming.Engine.Bundles;
using Cangming.Engine.Platform;
using Cangming.Game.Client;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using vrel.game.quest;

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

    // A plain LiveControl with a listener's interface would never hear a word. The family's line at the top enters itself.
    [AvaloniaFact]
    public void Whatever_wants_to_hear_of_the_caches_does() => Assert.Equal(
        [nameof(GameMainUI)],
        from type in typeof(GameUI).Assembly.GetTypes()
        where type.IsSubclassOf(typeof(LiveControl)) && !type.IsSubclassOf(typeof(ListeningControl))
        where type.GetInterfaces().Any(it => it.DeclaringType == typeof(DataPool) || it.DeclaringType == typeof(DataCache))
        select type.Name);

    // It is asked in every frame.
    [AvaloniaFact]
    public void Finding_the_topmost_view_costs_nothing_however_much_the_views_hold()
    {
        var full = new StackPanel();
        full.Children.AddRange(Enumerable.Range(0, 500).Select(_ => new Border()));
        var views = Show(new First(heard) { Content = full }, new Second(heard));
        views.OpenView(nameof(First), "a");
        Assert.IsType<First>(views.GetOpenedTopView());
        var before = GC.GetAllocatedBytesForCurrentThread();
        views.GetOpenedTopView();
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1000);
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

    [AvaloniaTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_new_view_does_not_wake_before_it_has_its_parameter(bool isPrepared)
    {
        var views = GameUI.Instance!.viewManager;
        var woken = 0;
        using var watch = LiveControl.IsActiveProperty.Changed.AddClassHandler<QuestView>((_, change) => woken += change.NewValue is true ? 1 : 0);
        if (isPrepared)
        {
            var isDone = false;
            views.Prepare(nameof(QuestView), () => isDone = true);
            TestFamily.Until(() => isDone);
        }

        views.OpenView(nameof(QuestView), "no quest");
        TestFamily.Until(() => views.FindView(nameof(QuestView)) is not null);
        Assert.Equal(0, woken);
        views.OpenView(nameof(QuestView), new QuestData { id = 1 });
        Assert.Equal(1, woken);
    }

    [AvaloniaFact]
    public void A_new_view_opens_at_once_and_one_whose_bundle_is_still_on_its_way_as_it_shipped()
    {
        var loader = ABManager.UIInstance.loader;
        loader.SetManifest(new(new(loader.manifest!.Bundles) { ["ui/helpview"] = new(new string('0', 32)) }));
        GameUI.OpenView(nameof(QuestView), new QuestData { id = 1 });
        Assert.True(GameUI.IsViewOpened(nameof(QuestView)));
        GameUI.OpenView(nameof(HelpView), null);
        Assert.False(GameUI.IsViewOpened(nameof(HelpView)));
        TestFamily.Until(() => GameUI.IsViewOpened(nameof(HelpView)));
        loader.UseStreamingAssetsManifest();
    }

    [AvaloniaFact]
    public void Nodes_rest_while_their_view_is_hidden()
    {
        var stage = new NodeView();
        var node = stage.Root.Add(new Node());
        var views = Show(new First(heard) { Content = stage });
        Assert.False(node.IsShown);
        views.OpenView(nameof(First), "a");
        Assert.True(node.IsShown);
        views.CloseAll();
        Assert.False(node.IsShown);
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
