using System.Collections;
using Avalonia.Controls;

namespace Cangming.Engine.UIKit;

/// <summary>
/// Shows a list of any length with no more controls than are in sight: a control whose item has left is handed to the
/// next one. Put it into a ScrollViewer.
/// </summary>
public abstract partial class ScrollItemsView : Panel
{
    private readonly List<object> itemsSource = [];

    /// <summary>Called whenever a control gets an item: with the control, the item's index and the item.</summary>
    public Action<Control, int, object>? itemBinding { get; set; }

    /// <summary>Makes the controls. A <see cref="ScrollItemsViewItem"/> hears of its item and of its selection.</summary>
    public ITemplate<Control?>? itemTemplate { get; set; }

    public int ItemCount => itemsSource.Count;

    protected IReadOnlyList<object> Items => itemsSource;

    public ITemplate<Control?>? GetItemTemplate() => itemTemplate;

    /// <summary>Makes room for a known number of items.</summary>
    public void InitItemsCapacity(int capacity) => itemsSource.EnsureCapacity(capacity);

    /// <summary>Replaces all items; null for none. Controls stay with their index.</summary>
    public void SetItems(IEnumerable? items)
    {
        itemsSource.Clear();
        itemsSource.AddRange((items ?? Array.Empty<object>()).Cast<object>());
        FreeRows(row => row.Index >= itemsSource.Count);
        RebindItemsControl();
        InvalidateItems(0);
    }

    public void AddItem(object item) => InsertItem(itemsSource.Count, item);

    public void AddItems(IEnumerable items, bool bReverseInsert = false)
    {
        var added = items.Cast<object>();
        foreach (var item in bReverseInsert ? added.Reverse() : added)
        {
            AddItem(item);
        }
    }

    public void InsertItem(int index, object item)
    {
        itemsSource.Insert(index, item);
        ShiftRows(index, 1);
        InvalidateItems(index);
    }

    /// <summary>Exchanges one item. Ask for a new layout when its size may differ.</summary>
    public void SetItem(int index, object item, bool isRefreshItemsLayout = false)
    {
        if (HasItem(index))
        {
            itemsSource[index] = item;
            TryRebindItem(index, isRefreshItemsLayout);
        }
    }

    public void DeleteItem(int index)
    {
        itemsSource.RemoveAt(index);
        FreeRows(row => row.Index == index);
        ShiftRows(index, -1);
        InvalidateItems(index);
    }

    public bool DeleteItem(object item)
    {
        var index = GetItemSourceIndex(item);
        if (index >= 0)
        {
            DeleteItem(index);
        }

        return index >= 0;
    }

    public void DeleteAllItem() => SetItems(null);

    public void ClearItems() => DeleteAllItem();

    public object? GetItemSource(int index) => HasItem(index) ? itemsSource[index] : null;

    /// <summary>Finds the very same object, the last one first; -1 when it is not listed.</summary>
    public int GetItemSourceIndex(object item) => itemsSource.FindLastIndex(other => ReferenceEquals(other, item));

    /// <summary>The control that shows the item now, if any does.</summary>
    public Control? GetItemControl(int index) => HasItem(index) ? rows.Find(row => row.Index == index)?.Control : null;

    /// <summary>As above, for the first item that equals this one.</summary>
    public Control? GetItemControlByItemSource(object? item) => item is null ? null : GetItemControl(itemsSource.IndexOf(item));

    /// <summary>Fills the item's control anew after the item has changed.</summary>
    public bool TryRebindItem(int index, bool isRefreshItemsLayout = false)
    {
        if (!HasItem(index))
        {
            return false;
        }

        BindDataItemControl(index);
        if (isRefreshItemsLayout)
        {
            InvalidateItems(index);
        }

        return true;
    }

    /// <summary>Fills every control in use anew.</summary>
    public void RebindItemsControl()
    {
        foreach (var row in rows.Where(row => row.Index >= 0).ToArray())
        {
            Bind(row);
        }
    }

    protected void BindDataItemControl(int index)
    {
        if (rows.Find(row => row.Index == index) is { } row)
        {
            Bind(row);
        }
    }

    private bool HasItem(int index) => (uint)index < (uint)itemsSource.Count;

    private void Bind(Row row)
    {
        var (control, index) = (row.Control, row.Index);
        FrameClock.Guard(() =>
        {
            (control as ScrollItemsViewItem)?.BindingData(index, itemsSource[index], index == SelectedIndex);
            itemBinding?.Invoke(control, index, itemsSource[index]);
        });
    }
}
