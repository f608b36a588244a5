using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.VisualTree;
using Cangming.Engine.UIKit;

namespace Cangming.Game.UI.Views;

/// <summary>The name of one zone.</summary>
public sealed class AreaItem : ScrollItemsViewItem
{
    private readonly TextBlock nameText = new() { VerticalAlignment = VerticalAlignment.Center };

    public AreaItem()
    {
        Classes.Add("row");
        Height = 44;
        Content = nameText;
    }

    private ServerListView? View => this.FindAncestorOfType<ServerListView>();

    protected override void OnItemSourceChanged() => nameText.Text = ItemSource as string;

    // The zone that is shown is marked, whatever the list itself has selected.
    protected override void ShowSelect(bool isSelected) => PseudoClasses.Set(":selected", View?.SelectAreaName == nameText.Text);

    protected override void OnPointerClick() => View?.SetSelectArea(nameText.Text);
}
