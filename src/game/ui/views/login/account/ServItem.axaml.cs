using Avalonia.VisualTree;
using Cangming.Engine.UIKit;
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>One server and how full it is.</summary>
public sealed partial class ServItem : ScrollItemsViewItem
{
    public ServItem() => InitializeComponent();

    protected override void OnItemSourceChanged()
    {
        var server = (RemoteServData)ItemSource!;
        NameText.Text = server.name;
        ServState.SetState(server.status);
    }

    protected override void OnPointerClick() => this.FindAncestorOfType<ServerListView>()?.CloseView();
}
