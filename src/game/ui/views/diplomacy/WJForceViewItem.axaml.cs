using Cangming.Engine.UIKit;

namespace Cangming.Game.UI.Views;

/// <summary>A force that the family knows, and how they stand.</summary>
public sealed partial class WJForceViewItem : ScrollItemsViewItem
{
    /// <summary>From this friendship on.</summary>
    public const int Friends = 500;

    public WJForceViewItem()
    {
        InitializeComponent();
        gift.Click += (_, _) => OnGiftClicked();
        marry.Click += (_, _) => OnMarryClicked();
    }

    public static string GetFriendShipDesc(int friendShip) => friendShip switch
    {
        >= 1000 => "世交",
        >= Friends => "友好",
        >= 0 => "中立",
        >= -500 => "敌对",
        _ => "世仇",
    };

    public void OnGiftClicked() => GameUI.Open<WJGiftView>(ItemSource);

    public void OnMarryClicked() => GameUI.Open<WJMarryView>(ItemSource);

    protected override void OnItemSourceChanged()
    {
        var data = (FriendShipData)ItemSource!;
        forceName.Text = Names.Force(data.forceId, "") ?? "***";
        friendShip.Text = $"{data.friendShip}";
        friendShipDesc.Text = GetFriendShipDesc(data.friendShip);
        friendShipDesc.Classes.Set("warning", data.friendShip < 0);
        friendShipDesc.Classes.Set("heading", data.friendShip >= Friends);
        forcePower.Text = ForcesLvTmpl.GetPowerLvDesc(data.forceType, data.forcePower);
    }
}
