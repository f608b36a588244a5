using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.LogicalTree;
using Avalonia.VisualTree;
using Cangming.Engine.Platform;
using Cangming.Game.Client;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using vrel.game;

namespace Cangming.Game.Tests.UI;

public sealed class HudTests : IDisposable
{
    private readonly TestFamily family = new();

    private static GameUI Hud => GameUI.Instance!;

    public void Dispose() => family.Dispose();

    [AvaloniaTheory]
    [InlineData(0, "")]
    [InlineData(59, "00:00:59")]
    [InlineData(3661, "01:01:01")]
    [InlineData(360000, "100:00:00")]
    public void What_is_left_of_the_highest_speed(int seconds, string text) =>
        Assert.Equal(text, SuperAccelerationTimeLabel.GetShowTimeText(seconds));

    [AvaloniaFact]
    public void Armies_abroad_are_called_back_together()
    {
        Assert.False(Hud.btnRecall.IsVisible);
        family.Tell("GS.AddOrUpdateFightTeam", new FightTeamData { id = 4, attackForce = 1 });
        family.Tell("GS.AddOrUpdateFightTeam", new FightTeamData { id = 5, attackForce = 1, isBack = true });
        family.Tell("GS.AddOrUpdateFightTeam", new FightTeamData { id = 6, attackForce = 2 });
        family.Click("召回");
        family.Click("取消");
        Assert.Empty(family.Sent);
        family.Click("召回");
        family.Click("确认");
        Assert.Equal([4], family.Asked<C2S_CancelExpedition>().Select(it => it.id));
    }

    [AvaloniaFact]
    public void Stones_that_buy_no_more_reiki_and_a_full_store_are_marked()
    {
        var spring = new BuildData { buildId = 1, islandId = TestFamily.Home, autoSupplyReiki = true };
        family.Tell("GS.AddOrUpdateIsland", new IslandData { id = TestFamily.Home, tmplId = 1, hostForce = TestFamily.Force.id, reiki = 1, reikiCost = 300, reikiRecover = 100, builds = { spring } });
        Mark(71, 2, "short", "仓库");
        family.AddItem(1, 101101);
        family.AddItem(2, 101102);
        Mark(72, 2, "", "仓满");
        Mark(72, 3, "", "仓库");

        // A dry spring takes no stones.
        family.ChangeIsland(TestFamily.Home, it => it.reiki = 0);
        Mark(71, 3, "", "仓库");

        void Mark(int money, int size, string mark, string store)
        {
            family.ChangeForce(it => (it.money, it.wareSize) = (money, size));
            TestFamily.Pass();
            Assert.Equal((mark, store), (string.Join(' ', Hud.mainUI.money.Classes), Hud.funcList.warehouse.Content));
        }
    }

    [AvaloniaFact]
    public void All_round_buttons_fit_between_the_log_and_the_edges()
    {
        var buttons = Hud.hud.GetLogicalDescendants().OfType<EmblemButton>().ToList();
        buttons.ForEach(it => it.IsVisible = true);
        TestFamily.Pass();

        Assert.NotEmpty(buttons);
        Assert.All(buttons, button =>
        {
            var place = new Rect(button.TranslatePoint(default, Hud)!.Value, button.Bounds.Size);
            Assert.False(place.Intersects(Hud.mLogPanel.Bounds) || place.Intersects(new Rect(100, 0, 1080, 620)));
            Assert.Same(button, GameUI.PointerTest(place.Center)?.TemplatedParent);
            Assert.NotNull(button.GetValue(EmblemButton.SpriteProperty));
        });
        Assert.Null(GameUI.PointerTest(new Point(640, 360)));
    }

    [AvaloniaFact]
    public void A_restock_puts_a_red_dot_on_the_shop_until_it_is_visited()
    {
        var dot = Hud.funcList.shopRedPoint;
        Assert.False(dot.IsVisible);
        DataCache.Instance.ClearShopItem();
        TestFamily.Pass();
        Assert.True(family.Window.ColourAt(family.Window.MiddleOf(dot)) is { R: > 200, G: < 90 });

        family.Open<ShopView>();
        Assert.False(dot.IsVisible);
    }

