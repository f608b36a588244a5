using Avalonia.Threading;
using Cangming.Engine.Platform;

namespace Cangming.Game.Tests;

internal static class Frames
{
    /// <summary>Lets a few frames pass, each with its layout.</summary>
    public static void Pass()
    {
        for (var i = 0; i < 3; i++)
        {
            FrameClock.Advance(0.02);
            Dispatcher.UIThread.RunJobs();
        }
    }

    /// <summary>Lets frames pass until something has happened; fails after a minute.</summary>
    public static async Task Until(Func<bool> condition)
    {
        var end = DateTime.UtcNow.AddMinutes(1);
        while (!condition())
        {
            Assert.True(DateTime.UtcNow < end, "It did not happen.");
            FrameClock.Advance(0.02);
            await Task.Delay(1);
        }
    }
}
