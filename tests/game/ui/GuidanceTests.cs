using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Threading;
using Avalonia.VisualTree;
using Cangming.Config;
using Cangming.Engine.Bundles;
using Cangming.Engine.Platform;
using Cangming.Game.Client;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using vrel.game;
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
    public void A_covered_control_is_lifted_for_its_step_and_put_back()
    {
        var (wanted, clicks) = (new Button { Width = 80 }, 0);
        wanted.Click += (_, _) => clicks++;
        var step = new ForceGuidanceButton { guidanceStepKey = "build-2", Content = wanted, HorizontalAlignment = HorizontalAlignment.Center };
        var cover = new Panel { Background = Brushes.White };
        var (window, guide) = Open<ForceGuidancePanel>(new Panel { Children = { step, cover } });
        var place = window.MiddleOf(wanted);

        guide.StartGuidance(["build-2"]);
        Frames.Pass();
        window.Click(place);
        Frames.Pass();
        window.Click(place);
        Assert.Equal(1, clicks);
        cover.IsVisible = false;
        window.Click(place);
        Assert.Equal(2, clicks);
        Close(window);
    }

    [AvaloniaTheory]
    [InlineData(1, "build-4")]
    [InlineData(0, null)]
    public void The_reward_step_waits_for_the_world_but_not_for_ever(short fields, string? step)
    {
        using var family = new TestFamily();
        var guide = GameUI.Instance!.forceGuidancePanel;
        GameUI.Instance.viewRoot.Children.Add(new ForceGuidanceButton { guidanceStepKey = "build-3" });
        TestFamily.Force.money = 1000;
        guide.StartGuidance(["build-3", "build-4"]);
        TestFamily.Until(() => guide.TryFinishCurrentStep("build-3"));
        Frames.Pass();

        DataCache.Instance.AddQuest(new QuestData { id = 2, num = fields });
        WindowTesting.Draw();
        for (var frame = 0; frame < 600; frame++)
        {
            FrameClock.Advance(0.02);
        }

        Assert.Equal((step, step is not null), (guide.CurrentStepKey, guide.IsVisible));
    }

    [AvaloniaFact]
    public void A_step_shuts_nothing_while_the_player_has_switched_its_control_off()
    {
        using var family = new TestFamily();
        var (hud, clicks) = (GameUI.Instance!, 0);
        hud.btnSave.Click += (_, _) => clicks++;
        ShowQuest(false);
        DataCache.Instance.AddQuest(new QuestData { id = 2, num = 1 });
        hud.forceGuidancePanel.StartGuidance(["build-4"]);
        family.Click(hud.btnSave);
        Assert.Equal(1, clicks);

        ShowQuest(true);
        TestFamily.Pass();
        family.Click(hud.btnSave);
        Assert.Equal((1, "build-4"), (clicks, hud.forceGuidancePanel.CurrentStepKey));
        ShowQuest(false);
        family.Click(hud.btnSave);
        Assert.Equal(2, clicks);
        ShowQuest(true);

        static void ShowQuest(bool isOn)
        {
            SetView.OnQuestSwitchChanged(isOn);
            TestFamily.Pass();
        }
    }

    [AvaloniaFact]
    public void A_view_that_covers_the_step_s_control_can_be_closed()
    {
        using var family = new TestFamily();
        var guide = GameUI.Instance!.forceGuidancePanel;
        family.Open<Yard>();
        guide.StartGuidance(["build-2"]);
        TestFamily.Pass();
        TestFamily.Pass();
        Assert.True(guide.IsLeading);

        var news = family.Open<WarehouseView>();
        family.Window.KeyPressQwerty(PhysicalKey.Escape, RawInputModifiers.None);
        TestFamily.Pass();
        Assert.Equal((false, true), (news.IsOpened, guide.IsLeading));
    }

    [AvaloniaFact]
    public void A_finger_waits_for_its_control_and_leaves_with_a_click()
    {
        DataCache.ClearInstance();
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
    public void A_finger_leaves_when_its_quest_is_done_in_another_way()
    {
        using var family = new TestFamily();
        var item = new OptionalGuidanceItem { guidanceStepKey = "here", Content = new Button { Width = 80 } };
        GameUI.Instance!.viewRoot.Children.Add(item);
        DataCache.Instance.AddQuest(new QuestData { id = 3 });
        GameUI.Instance.optionalGuidancePanel.StartGuidance(["here", "elsewhere"]);
        TestFamily.Pass();
        TestFamily.Pass();
        Assert.True(HasFinger(item));

        DataCache.Instance.AddQuest(new QuestData { id = 3, num = 1 });
        TestFamily.Pass();
        Assert.Equal((false, false), (HasFinger(item), GameUI.Instance.optionalGuidancePanel.IsVisible));
    }

    [AvaloniaFact]
    public void A_finger_below_another_view_waits_until_that_is_closed()
    {
        using var family = new TestFamily();
        var below = family.Open<Yard>().GetVisualDescendants().OfType<OptionalGuidanceItem>().Single();
        var above = family.Open<WarehouseView>();
        GameUI.Instance!.optionalGuidancePanel.StartGuidance(["here"]);
        TestFamily.Pass();
        TestFamily.Pass();
        Assert.False(HasFinger(below));

        above.Close();
        TestFamily.Pass();
        Assert.True(HasFinger(below));
        above.Open(null);
        TestFamily.Pass();
        Assert.False(HasFinger(below));
    }

    [AvaloniaTheory]
    [InlineData(97, 5002, false)]
    [InlineData(97, 5001, true)]
    [InlineData(90, 28001, false)]
    [InlineData(90, 28002, true)]
    public void Inside_a_building_a_finger_goes_on_only_where_the_quest_can_be_done(short quest, short typeId, bool isExpected)
    {
        using var family = new TestFamily();
        family.Tell("GS.AddOrUpdateIsland", TestFamily.Flagged(new IslandData { id = TestFamily.Home, hostForce = TestFamily.Force.id }));
        family.Tell("GS.AddBuildData", TestFamily.Flagged(new BuildData { buildId = 1, islandId = TestFamily.Home, typeId = typeId }));
        family.Tell("GS.AddBuildData", TestFamily.Flagged(new BuildData { buildId = 2, islandId = TestFamily.Home, typeId = 5001 }));
        var view = family.Open<BuildGradeView>(DataPool.Instance.GetBuildMap()[1]);
        DataCache.Instance.AddQuest(new QuestData { id = quest });
        GameUI.Instance!.optionalGuidancePanel.StartGuidance(["home", "workers"]);
        TestFamily.Pass();
        TestFamily.Pass();
        TestFamily.Pass();
        Assert.Equal((isExpected, !isExpected), (HasFinger(view), HasFinger(GameUI.Instance.wayHome)));
    }

    [AvaloniaTheory]
    [InlineData(21, 10)]
    [InlineData(176, 1)]   // asks for a higher level than a new one has
    public void A_finger_leads_to_the_building_that_is_there_or_else_to_a_new_one(short quest, short kind)
    {
        using var family = new TestFamily();
        var (building, working) = (Add($"kind-{kind}"), Add($"built-{kind}"));
        family.Tell("GS.AddOrUpdateIsland", TestFamily.Flagged(new IslandData { id = TestFamily.Home, hostForce = TestFamily.Force.id }));
        DataCache.Instance.AddQuest(new QuestData { id = quest });
        GameUI.Instance!.optionalGuidancePanel.StartGuidance(QuestTmpl.Find(quest)!.guide);
        TestFamily.Pass();
        TestFamily.Pass();
        Assert.Equal((true, false), (HasFinger(building), HasFinger(working)));

        family.Tell("GS.AddBuildData", TestFamily.Flagged(new BuildData { buildId = 1, islandId = TestFamily.Home, typeId = (short)(kind * 1000 + 1) }));
        TestFamily.Pass();
        Assert.Equal((false, true), (HasFinger(building), HasFinger(working)));

        static OptionalGuidanceItem Add(string key)
        {
            var item = new OptionalGuidanceItem { guidanceStepKey = key, Content = new Button { Width = 80 } };
            GameUI.Instance!.viewRoot.Children.Add(item);
            return item;
        }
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

    private sealed class Yard : GameView
    {
        public Yard() => Content = new ForceGuidanceButton
        {
            guidanceStepKey = "build-2",
            isShowInTopCanvas = false,
            Content = new OptionalGuidanceItem { guidanceStepKey = "here", Content = new Button { Content = "建造" } },
        };
    }

    private static bool HasFinger(Control item) => item.GetVisualDescendants().OfType<GuidanceFinger>().Any(it => it.IsEffectivelyVisible);
}
