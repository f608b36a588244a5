/*
 * Receives the advert service's reports and moves their work to the main thread, where the pending
 * plays and the pause are handled. A play is pending while its id is in adVideoPlayCallback:
 * loading shows it, completion pays and removes it, failure or closing removes it unpaid.
 */
using Cangming.Game.CSDK;
using Cangming.Game.UI;

namespace Cangming.Game.Client;

/// <summary>What the advert service tells, on any thread.</summary>
partial class GameApp
{
    /// <summary>
    /// Taken when the object is built, so GameApp must be constructed on the main thread.
    /// </summary>
    private readonly int mainThreadId = Environment.CurrentManagedThreadId;

    public void OnVideoAdLoaded(int ad_id)
    {
        Log.Info($"---------------OnVideoAdLoaded:{ad_id}");
        RunInMainThread(() =>
        {
            // A play that has ended in the meantime is not shown.
            if (adVideoPlayCallback.ContainsKey(ad_id))
            {
                Waitting.End(GetAdLoadWaitingKey(ad_id));
                Log.Info($"---------------call ShowAdVideo:{ad_id}");
                SDKImpl.Instance.ShowAdVideo(ad_id);
            }
        });
    }

    public void OnVideoAdFailed(int ad_id, string? message)
    {
        Log.Info($"---------------OnVideoAdFailed:{ad_id},Message={message}");
        RunInMainThread(() =>
        {
            EndAdVideo(ad_id);
            MessageBox.Show("获取广告失败，请稍后再重新尝试!");
            Waitting.End(GetAdLoadWaitingKey(ad_id));
        });
    }

    public void OnVideoAdShow(int ad_id) => Log.Info($"---------------OnVideoAdShow:{ad_id}");

    public void OnVideoAdClicked(int ad_id) => Log.Info($"---------------OnVideoAdClicked:{ad_id}");

    public void OnVideoAdClosed(int ad_id)
    {
        Log.Info($"---------------OnVideoAdClosed:{ad_id}");
        RunInMainThread(() => EndAdVideo(ad_id));
    }

    public void OnVideoAdComplete(int ad_id)
    {
        Log.Info($"---------------OnVideoAdComplete:{ad_id}");
        // On the main thread the reward is given within this call, so a closing reported next
        // cannot remove the pending play first.
        if (Environment.CurrentManagedThreadId == mainThreadId)
        {
            OnGetVideoAdReward(ad_id);
        }
        else
        {
            RunInMainThread(() => OnGetVideoAdReward(ad_id));
        }
    }

    /// <summary>
    /// Harmless after a reward: the entry is gone by then, and the game resumes only if an advert
    /// had paused it.
    /// </summary>
    private void EndAdVideo(int ad_id)
    {
        ResumeAfterAdvert();
        adVideoPlayCallback.Remove(ad_id);
    }
}