    [AvaloniaFact]
    public void The_news_follow_the_newest_line_unless_the_player_reads_older_ones()
    {
        for (var i = 0; i < 40; i++)
        {
            Hud.PushMessage("", $"第{i}件事，说来话长，长到一行写不下，要占两行才说得完。", i % 8);
        }

        TestFamily.Pass();
        var list = Hud.mLogPanel.mLogListPanel;
        var scroll = list.ScrollView!;
        Assert.True(scroll.Offset.Y > 300);
        Assert.Equal(scroll.ScrollBarMaximum.Y, scroll.Offset.Y, 1);
        Assert.Equal("第1年", ((GameLogMsgData)list.GetItemSource(0)!).header);

        scroll.Offset = new Vector(0, 100);
        TestFamily.Pass();
        Hud.PushMessage("", "新的一件", 1);
        TestFamily.Pass();
        Assert.Equal(100, scroll.Offset.Y);
        Assert.True(Hud.mLogPanel.lockChatListScroll.IsChecked);

        // At rest the top line is whole.
        TestFamily.Until(() => scroll.Offset.Y != 100);
        Assert.Equal(0, Math.IEEERemainder(scroll.Offset.Y, RichText.HeightOf("海", GameLogChatItem.ContentFontSize, 100)), 0.5);

        // The first tab leaves out the stories and the harvest, kinds 2, 3, 4, 6 and 7.
        Assert.Equal(16, list.ItemCount);
        LogTab.Open("收获");
        TestFamily.Pass();
        Assert.Equal(10, list.ItemCount);
        Assert.Equal(scroll.ScrollBarMaximum.Y, scroll.Offset.Y, 1);
        Assert.False(Hud.mLogPanel.lockChatListScroll.IsChecked);
        Hud.PushMessage("", "族人的事", 2);
        Assert.Equal(10, list.ItemCount);
        LogTab.Open("全部");
        Assert.Equal(42, list.ItemCount);
    }

    [AvaloniaTheory]
    [InlineData(1, "<color=#409820><link=island:3>蟹灯岛</link></color>被占领", "<color=#409820><link=island:3>蟹灯岛</link></color>被占领")]
    [InlineData(1, "蟹灯岛被袭击，林清月死亡，我方失去：灵石*9、青露草*4", "蟹灯岛被袭击")]
    [InlineData(1, "<color=#FF8F80>【敌袭】天还没亮，船队就起了锚。</color>", "<color=#FF8F80>【敌袭】天还没亮，船队就起了锚。</color>")]
    [InlineData(1, "<color=#FF8F80>【主岛失守】蟹灯岛归了白帆盟。</color>", "<color=#FF8F80>【主岛失守】蟹灯岛归了白帆盟。</color>")]
    [InlineData(1, "守卫蟹灯岛失败,敌人无阵亡,我方阵亡林清月", null)]
    [InlineData(1, "守卫蟹灯岛成功,敌人无阵亡,我方无阵亡", null)]
    [InlineData(2, "林清月的书被占领了", null)]
    public void A_loss_crosses_the_window_in_a_few_words(int kind, string news, string? shown)
    {
        Hud.PushMessage("", news, kind);
        TestFamily.Pass();
        Assert.Equal(shown, Hud.scrollerTip.IsVisible ? Hud.scrollerTip.mText.Text : null);
    }

    [AvaloniaTheory]
    [InlineData("<color=#D2691E>熊烟</color>加入家族", true)]
    [InlineData("林清月带领的小队在无主渔村中探险，与跳潮蟹发生战斗，战斗胜利", true)]
    [InlineData("灯灭了。第一名为白帆盟，获得灵石*750", true)]
    [InlineData("灯灭了。第一名为白帆盟，获得灵石*750。第二名为林氏家族，获得灵石*300", false)]
    [InlineData("【添丁】熊烟出生时不哭。", false)]
    public void The_first_tab_leaves_out_what_is_no_headline_and_others_keep_it(string news, bool isLeftOut)
    {
        DataPool.Instance.SetForceName(TestFamily.Force.id, "林氏家族");
        Hud.PushMessage("", news, 0);
        TestFamily.Pass();
        Assert.Equal(isLeftOut ? 0 : 1, Hud.mLogListPanel.ItemCount);
        LogTab.Open("天下");
        TestFamily.Pass();
        Assert.Equal(1, Hud.mLogListPanel.ItemCount);
    }

