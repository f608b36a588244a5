/*
 * Shows the small controls of the game's UI on one sheet with fixed values. Some work in pairs:
 * texts follow the slider they are bound to, and buttons turn pages, fold or hide their neighbour
 * on the line. Pages and Item build the contents for the page view and the expandable container.
 * On loading, the clock is moved on, so that what depends on it is seen after some time has
 * passed.
 */
using Avalonia.Controls.Primitives;
using Avalonia.Layout;
using Avalonia.Media;
using Cangming.Game.UI;

namespace Cangming.Gallery.Sheets;

sealed class SmallWidgets : Sheet
{
    public SmallWidgets()
    {
        var timer = new CountTimer();
        timer.SetPassTime(3725);
        // The second countdown starts below zero, to show how a time that has run out is written.
        Line("时钟", new Countdown { lastTime = 61.5 }, new Countdown { lastTime = -5 }, timer);

        var amount = new Slider { Maximum = 100, Value = 60, IsSnapToTickEnabled = true, TickFrequency = 1, Width = 180 };
        var choice = new Slider { Maximum = 10, Value = 5, Width = 180 };
        // Each slider is both placed on the line and given to its text, so it must be the same
        // object in both places.
        Line(
            "滑块", amount, new SliderBindingText { stringFormat = "音量 {0}", bindSlider = amount },
            choice, new SliderBindingText2 { stringOptions = ["近", "中", "远"], bindSlider = choice });

        // The page view only gets references to these buttons; they are placed beside it on the
        // line.
        var (back, next) = (new Button { Content = "上一页" }, new Button { Content = "下一页" });
        var pages = new CustomScrollPageView { Width = 200, Content = Pages("第一页", "第二页", "第三页"), btnPageBack = back, btnPageNext = next };
        pages.SetHorizontalPagePositon(3);
        pages.OnPageNext();
        Line("翻页", back, pages, next);

        Line("展开", new ExpandableContainer { Width = 300, Children = { Item("灵田", false), Item("丹房", true), Item("矿洞", false) } });

        var (fold, node) = (new FuncFoldNode { Content = new Button { Content = "族人" } }, new ChangeShowNode { Content = new Button { Content = "详情" } });
        var (folder, switcher) = (new Button { Content = "收起" }, new Button { Content = "显隐" });
        folder.Click += (_, _) => fold.OnFoldChangeClicked();
        switcher.Click += (_, _) => node.ShowOrHide();
        Line("开合", fold, folder, node, switcher, new OnlyShowInSpecificSceneType { specificSceneType = [1], Content = new Button { Content = "只在海上" } });

        Line("连点", InStates(() => new AddTimesButton { Content = "加一" }));
        // InStates makes the buttons, and each is wrapped afterwards, so the states belong to the
        // button inside.
        Line("图形按钮", InStates(() => new Button { Content = new SpriteImage { Sprite = Frame.Find("finger"), Width = 48 } }).Select(it => new ImageSetAlphaHitTest { Child = it }));
        Line("难度", Enumerable.Range(0, 4).Select(level =>
        {
            var image = new DifficultyStateImage { Width = 48, Height = 48 };
            image.stateImage.SetState(level);
            return image;
        }));

        Loaded += (_, _) =>
        {
            for (var i = 0; i < 11; i++)
            {
                // Eleven steps of 0.2 make 2.2 in all, passed bit by bit as frames would do it.
                FrameClock.Advance(0.2);
            }
        };
    }

    private static ScrollViewer Pages(params string[] names)
    {
        var row = new StackPanel { Orientation = Orientation.Horizontal };
        // Each page is as wide as the page view, 200, so that one fills it exactly; change both
        // together.
        row.Children.AddRange(names.Select(name => new Frame { Kind = "slot", Width = 200, Padding = new Thickness(12), Content = name }));
        // Hidden takes away the bar but still lets the row scroll, whereas Disabled would hold it
        // to the width of the view.
        return new ScrollViewer { HorizontalScrollBarVisibility = ScrollBarVisibility.Hidden, Content = row };
    }

    private static ExpandableItem Item(string name, bool isOpen)
    {
        // The same text is a child of the lines and the expandItem, so showing or hiding it
        // changes the height of the entry. Its visibility at the start says whether the item is
        // open.
        var more = new TextBlock { Text = "派一人主持，其余的人帮忙。", Classes = { "faint" }, IsVisible = isOpen, TextWrapping = TextWrapping.Wrap };
        var lines = new StackPanel { Children = { new TextBlock { Text = name }, more } };
        return new ExpandableItem { expandItem = more, Content = new Border { Classes = { "entry" }, Child = lines } };
    }
}
