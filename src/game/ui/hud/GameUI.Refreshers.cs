using Cangming.Game.Client;
using Cangming.Game.UI.Views;
using Cangming.World;

namespace Cangming.Game.UI;

/// <summary>What the bar tells by itself.</summary>
partial class GameUI
{
    public void ShowMailAnimator() =>
        btnMail.IsVisible = HasView("FightMailView") && DataCache.Instance.fightMailList.Count > 0;

    /// <summary>While own armies are on their way out.</summary>
    public void ShowRecallBtn() => btnRecall.IsVisible = DataPool.Instance.fightCache.Values.Any(IsOut);

    /// <summary>While others march on an island of the family.</summary>
    public void ShowFightBtn() => btnFight.IsVisible = DataPool.Instance.GetIncomingAttacks().Any();

    public void ShowQuest() => questLine.ShowQuest();

    public void ShowShopRedPoint()
    {
        if (funcList.Children.FirstOrDefault(it => it.Tag is "ShopView") is { } shop)
        {
            shop.Classes.Set("news", DataCache.Instance.isShopRefresh);
        }
    }

    public void RefreshAcceleration()
    {
        var speed = GameApp.Instance.GetCurrentCustomGSWorldAccelerationSpeed();
        foreach (var item in accelerationSelect.Children.OfType<SetViewAccelerationItem>())
        {
            item.ShowSpeed(speed);
        }

        FindOpenView<SetView>()?.SetSelectAcceleration(speed);
    }

    public void RefreshPausingStateButton() => pausingState.IsChecked = GameApp.Instance.IsPausingGame;

    public void RefreshDifficultyShow(int difficulty) => mainUI.RefreshDifficultyShow(difficulty);

    /// <summary>Below a view that fills the window, the sea and its bar would be drawn for nothing.</summary>
    public void ShowSea(bool isShown)
    {
        hud.IsVisible = isShown;
        Display.GameScene.Current?.IsVisible = isShown;
    }

    public void ShowRedBox() => redbox.IsVisible = true;

    public void HideRedBox() => redbox.IsVisible = false;

    /// <summary>Writes a line into the log, under the year unless another header is given.</summary>
    public void PushMessage(string? header, string? content, int messageType)
    {
        var now = Display.GameScene.Current?.nowWorldTime ?? 0;
        mLogPanel.AddLogItem(string.IsNullOrEmpty(header) ? $"第{now / GSWorld.PeriodsOfYear + 1}年" : header, content ?? "", messageType);
        FindOpenView<IslandDetailView>()?.ShowNews(content, messageType);
    }

    private static bool IsOut(FightTeamData team) => team.attackForce == GSWorld.kCustomPlayerForceId && !team.isBack;
}
