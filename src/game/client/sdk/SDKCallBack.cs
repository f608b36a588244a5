namespace Cangming.Game.CSDK;

/// <summary>What a platform tells by itself.</summary>
public sealed class SDKCallBack
{
    public static SDKCallBack Instance { get; } = new();

    /// <summary>Hears of a text that the player copied elsewhere.</summary>
    public Action<string>? OnPasteboardCallback { get; set; }

    public void OnPasteboardCB(string content) => OnPasteboardCallback?.Invoke(content);
}
