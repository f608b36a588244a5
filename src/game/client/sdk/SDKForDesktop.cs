using Cangming.Game.Client;

namespace Cangming.Game.CSDK;

/// <summary>The game as it ships: in place of an advert it shows lanterns on the sea for a few breaths.</summary>
public sealed class SDKForDesktop : SDKForWindows
{
    private const double SecondsOverLeast = 2;

    public override bool IsSupportAdVideo() => true;

    public override void LoadAdVideo(int videoPos, int isExpress, int callbackParam) => GameApp.Instance.OnVideoAdLoaded(callbackParam);

    public override void ShowAdVideo(int callbackParam)
    {
        var card = new AdvertCard(callbackParam) { Rest = GAMECFG.Instance.adVideoPlayGetRewardMinDuration + SecondsOverLeast };
        card.Ended += () =>
        {
            // In this order: an advert that is closed brings nothing any more.
            GameApp.Instance.OnVideoAdComplete(callbackParam);
            GameApp.Instance.OnVideoAdClosed(callbackParam);
        };
        GameWindow.Current!.Top.Children.Add(card);
        GameApp.Instance.OnVideoAdShow(callbackParam);
    }
}
