using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Layout;
using Avalonia.Threading;
using Avalonia.VisualTree;
using Cangming.Engine.Bundles;
using Cangming.Engine.Platform;
using Cangming.Game.Client;
using Cangming.Game.UI;
using vrel.game.quest;

namespace Cangming.Game.Tests.UI;

public class GuidanceTests
{
    [AvaloniaFact]
    public void A_forced_step_leaves_one_control_to_the_player_until_it_is_clicked()
    {
        var (elsewhere, wanted) = (new Button { Width = 80 }, new Button { Width = 80 });
        var step = new ForceGuidanceButton { guidanceStepKey = "build-2", Content = wanted };
        var clicks = "";
        elsewhere.Click += (_, _) => clicks += "e";
        wanted.Click += (_, _) => clicks += "w";

        var (window, guide) = Open<ForceGuidancePanel>(new StackPanel { HorizontalAlignment = HorizontalAlignment.Center, Spacing = 40, Children = { elsewhere, step } });
        guide.StartGuidance(["unknown", "build-2"]);
        Frames.Pass();
        window.Click(elsewhere);
        Assert.Equal("", clicks);

        step.IsVisible = false;
        Frames.Pass();
        window.Click(elsewhere);
        Assert.Equal("e", clicks);

        step.IsVisible = true;
        Frames.Pass();
        Assert.False(guide.TryFinishCurrentStep("build-1"));
        window.Click(wanted);
        Frames.Pass();
        window.Click(elsewhere);
        Assert.Equal("ewe", clicks);
        Assert.False(guide.IsVisible);
        Close(window);
    }

    [AvaloniaFact]
    public void A_finger_waits_for_its_control_and_leaves_with_a_click()
    {
        var button = new Button { Width = 80 };
        var item = new OptionalGuidanceItem { guidanceStepKey = "here", Content = button, IsVisible = false };
        var (window, guide) = Open<OptionalGuidancePanel>(new StackPanel { HorizontalAlignment = HorizontalAlignment.Center, Children = { item } });
        guide.StartGuidance(["here"]);
        Frames.Pass();
        Assert.False(HasFinger(item));

        item.IsVisible = true;
        Frames.Pass();
        Assert.True(HasFinger(item));
        window.Click(button);
        Assert.False(HasFinger(item));
        Close(window);
    }

    [AvaloniaFact]
    public void Steps_that_nobody_needs_are_left_out()
    {
        AppInitialization.InitApplication();
        ConfigsLoader.Instance.LoadAllConfigs();
        DataCache.Instance.playerForceData.money = 999;
        Assert.False(ForceGuidancePanel.IsNeedGuidance("build-3"));
        DataCache.Instance.playerForceData.money = 1000;
        Assert.True(ForceGuidancePanel.IsNeedGuidance("build-3"));
        Assert.False(ForceGuidancePanel.IsNeedGuidance("build-4"));
        DataCache.Instance.AddQuest(new QuestData { id = 2, num = 1 });
        Assert.True(ForceGuidancePanel.IsNeedGuidance("build-4"));
        DataCache.ClearInstance();
    }

    /// <summary>Opens the interface with something in the middle of it.</summary>
    private static (GameWindow Window, T Guide) Open<T>(Control control) where T : Control
    {
        var window = WindowTesting.Open(new Panel());
        GameUI.DestoryInstance();
        GameUI.CreateInstance(new ClassTemplate("gameui", nameof(GameUI)));
        GameUI.Instance!.FindControl<Panel>("viewRoot")!.Children.Add(control);
        Dispatcher.UIThread.RunJobs();
        return (window, GameUI.Instance!.GetVisualDescendants().OfType<T>().Single());
    }

    private static void Close(GameWindow window)
    {
        GameUI.DestoryInstance();
        window.Close();
    }

    private static bool HasFinger(Control item) => item.GetVisualDescendants().OfType<GuidanceFinger>().Any(it => it.IsEffectivelyVisible);
}
