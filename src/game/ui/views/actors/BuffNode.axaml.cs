using Cangming.Engine.UIKit;

namespace Cangming.Game.UI.Views;

/// <summary>A line of <see cref="BuffView"/>.</summary>
public sealed partial class BuffNode : ScrollItemsViewItem
{
    public BuffNode() => InitializeComponent();

    protected override void OnItemSourceChanged()
    {
        var buff = (BuffInfo)ItemSource!;
        (name.Text, desc.Text) = (buff.name, buff.describe);
    }
}
