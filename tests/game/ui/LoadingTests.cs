/*
 * Covers the waiting screens: the loading views with their tasks, and the fade of the whole
 * screen. A loading view accepts one task, updates it with each pass and closes when it is done.
 * The tests move time forward with TestFamily.Pass, or wait with Frames.Until where a scene has to
 * be loaded.
 */
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Cangming.Config;
using Cangming.Game.Display;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;

namespace Cangming.Game.Tests.UI;

public sealed class LoadingTests : IDisposable
{
    private readonly TestFamily family = new();

    public void Dispose()
    {
        // The loading views belong to the shared AppGUI, so a task that is still running must be
        // ended here or the next test could not start its own.
        AppGUI.Instance.DefaultLoadingView.Close();
        AppGUI.Instance.FadeLoadingView.Close();
        family.Dispose();
    }

    [AvaloniaFact]
    public void One_task_at_a_time_runs_until_it_is_done()
    {
        var view = AppGUI.Instance.DefaultLoadingView;
        // The 7 after the 100 is bait: if the view went on updating a finished task, it would be
        // taken and Left would be 0. The refused task must keep its 50 for the same reason.
        var (first, second) = (new Steps(42, 100, 7), new Steps(50));
        Assert.True(view.StartLoadingTask(first));
        Assert.False(view.StartLoadingTask(second));
        TestFamily.Pass();
        Assert.Equal(("42%", 0.42, "乘风"), (view.progressText.Text, view.progressBar.Value, view.tip.Text));
        TestFamily.Pass();
        TestFamily.Pass();
        Assert.False(view.IsVisible);
        Assert.Equal((1, 1), (first.Left, second.Left));
    }

    [AvaloniaFact]
    public void No_tip_for_the_wait_is_also_a_notice_of_the_game()
    {
        string?[] notices = [.. Enumerable.Range(1, 100).Select(it => StringConfig.GetValue("Tip", it))];
        // The tip is drawn at random, so many draws are needed for an overlap to show up.
        for (var i = 0; i < 500; i++)
        {
            Assert.DoesNotContain(StringConfig.RandomLoadingTip(), notices);
        }
    }

    /// <summary>
    /// Opacity rises over the first 0.05 of the progress and falls over the last 0.05. Halfway up,
    /// 0.025 / 0.05 gives 0.5.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(0, 0)]
    [InlineData(0.025, 0.5)]
    [InlineData(0.05, 1)]
    [InlineData(0.95, 1)]
    [InlineData(1, 0)]
    public void A_fade_covers_all_but_the_ends(double progress, double opacity) =>
        Assert.Equal(opacity, FadeLoadingView.OpacityAt(progress), 6);

    [AvaloniaFact]
    public async Task A_world_without_a_map_leads_back_to_the_start_screen()
    {
        var loading = AppGUI.Instance.DefaultLoadingView;
        // Scene 99 has no map, so the callback for a loaded scene must not run; it fails the test
        // if it does. The loading view stays up behind the message until that is confirmed.
        loading.StartLoadingTask(new GameSceneLoader(new SceneTmpl { id = 99 }, (_, _) => Assert.Fail("There is no map."), null));
        TestFamily.Pass();
        Assert.Equal("场景资源不存在[scenes/99]", AppGUI.Instance.MessageBoxView.content.Text);
        Assert.True(loading.IsVisible);
        family.Click("确定");
        await Frames.Until(() => SceneManager.Current?.GetVisualDescendants().OfType<LoginScene>().Any() == true);
        Assert.False(loading.IsVisible);
    }

    [AvaloniaFact]
    public async Task A_scene_without_a_bundle_is_handed_over_once()
    {
        List<(string?, object?)> loaded = [];
        var view = AppGUI.Instance.FadeLoadingView;
        view.StartLoadingTask(new BuildInSceneLoader("empty", (scene, context) => loaded.Add((scene.Name, context)), 7));
        await Frames.Until(() => !view.IsVisible);
        // The whole list is compared, so a second call would fail as surely as a lost context.
        Assert.Equal([("empty", 7)], loaded);
    }

    [AvaloniaFact]
    public void The_screen_fades_out_only_after_it_has_faded_in()
    {
        var (fade, calls) = (AppGUI.Instance.ScreenFadeView, "");
        // There is nothing to fade out yet, so the call is refused.
        Assert.False(fade.FadeOut(1));
        fade.FadeIn(0.4, () => calls += "in");
        // 0.15 of 0.4 seconds gives 0.375. The third step reaches 0.45, where opacity stops at 1
        // and the callback runs once.
        Assert.Equal((0.375, ""), After(0.15));
        After(0.15);
        Assert.Equal((1, "in"), After(0.15));

        Assert.True(fade.FadeOut(0.2, () => calls += "out"));
        // A second call during the fade is refused and must not restart it: 0.15 of 0.2 seconds
        // leaves 0.25.
        Assert.False(fade.FadeOut(0.2));
        Assert.Equal((0.25, "in"), After(0.15));
        Assert.Equal((0, "inout"), After(0.15));
        Assert.False(fade.IsVisible);

        (double, string) After(double seconds)
        {
            TestFamily.Pass(seconds);
            return (Math.Round(fade.Opacity, 6), calls);
        }
    }

    private sealed class Steps(params int[] progress) : LoadingView.LoadingTask
    {
        /// <summary>
        /// In this initializer the name means the constructor's parameter; in the methods below it
        /// means the queue. Dequeue throws once the steps have run out.
        /// </summary>
        private readonly Queue<int> progress = new(progress);

        public int Left => progress.Count;

        public void OnTaskUpdate(LoadingView.ProgressInfo progressInfo) =>
            (progressInfo.progressValue, progressInfo.tipsInfo) = (progress.Dequeue(), "乘风");
    }
}
