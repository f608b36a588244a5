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

    protected override void OnItemSourceChanged() => show.Show((ItemData)ItemSource!);

    protected override void OnPointerClick() => SelectItemView.Choose((ItemData)ItemSource!);
}
