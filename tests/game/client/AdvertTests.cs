/*
 * Plays adverts in a running game to check the reward, the pause between adverts and the daily
 * limit. A HandClock replaces the game's clock, so hours pass at once, while FrameClock separately
 * moves the advert card on.
 */
using Avalonia.Headless.XUnit;
using Cangming.Config;
using Cangming.Engine.Platform;
using Cangming.Game.Client;
using Cangming.Game.Tests.Journeys;

namespace Cangming.Game.Tests.Client;

public class AdvertTests
{
    [AvaloniaFact]
    public async Task An_advert_is_rewarded_after_a_pause_and_only_so_often_a_day()
    {
        var window = await Journey.Begin();
        var clock = new HandClock();
        GameApp.Instance.Clock = clock;
        var watched = new Watched();
        var (pause, most) = (GAMECFG.Instance.adVideoPlayCD, GAMECFG.Instance.maxShowAdVideoTimesOneDay);

        await Watch();
        Assert.Equal(1, watched.Times);
        // Setting the clock back must not lengthen the pause, which follows passed time.
        clock.Set(-60);
        // The pause runs from the advert's end, and the rest is rounded down: a pause of 60 would
        // leave 49.5 seconds, shown as 49.
        Assert.Equal($"广告冷却中,请{pause - 11}秒后观看!", Refusal(after: 10.5));
        for (var times = 1; times < most; times++)
        {
            clock.Pass(pause);
            await Watch();
        }

        Assert.Equal("今日观看广告次数已达上限!", Refusal(after: 3600));
        clock.Pass(24 * 3600);
        await Watch();
        Assert.Equal(most + 1, watched.Times);

        // The game is shared by the tests of this assembly, so the real clock must return.
        GameApp.Instance.Clock = TimeProvider.System;
        window.Close();

        async Task Watch()
        {
            GameApp.Instance.PlayAdVideo(0, watched, 0);
            await window.Until(() => window.Find<AdvertCard>() is not null);
            clock.Pass(5);
            clock.Set(-60);
            while (window.Find<AdvertCard>() is not null)
            {
                FrameClock.Advance(0.2);
            }

            FrameClock.Advance(0.2);
        }

        string? Refusal(double after)
        {
            clock.Pass(after);
            GameApp.Instance.PlayAdVideo(0, watched, 0);
            return window.TakeMessage();
        }
    }

    private sealed class Watched : GameApp.IPlayAdCallback
    {
        public int Times { get; private set; }

        public void OnVideoPlayFinish() => Times++;
    }
}
