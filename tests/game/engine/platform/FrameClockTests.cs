using Avalonia.Headless.XUnit;
using Cangming.Engine.Platform;

namespace Cangming.Game.Tests.Platform;

public class FrameClockTests
{
    [AvaloniaFact]
    public void Fixed_steps_keep_to_real_time_and_a_pause_is_not_caught_up()
    {
        var (steps, frames) = (0, 0);
        using var _ = Subscription.To(() => steps++, fixedUpdate: true);
        using var __ = Subscription.To(() => frames++);

        for (var i = 0; i < 250; i++)
        {
            FrameClock.Advance(1 / 50.0);
        }

        Assert.Equal((250, 250), (steps, frames));
        FrameClock.Advance(60);
        Assert.Equal((260, 251), (steps, frames));
    }

    [AvaloniaFact]
    public void What_throws_does_not_stop_the_rest_of_the_frame()
    {
        var reached = false;
        using var _ = Subscription.To(() => throw new InvalidOperationException("on purpose"));
        using var __ = Subscription.To(() => reached = true);
        MainThread.Run(() => throw new InvalidOperationException("on purpose"));

        FrameClock.Advance(0.02);

        Assert.True(reached);
    }

    [AvaloniaFact]
    public void Work_of_other_threads_is_done_in_the_next_frame_in_its_order()
    {
        List<int> done = [];
        var writer = new Thread(() =>
        {
            for (var i = 0; i < 1000; i++)
            {
                var number = i;
                MainThread.Run(() => done.Add(number));
            }
        });
        writer.Start();
        writer.Join();
        MainThread.Run(() => MainThread.Run(() => done.Add(-1)));

        FrameClock.Advance(0.02);
        Assert.Equal(Enumerable.Range(0, 1000), done);
        FrameClock.Advance(0.02);
        Assert.Equal(-1, done[^1]);
    }

    private sealed class Subscription(Action end) : IDisposable
    {
        public static Subscription To(Action action, bool fixedUpdate = false)
        {
            if (fixedUpdate)
            {
                FrameClock.FixedUpdate += action;
                return new Subscription(() => FrameClock.FixedUpdate -= action);
            }

            FrameClock.Update += action;
            return new Subscription(() => FrameClock.Update -= action);
        }

        public void Dispose() => end();
    }
}
