using Cangming.Engine.UIKit;

namespace Cangming.Game.UI.Views;

/// <summary>An entry of the chronicle.</summary>
public sealed partial class FamilyLogListItem : ScrollItemsViewItem
{
    public const double TextSize = 17;

    public FamilyLogListItem() => InitializeComponent();

    public RichText GetChatContent() => chatContent;

    protected override void OnItemSourceChanged() => chatContent.Text = ItemSource as string;
}
