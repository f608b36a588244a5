namespace Cangming.Game.UI;

partial class GameUI
{
    public MenuPopup menuPopup { get; } = new();
    public GameMainUI mainUI { get; } = new();
    public void ShowMailAnimator() => throw new NotImplementedException();
    public void ShowRecallBtn() => throw new NotImplementedException();
    public void ShowFightBtn() => throw new NotImplementedException();
    public void ShowQuest() => throw new NotImplementedException();
    public void ShowShopRedPoint() => throw new NotImplementedException();
    public void RefreshPausingStateButton() => throw new NotImplementedException();
    public void ShowRedBox() => throw new NotImplementedException();
    public void HideRedBox() => throw new NotImplementedException();
    public void PushMessage(string? header, string? content, int messageType) => throw new NotImplementedException();
    public void OpenConfirmBox(string name) => throw new NotImplementedException();
}
public sealed class GameMainUI { public void RefreshDifficultyShow() => throw new NotImplementedException(); }
