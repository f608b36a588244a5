using Avalonia.Controls;

namespace Cangming.Engine.UIKit;

/// <summary>The base of rows and cells. Styles find the selected one by ":selected".</summary>
public class ScrollItemsViewItem : LiveControl
{
    private readonly PressGuard press;

    public ScrollItemsViewItem()
    {
        press = new PressGuard(this);
        new PointerGestures(this).Clicked += _ => OnPointerClick();
    }

    /// <summary>What it shows now; null before it was bound.</summary>
    public object? ItemSource { get; private set; }

    public int ItemIndex { get; internal set; }

    /// <summary>The list it belongs to.</summary>
    public ScrollItemsView? ParentView { get; internal set; }

    /// <summary>What it stands for. The world can move a list's rows while one is pressed: that is no click.</summary>
    protected virtual object? Identity => ItemSource;

    public void BindingData(int itemIndex, object itemSource, bool isSelected)
    {
        (ItemIndex, ItemSource) = (itemIndex, itemSource);
        press.Show(Identity);
        OnItemSourceChanged();
        OnSelectedChanged(isSelected);
    }

    public void OnSelectedChanged(bool isSelected)
    {
        PseudoClasses.Set(":selected", isSelected);
        ShowSelect(isSelected);
    }

    /// <summary>It got an item: the time to show it.</summary>
    protected virtual void OnItemSourceChanged()
    {
    }

    protected virtual void ShowSelect(bool isSelected)
    {
    }

    /// <summary>Clicked, and not on a button inside it.</summary>
    protected virtual void OnPointerClick()
    {
    }
}