    [AvaloniaTheory]
    [InlineData(99, 50, true)]
    [InlineData(100, 50, false)]
    [InlineData(100, 1, true)]      // the head
    [InlineData(100, 2, true)]      // an elder
    [InlineData(100, 3, true)]      // an elder's child
    [InlineData(100, 4, false)]     // holds another office
    [InlineData(100, 5, true)]      // married to an elder's child: of their births only she is named
    public void In_a_great_family_only_weddings_of_those_who_matter_are_headlines(int members, int actorId, bool isHeadline)
    {
        for (var id = 1; id <= members; id++)
        {
            family.AddActor(id, "林清月", it => (it.position, it.mother, it.spouse) =
                (id switch { 2 => 1, 4 => 2, _ => 0 }, id == 3 ? 2 : 0, id == 5 ? 3 : 0));
        }

        Hud.PushMessage("", $"<color=#FF9EB5>【成亲】<link=actor:90>林清月</link>与<link=actor:{actorId}>林清月</link>拜了天地。</color>", 5);
        Assert.Equal(isHeadline ? 1 : 0, Hud.mLogListPanel.ItemCount);
        LogTab.Open("族人");
        Assert.Equal(1, Hud.mLogListPanel.ItemCount);
    }

    [AvaloniaFact]
    public void A_spring_is_a_headline_each_time_that_it_runs_dry()
    {
        family.ChangeIsland(3, it => it.reiki = 0);
        Tell(3);
        Tell(3);
        Tell(4);
        Assert.Equal(2, Hud.mLogListPanel.ItemCount);

        family.ChangeIsland(3, it => it.reikiCost = 7);
        family.ChangeIsland(3, it => (it.reiki, it.reikiMax) = (150, 500));
        Tell(3);
        Assert.Equal(2, Hud.mLogListPanel.ItemCount);
        family.ChangeIsland(3, it => it.reiki = 500);
        family.ChangeIsland(3, it => it.reiki = 0);
        Tell(3);
        Assert.Equal(3, Hud.mLogListPanel.ItemCount);
        LogTab.Open("岛屿");
        Assert.Equal(5, Hud.mLogListPanel.ItemCount);

        static void Tell(int islandId) =>
            Hud.PushMessage("", $"<color=#FF8F80>【灵气】<link=island:{islandId}>蟹灯岛</link>的灵气耗尽了。</color>", 1);
    }

    [AvaloniaTheory]
    [InlineData("灵石*9、青露草*4", "灵石*9、青露草*4")]
    [InlineData("灵石*900、青露草*4、平安符*1、青桅木*12、蕴华丹*3、止血散*9、珠玉稻*14、碧波晶*5", "蕴华丹*3、灵石*900、碧波晶*5、止血散*9、青桅木*12，另有3样")]
    public void A_plundered_store_is_told_by_its_dearest_goods(string lost, string shown)
    {
        Hud.PushMessage("", "守卫蟹灯岛失败,敌人无阵亡,我方阵亡林清月，我方失去：" + lost, 1);
        TestFamily.Pass();
        Assert.EndsWith("林清月，我方失去：" + shown, Hud.mLogListPanel.GetVisualDescendants().OfType<GameLogChatItem>().Single().GetChatContent().Text);
    }

