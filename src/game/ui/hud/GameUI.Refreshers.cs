using Avalonia;
using Cangming.Game.Client;
using Cangming.Game.UI.Views;
using Cangming.World;

namespace Cangming.Game.UI;

/// <summary>What the bar tells by itself.</summary>
partial class GameUI
{
    private const string ShopRedpoint = "func.shop";

    public void ShowMailAnimator() => btnMail.Classes.Set("FmailShow", DataCache.Instance.fightMailList.Count > 0);

    /// <summary>While own armies are on their way out.</summary>
    public void ShowRecallBtn() => btnRecall.IsVisible = DataPool.Instance.fightCache.Values.Any(IsOut);

    /// <summary>While others march on an island of the family.</summary>
    public void ShowFightBtn() => btnFight.IsVisible = DataPool.Instance.GetIncomingAttacks().Any();

    public void ShowQuest() => questLine.ShowQuest();

    public void ShowShopRedPoint()
    {
        if (DataCache.Instance.isShopRefresh)
        {
            OpenRedpoint(ShopRedpoint);
        }
        else
        {
            CloseRedpoint(ShopRedpoint);
        }
    }

    public void RefreshAcceleration() => FindOpenView<SetView>()?.SetSelectAcceleration(GameApp.Instance.GetCurrentCustomGSWorldAccelerationSpeed());

    public void RefreshPausingStateButton() => pausingState.IsChecked = GameApp.Instance.IsPausingGame;

    /// <summary>Below a view that fills the window, the sea would be drawn for nothing.</summary>
    public void ShowSea(bool isShown)
    {
        btnHome.IsVisible = isShown;
        // The way back to the sea stands above an island, where the sign would cover it.
        attackSign.Margin = new Thickness(0, isShown ? 58 : 140, 0, 0);
        Display.GameScene.Current?.IsVisible = isShown;
    }

    // Fights are shown in a view, which needs nothing of the bar.
    public void ShowBattleSceneUI()
    {
    }

    public void HideBattleSceneUI()
    {
    }

    public void ShowRedBox() => redbox.IsVisible = true;

    public void HideRedBox() => redbox.IsVisible = false;

    /// <summary>Marks the stones while they would not buy the reiki of another year, and the warehouse while it takes nothing more.</summary>
    private void ShowShortages()
    {
        var family = DataCache.Instance.playerForceData;
        var reiki = 0;
        foreach (var island in DataPool.Instance.GetIslandMap().Values)
        {
            var isFilledUp = island.hostForce == family.id && island.reiki > 0 && island.builds.Exists(it => it.autoSupplyReiki);
            reiki += isFilledUp ? Math.Max(island.reikiCost - island.reikiRecover, 0) : 0;
        }

        mainUI.money.Classes.Set("short", family.money < reiki * GSWorld.PeriodsOfYear / GSConstants.MoneyChangeReiki);
        funcList.warehouse.Classes.Set("full", family.id != 0 && family.GetItemsCount() >= family.wareSize);
    }

    private static bool IsOut(FightTeamData team) => team.attackForce == GSWorld.kCustomPlayerForceId && !team.isBack;
}
