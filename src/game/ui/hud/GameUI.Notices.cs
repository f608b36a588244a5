using Avalonia;

namespace Cangming.Game.UI;

/// <summary>The confirm boxes and the passing notices that everybody shares.</summary>
partial class GameUI
{
    public void OpenConfirmBox(string name, Predicate<GameConfirmBox>? beforeOpend = null) => confirmBoxManager.OpenConfirmBox(name, beforeOpend);

    public T? GetConfirmBox<T>() where T : GameConfirmBox => confirmBoxManager.GetConfirmBox<T>();

    public void BeforeGameSceneChanged(int crossSceneType)
    {
        viewManager.CloseAll();
        confirmBoxManager.CloseAll();
    }

    public void AfterGameSceneChanged(SceneTmpl sceneTmpl) => RefreshPausingStateButton();

    protected override void OnFrame()
    {
        viewManager.UpdateByGameUI(FrameClock.Delta);
        textRecords.UpdateByGameUI(FrameClock.Delta);
        var top = viewManager.GetOpenedTopView();
        // Over an open view it runs along the header, clear of tabs and columns; over an island, below its name and the sign.
        scrollerTip.Margin = new Thickness(0, top is null ? 108 : top is Views.IslandDetailView ? 190 : 62, 0, 0);
        scrollerTip.UpdateByGameUI(FrameClock.Delta);
        floatingTips.UpdateByGameUI(FrameClock.Delta);
        ShowShortages();
        attackSign.IsVisible = AttackCountdown.IsNeeded;

        // Whoever asks the quest for the way at home is led below it, to the fingers there.
        wayHome.IsReached = top is not Views.QuestView && FindOpenView<Views.IslandDetailView>() is { IsHome: true };
    }
}