    [AvaloniaFact]
    public void News_that_are_held_at_the_newest_line_stay_until_the_player_comes_back_to_the_end()
    {
        var list = Hud.mLogPanel.mLogListPanel;
        Push(20);
        var scroll = list.ScrollView!;
        var held = scroll.Offset.Y;
        family.Click(Hud.mLogPanel.lockChatListScroll);
        for (var i = 0; i < 5; i++)
        {
            Push(1);
            TestFamily.Pass(0.2);
            TestFamily.Pass(0.2);
        }

        Assert.Equal(held, scroll.Offset.Y, 1.0);
        Assert.True(list.chatListScrollLocked);
        scroll.Offset = scroll.ScrollBarMaximum;
        TestFamily.Pass();
        Assert.False(list.chatListScrollLocked);
        Push(1);
        Assert.Equal(scroll.ScrollBarMaximum.Y, scroll.Offset.Y, 1);

        static void Push(int lines)
        {
            for (var i = 0; i < lines; i++)
            {
                Hud.PushMessage("", "海上无事", 1);
            }

            TestFamily.Pass();
        }
    }

    [AvaloniaTheory]
    [InlineData(100, 100, 0, 0)]
    [InlineData(1000, 100, -1, 0)]
    [InlineData(1000, 600, -1, -1)]
    public void The_menu_opens_towards_the_middle(double x, double y, int left, int up)
    {
        List<string> chosen = [];
        string[] names = [.. Enumerable.Range(0, 6).Select(i => $"第{i}项")];
        Hud.menuPopup.Show(names, (index, name, context) => chosen.Add($"{index}{name}{context}"), "x", new Point(x, y));
        TestFamily.Pass();
        var panel = ((Canvas)Hud.menuPopup.Content!).Children[0];
        Assert.Equal(new Point(x + left * panel.Bounds.Width, y + up * panel.Bounds.Height), panel.Bounds.Position);

        family.Click("第5项");
        Assert.Equal(["5第5项x"], chosen);
        Hud.menuPopup.Show(names, (_, _, _) => chosen.Add("!"), null, new Point(x, y));
        family.ClickAt(new Point(640, 360));
        Assert.False(Hud.menuPopup.IsVisible);
        Assert.Single(chosen);
    }

    [AvaloniaFact]
    public void An_entry_that_is_held_while_the_menu_closes_is_not_clicked()
    {
        var (window, clicks) = (GameWindow.Current!, 0);
        Hud.menuPopup.Show(["查看"], null, null, new Point(100, 100));
        TestFamily.Pass();
        var entry = Hud.menuPopup.GetVisualDescendants().OfType<Button>().First();
        entry.Click += (_, _) => clicks++;
        var point = entry.TranslatePoint(new Point(20, 10), window)!.Value;

        window.MouseDown(point, MouseButton.Left);
        Assert.True(entry.IsPressed);
        window.KeyPressQwerty(PhysicalKey.Escape, default);
        window.MouseUp(point, MouseButton.Left);
        Assert.Equal((0, false), (clicks, entry.IsPressed));
    }

    [AvaloniaTheory]
    [InlineData(100, 100, false, 160, 140, 0, 0)]
    [InlineData(1000, 600, false, 1000, 600, -1, -1)]
    [InlineData(1000, 500, true, 1060, 500, 0, 0)]
    public void The_menu_opens_from_a_corner_of_a_control(double x, double y, bool isRightTop, double atX, double atY, int left, int up)
    {
        var control = new Border { Width = 60, Height = 40, [Canvas.LeftProperty] = x, [Canvas.TopProperty] = y };
        GameWindow.Current!.Interface.Children.Insert(0, new Canvas { Children = { control } });
        Hud.menuPopup.Show(["一", "二", "三", "四", "五", "六", "七"], null, null, default(Point));
        TestFamily.Pass();
        Action<string[], Action<int, string, object?>?, object?, Control> show = isRightTop ? Hud.menuPopup.ShowInRightTop : Hud.menuPopup.Show;
        show(["甲", "乙"], null, null, control);
        TestFamily.Pass();

        var panel = ((Canvas)Hud.menuPopup.Content!).Children[0].Bounds;
        Assert.InRange(panel.Width, 112, 200);
        Assert.Equal(new Point(atX + left * panel.Width, atY + up * panel.Height), panel.Position);
    }
}
