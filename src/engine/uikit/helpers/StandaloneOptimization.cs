namespace Cangming.Engine.UIKit;

/// <summary>Leaves a millisecond of every frame to the rest of the machine.</summary>
public static class StandaloneOptimization
{
    private static bool isStarted;

    public static void Start()
    {
        if (!isStarted)
        {
            isStarted = true;
            FrameClock.Update += () => Thread.Sleep(1);
        }
    }
}
