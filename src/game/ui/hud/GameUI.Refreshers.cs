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

    /// <summary>
    /// Marks the stones while they would not buy the reiki of another year, the warehouse while it takes nothing more, and
    /// the workshops while somebody there waits in vain.
    /// </summary>
    private void ShowShortages()
    {
        var family = DataCache.Instance.playerForceData;
        var (reiki, isHalted) = (0, false);
        foreach (var island in DataPool.Instance.GetIslandMap().Values)
        {
            if (island.hostForce == family.id)
            {
                reiki += Math.Max(island.reikiCost - island.reikiRecover, 0);
                isHalted |= island.builds.Exists(BuildWork.IsHalted);
            }
        }

        mainUI.money.Classes.Set("short", family.money < reiki * GSWorld.PeriodsOfYear / GSConstants.MoneyChangeReiki);
        funcList.warehouse.Classes.Set("full", family.id != 0 && family.GetItemsCount() >= family.wareSize);
        funcList.workshop.Classes.Set("halted", isHalted);
    }

    private static bool IsOut(FightTeamData team) => team.attackForce == GSWorld.kCustomPlayerForceId && !team.isBack;
}
