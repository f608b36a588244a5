using Avalonia;
using Avalonia.Controls;
using Avalonia.LogicalTree;

namespace Cangming.Engine.UIKit;

/// <summary>A strip of tabs, of which one at most is selected.</summary>
public class TabView : StackPanel
{
    private List<TabItem>? tabItemList;
    private TabItem? selectedItem;
    private bool isChosen;

    /// <summary>Raised by every choice, also of the same tab; not for the tab that is selected at first.</summary>
    public event Action<TabView>? OnSelectedChanged;

    /// <summary>The tab that is selected when the strip first appears, unless one was before.</summary>
    public int defaultSelectIndex { get; set; }

    public TabItem? SelectedItem
    {
        get => selectedItem;
        set
        {
            Select(value);
            OnSelectedChanged?.Invoke(this);
        }
    }

    /// <summary>-1 for none.</summary>
    public int SelectedIndex
    {
        get => selectedItem is null ? -1 : Tabs.IndexOf(selectedItem);
        set => SelectedItem = GetTabItem(value);
    }

    public int TabCount => Tabs.Count;

    private List<TabItem> Tabs => tabItemList ?? InitTabItems();

    public TabItem? GetTabItem(int index) => Tabs.ElementAtOrDefault(index);

    /// <summary>Looks for the tabs again, after some were added.</summary>
    public List<TabItem> InitTabItems() => tabItemList = [.. this.GetLogicalDescendants().OfType<TabItem>()];

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        if (!isChosen)
        {
            Select(GetTabItem(defaultSelectIndex));
        }
    }

    private void Select(TabItem? tab)
    {
        (selectedItem, isChosen) = (tab, true);
        RefreshTabItems();
    }

    private void RefreshTabItems()
    {
        foreach (var other in Enumerable.Reverse(Tabs))
        {
            other.SetSelected(other == selectedItem);
            other.ShowTabBody(other == selectedItem);
        }
    }
}
