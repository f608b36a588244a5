/*
 * Checks which tab is selected and which page it shows, and how a button's selected look passes to
 * its child shows. Both tests collect the events in a list, so they prove how often a change is
 * told as well as the final state. Handlers are attached before the window opens, so events raised
 * on opening would be caught too.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Cangming.Engine.UIKit;
using TabItem = Cangming.Engine.UIKit.TabItem;

namespace Cangming.Game.Tests.UIKit;

public class TabViewTests
{
    [AvaloniaFact]
    public void One_tab_at_most_is_selected_and_shows_its_page()
    {
        var pages = Enumerable.Range(0, 3).Select(_ => new Border()).ToArray();
        var tabs = new TabView { defaultSelectIndex = 1 };
        tabs.Children.AddRange(pages.Select(page => new TabItem { Content = "页", attachBody = page }));
        List<int> heard = [];
        tabs.OnSelectedChanged += view => heard.Add(view.SelectedIndex);
        var window = WindowTesting.Open(tabs);
        Assert.Equal([false, true, false], pages.Select(page => page.IsVisible));
        // The default tab is selected on opening without an event.
        Assert.Empty(heard);

        window.Click(tabs.GetTabItem(2)!);
        window.Click(tabs.GetTabItem(2)!);
        Assert.Equal([false, false, true], pages.Select(page => page.IsVisible));
        tabs.GetTabItem(0)!.interactable = false;
        window.Click(tabs.GetTabItem(0)!);
        tabs.SelectedIndex = 0;
        tabs.SelectedIndex = 5;
        // The second click on tab 2 is told again, and the click on the disabled tab 0 is not.
        // Code may still select tab 0, and the index 5, which no tab has, turns into -1 and hides
        // all pages.
        Assert.Equal([2, 2, 0, -1], heard);
        Assert.DoesNotContain(true, pages.Select(page => page.IsVisible));
        window.Close();
    }

    [AvaloniaFact]
    public void A_show_lends_its_look_to_its_children_but_not_its_state()
    {
        var parent = new SelectableButton { Content = "锁" };
        var child = new SelectableButton { Selected = true };
        parent.childShows.Add(child);
        List<bool> heard = [];
        parent.OnSelecteChanged += heard.Add;
        var window = WindowTesting.Open(parent);

        window.Click(parent);
        parent.SetSelected(true, true);
        parent.ChangeSelect();
        // Of the click and the two calls, just one change is told.
        Assert.Equal([true], heard);
        Assert.True(child.Selected);
        // The child keeps its own Selected value, while the pseudo-class that styles it follows
        // the parent.
        Assert.DoesNotContain(":selected", child.Classes);
        window.Close();
    }
}
