using System.Globalization;
using Cangming.Game.CSDK;
using Cangming.Game.UI;

namespace Cangming.Game.Client;

/// <summary>Adverts that the player watches for a reward. The world stands still meanwhile.</summary>
partial class GameApp
{
    private const float LongestLoad = 20;

    private readonly Dictionary<int, IPlayAdCallback?> adVideoPlayCallback = []; // the plays that have not ended
    private TimeSpan nextShowVideoTimeLimit;
    private TimeSpan startPlayAdVideoTime;
    private int actorId;
    private bool hasPaused;

    public interface IPlayAdCallback
    {
        /// <summary>The advert was watched; the reward is up to the listener.</summary>
        void OnVideoPlayFinish();
    }

    internal TimeProvider Clock { get; set; } = TimeProvider.System;

    /// <summary>Goes on evenly, whatever the player or the end of summer time does to the clock.</summary>
    private TimeSpan Now => Clock.GetElapsedTime(0);

    private string TodayShowAdVideoTimesKey =>
        "kTodayShowAdVideoTimes-" + Clock.GetLocalNow().Date.ToString(CultureInfo.InvariantCulture);

    public static string GetAdLoadWaitingKey(int ad_id) => $"#kWaiting_Ad_load_{ad_id}";

    public int GetTodayShowAdVideoTimes() => StoredSettings.Instance.GetInt(TodayShowAdVideoTimesKey);

    public void AddTodayShowAdVideoTimes() => StoredSettings.Instance.SetInt(TodayShowAdVideoTimesKey, GetTodayShowAdVideoTimes() + 1);

    /// <summary>
    /// Starts an advert, or says why not. Without a callback the world gives the reward that belongs to it, to an actor
    /// where one is named.
    /// </summary>
    public void PlayAdVideo(int ad_id, IPlayAdCallback? callback, int actorId)
    {
        var now = Now;
        if (FindAdRefusal(ad_id, now) is { } refusal)
        {
            MessageBox.Show(refusal);
            return;
        }

        startPlayAdVideoTime = now;
        adVideoPlayCallback[ad_id] = callback;
        this.actorId = actorId;
        var sdk = SDKImpl.Instance;
        if (!sdk.IsSupportAdVideo())
        {
            MessageBox.Show("不支持广告!");
            return;
        }

        PauseForAdvert();
        if (sdk.IsAdVideoLoaded(ad_id) == 1)
        {
            sdk.ShowAdVideo(ad_id);
            return;
        }

        Log.Info($"---------------LoadAdVideo:{ad_id}");
        Waitting.Start(GetAdLoadWaitingKey(ad_id), LongestLoad);
        var row = AdvertisingTmpl.Find(ad_id)!;
        sdk.LoadAdVideo(row.adCodeId, row.isExpressVideoAd, ad_id);
    }

    public void OnGetVideoAdReward(int ad_id)
    {
        ResumeAfterAdvert();
        var now = Now;
        if (now - startPlayAdVideoTime < TimeSpan.FromSeconds(GAMECFG.Instance.adVideoPlayGetRewardMinDuration))
        {
            MessageBox.Show("广告奖励尚未初始化,获取失败!");
            return;
        }

        if (!adVideoPlayCallback.Remove(ad_id, out var callback))
        {
            Log.Error("---------------OnVideoAdComplete: 此次广告不存在");
            return;
        }

        nextShowVideoTimeLimit = now + TimeSpan.FromSeconds(GAMECFG.Instance.adVideoPlayCD);
        if (callback is not null)
        {
            callback.OnVideoPlayFinish();
        }
        else
        {
            AddVideoAdRewardMerits(ad_id);
            SendAdvertReward(ad_id, actorId);
        }

        CustomGSWorld?.AddRewardAdPlayedTimes(ad_id);
        AddTodayShowAdVideoTimes();
    }

    /// <summary>True when the advert brings merits of its own.</summary>
    public static bool AddVideoAdRewardMerits(int ad_id)
    {
        if (AdvertisingTmpl.Find(ad_id) is not { meritNum: not 0 } row)
        {
            return false;
        }

        MeritsManager.Instance.ChangeMerits(row.meritNum);
        return true;
    }

    private void PauseForAdvert()
    {
        hasPaused |= !IsPausingGame;
        PauseGame();
    }

    /// <summary>A pause that the player made goes on.</summary>
    private void ResumeAfterAdvert()
    {
        if (hasPaused)
        {
            hasPaused = false;
            ResumeGame();
        }
    }

    private string? FindAdRefusal(int ad_id, TimeSpan now)
    {
        if (GetTodayShowAdVideoTimes() >= GAMECFG.Instance.maxShowAdVideoTimesOneDay)
        {
            return "今日观看广告次数已达上限!";
        }

        if (CustomGSWorld is { IsSavingRecord: true })
        {
            return "当前正在存档中,请稍后尝试播放广告!";
        }

        if (nextShowVideoTimeLimit > now)
        {
            return $"广告冷却中,请{(int)(nextShowVideoTimeLimit - now).TotalSeconds}秒后观看!";
        }

        Log.Info($"---------------PlayAdVideo:{ad_id}");
        if (AdvertisingTmpl.Find(ad_id) is not { } row)
        {
            return $"广告配置找不到!{ad_id}";
        }

        if (CustomGSWorld?.GetRewardAdPlayedTimes(ad_id) >= row.dayLimit)
        {
            return $"当前广告类型奖励已达上限!{ad_id}";
        }

        return SDKImpl.Instance.IsAdVideoLoaded(ad_id) == 2 ? $"广告正在加载中!{ad_id}" : null;
    }
}
