using Cangming.Game.UIKit;

namespace Cangming.Game.UI.Views;

/// <summary>An item in <see cref="SelectItemView"/>.</summary>
public sealed partial class SelectItemNode : ScrollItemsViewItem
{
    public SelectItemNode() => InitializeComponent();

    protected override void OnItemSourceChanged() => show.Show((ItemData)ItemSource!);

    protected override void OnPointerClick() => SelectItemView.Choose((ItemData)ItemSource!);
}
