/*
 * Counts advert plays by id, 0 to 15, for the current local day. Both public methods drop an older
 * day's counts before they touch the array, so no timer is needed at midnight. Ids outside the
 * range read as 0 and are not counted.
 */
namespace Cangming.World;

/// <summary>How often each rewarded advert was played today. The window counts; the count is saved with the world.</summary>
partial class GSWorld
{
    private const int AdvertCount = 16;

    private static readonly DateTime _REF_TIME = new(2022, 1, 1, 0, 0, 0, DateTimeKind.Local);

    private readonly int[] rewardAdPlayedTimes = new int[AdvertCount];
    private DateTime lastTimeChangeRewardAdPlayedTimes;

    public int GetRewardAdPlayedTimes(int rewardAdId)
    {
        if (rewardAdId is < 0 or >= AdvertCount)
        {
            return 0;
        }

        ForgetYesterday();
        return rewardAdPlayedTimes[rewardAdId];
    }

    public void AddRewardAdPlayedTimes(int rewardAdId)
    {
        if (rewardAdId is < 0 or >= AdvertCount)
        {
            return;
        }

        ForgetYesterday();
        rewardAdPlayedTimes[rewardAdId]++;
    }

    /// <summary>
    /// Any other date clears the counts, even a later one after the clock was set back.
    /// </summary>
    private void ForgetYesterday()
    {
        if (lastTimeChangeRewardAdPlayedTimes.Date != DateTime.Today)
        {
            Array.Clear(rewardAdPlayedTimes);
            lastTimeChangeRewardAdPlayedTimes = DateTime.Today;
        }
    }
}
