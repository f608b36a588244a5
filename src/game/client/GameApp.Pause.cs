using Cangming.Game.UI;

namespace Cangming.Game.Client;

/// <summary>How fast the world runs, and whether.</summary>
partial class GameApp
{
    public bool IsPausingGame => CustomGSWorld is { IsPausingGame: true };

    public void PauseGame() => SetPausing(true);

    public void ResumeGame() => SetPausing(false);

    /// <summary>Turns the world's pause over. True when it pauses now.</summary>
    public bool PauseOrResumeGame()
    {
        SetPausing(!IsPausingGame);
        return IsPausingGame;
    }

    public float GetCurrentCustomGSWorldAccelerationSpeed() => CustomGSWorld?.accelerationSpeed ?? 0;

    public void SetCurrentCustomGSWorldAccelerationSpeed(float speed)
    {
        if (CustomGSWorld is { } world)
        {
            world.accelerationSpeed = speed;
            GameUI.Instance?.RefreshAcceleration();
        }
    }

    /// <summary>Seconds of the highest speed that are left.</summary>
    public int GetCurrentCustomGSWorldSuperAccelerationLastTime() => (int)(CustomGSWorld?.superAccelerationLastTime ?? 0);

    public string GetCurrentCustomGSWorldUUID() => CustomGSWorld!.GetRecordUUID();

    private void SetPausing(bool isPausing)
    {
        if (CustomGSWorld is { } world && world.IsPausingGame != isPausing)
        {
            world.IsPausingGame = isPausing;
            OnPauseGameStateChanged();
        }
    }

    private static void OnPauseGameStateChanged() => GameUI.Instance?.RefreshPausingStateButton();
}
