/*
 * Settles the price of the chosen talents and gifts, and lets adverts add merits. OnNextClicked
 * compares Need with GetMerits and either offers an advert or copies the chosen ids to the host
 * and starts the game. Both an advert and a payment store the result of ChangeMerits in
 * bringInMerits, on which the other checks rest.
 */
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>How the choice is paid, and the merits that adverts bring.</summary>
partial class CreateRoleTalentPanel : GameApp.IPlayAdCallback
{
    private const int kPlayAdVideoAdId = 0;

    private int hadGetAdVideoRewardTimes;

    public void OnPlayAdVideoClicked()
    {
        if (hadGetAdVideoRewardTimes < GAMECFG.Instance.maxAdVideoTalentRewardTimes)
        {
            GameApp.Instance.PlayAdVideo(kPlayAdVideoAdId, this, 0);
        }
        else
        {
            MessageBox.Show($"广告功德奖励只能领取{GAMECFG.Instance.maxAdVideoTalentRewardTimes}次!");
        }
    }

    public void OnVideoPlayFinish()
    {
        hadGetAdVideoRewardTimes++;
        // An advert without a row adds 0 merits, yet has used up one of the allowed times.
        bringInMerits = MeritsManager.Instance.ChangeMerits(AdvertisingTmpl.Find(kPlayAdVideoAdId)?.meritNum ?? 0);
        RefreshMeritsInfo();
    }

    public void OnNextClicked()
    {
        var need = Need;
        if (need > GetMerits())
        {
            MessageBox.Show("功德点不足，是否播放广告获得功德？", "确定", "取消", (answer, _) =>
            {
                if (answer == MessageBox.Confirmed)
                {
                    OnPlayAdVideoClicked();
                }
            });
            return;
        }

        var data = Host.createRoleData;
        // Without clearing, a second click after a failed start would append the same ids again.
        data.talents.Clear();
        data.talents.AddRange(selectedTalent.Select(it => it.id));
        data.select.Clear();
        data.select.AddRange(selectedNode.Select(it => it.id));

        // Only a world that exists costs anything, and what everybody may spend is not taken from those who have less.
        if (Host.OnStartGame() && bringInMerits >= need)
        {
            // With 3 saved merits and a need of 4 the start is allowed, as GetMerits gives 5, but
            // 3 is below 4 and nothing is taken.
            bringInMerits = MeritsManager.Instance.ChangeMerits(-need);
        }
    }
}
