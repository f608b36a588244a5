using Avalonia.VisualTree;
using Cangming.Engine.UIKit;

namespace Cangming.Game.UI.Views;

/// <summary>An item in <see cref="SelectItemView"/>.</summary>
public sealed partial class SelectItemNode : ScrollItemsViewItem
{
    public SelectItemNode()
    {
        InitializeComponent();
        PointerEntered += (_, _) => this.FindAncestorOfType<SelectItemView>()?.Describe(ItemSource as ItemData);
    }

    protected override object? Identity => (ItemSource as ItemData)?.id;

    public void SetData(ItemData? item) => show.Show(item);

    public void OnClicked()
    {
        SelectItemView.SetSelectItem((ItemData)ItemSource!);
        SelectItemView.OnClicked();
    }

    protected override void OnItemSourceChanged() => SetData(ItemSource as ItemData);

    protected override void OnPointerClick()
    {
        if (ItemSource is ItemData)
        {
            OnClicked();
        }
    }
}
