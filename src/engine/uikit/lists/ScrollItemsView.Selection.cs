namespace Cangming.Engine.UIKit;

/// <summary>One item may be selected, by its place in the list.</summary>
public abstract partial class ScrollItemsView
{
    /// <summary>Called with the index by every assignment of <see cref="SelectedIndex"/>, also of the same one.</summary>
    public Action<int>? OnSelectIndexChanged { get; set; }

    /// <summary>-1 when nothing is selected.</summary>
    public int SelectedIndex
    {
        get;
        set
        {
            var before = field;
            field = value;
            (GetItemControl(before) as ScrollItemsViewItem)?.OnSelectedChanged(false);
            (GetItemControl(value) as ScrollItemsViewItem)?.OnSelectedChanged(true);
            OnSelectIndexChanged?.Invoke(value);
        }
    } = -1;

    public object? SelectedItem => GetItemSource(SelectedIndex);
}
