namespace Cangming.Game.UI;

/// <summary>Shows that the game waits for something, until that ends or takes too long.</summary>
public static class Waitting
{
    public static void Start(string key, float timeOut) => AppGUI.Instance.WaitingView.Push(key, timeOut);

    public static void End(string key) => AppGUI.Instance.WaitingView.Remove(key);
}
