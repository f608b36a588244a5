using Cangming.Engine.UIKit;
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>The title of one piece of news.</summary>
public sealed partial class LoginNoticeTypeItem : ScrollItemsViewItem
{
    public LoginNoticeTypeItem() => InitializeComponent();

    protected override void OnItemSourceChanged() => nameText.Text = (ItemSource as RemoteNoticeData)?.tittle;

    protected override void OnPointerClick() => ParentView!.SelectedIndex = ItemIndex;
}
