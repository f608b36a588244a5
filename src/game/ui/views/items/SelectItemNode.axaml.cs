using Avalonia.Controls;
using Cangming.Engine.UIKit;

namespace Cangming.Game.UI.Views;

/// <summary>An item in <see cref="SelectItemView"/>.</summary>
public sealed partial class SelectItemNode : ScrollItemsViewItem
{
    public SelectItemNode() => InitializeComponent();

    protected override void OnItemSourceChanged()
    {
        var item = (ItemData)ItemSource!;
        show.Show(item);

        // A click chooses at once, so what the item does has to be told before.
        ToolTip.SetTip(this, ItemTmpl.Find(item.itemTmplId) is { } proto ? ItemPopupTextBuilder.BuildPropDesc(item, proto) : null);
    }

    protected override void OnPointerClick() => SelectItemView.Choose((ItemData)ItemSource!);
}
