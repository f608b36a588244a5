using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Input;
using Cangming.Engine.UIKit;
using Cangming.Game.UI.Views;

namespace Cangming.Game.Tests.UI;

/// <summary>What a tester does with lists and drop-downs.</summary>
internal static class Clicking
{
    public static IEnumerable<T> All<T>(this ScrollItemsView list) => Enumerable.Range(0, list.ItemCount).Select(list.GetItemSource).Cast<T>();

    public static ComboBox Dropdown(this ConditionGroups groups, int group, int place) =>
        (ComboBox)((ConditionGroup)groups.list.GetItemControl(group)!).dropdowns.Children[place];

    public static List<GroupSlot> Slots(this ConditionGroups groups, int group) =>
        [.. ((ConditionGroup)groups.list.GetItemControl(group)!).slots.Children.Cast<GroupSlot>().Where(it => it.IsVisible)];

    /// <summary>A click during which something happens.</summary>
    public static void ClickWhile(this TestFamily family, Control control, Action meanwhile)
    {
        TestFamily.Pass();
        var point = family.Window.MiddleOf(control);
        family.Window.MouseMove(point);
        family.Window.MouseDown(point, MouseButton.Left);
        meanwhile();
        TestFamily.Pass();
        family.Window.MouseUp(point, MouseButton.Left);
        TestFamily.Pass();
    }

    /// <summary>Opens a drop-down and clicks that option.</summary>
    public static void Choose(this Window window, ComboBox box, string option)
    {
        window.Click(box);
        var index = box.Items.IndexOf(option);
        box.ScrollIntoView(index);
        WindowTesting.Draw();
        window.Click(box.ContainerFromIndex(index)!);
    }
}
