using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>The buttons around the island, the quest and the home.</summary>
partial class IslandDetailView : ActorListView.ICallBack, DataCache.IForceDataListener
{
    private const int IslandMessage = 1;
    private const int ProduceMessage = 4;

    /// <summary>Tells what comes in while the log of the world is out of sight.</summary>
    public void ShowNews(string? text, int messageType)
    {
        if (messageType is IslandMessage or ProduceMessage && !string.IsNullOrEmpty(text))
        {
            news.Add(text);
        }
    }

    public void RefreshPausingStateButton() => pausingState.IsChecked = GameApp.Instance.IsPausingGame;

    public void PauseOrResumeGame()
    {
        GameApp.Instance.PauseOrResumeGame();
        RefreshPausingStateButton();
    }

    public void OnInited() => ShowHomeButton();

    public void OnUpdated(ForceData data) => ShowHomeButton();

    public void GetShowActorList(List<ActorData> toList) => IslandResidents.Fill(toList, data, lookData);

    public void OnClicked(ActorData data) => GameUI.OpenView("RoleInfoView", data);

    public int MaxSupportSelectCount() => 1;

    public void OnSelectFinishClicked(ActorListView alv)
    {
    }

    private void InitButtons()
    {
        closeBtn.Click += (_, _) => Close();
        pausingState.Click += (_, _) => PauseOrResumeGame();
        reikiBtn.Click += (_, _) => DescView.Show(IslandReiki.Describe(data!.id));
        leaderBtn.Click += (_, _) => GameUI.Instance?.ShowPlayerActor();
        btnSetHomeCenter.Click += (_, _) => GameApp.Instance.RequestSetHomeCenterIsland(data!.id);
        actorsBtn.Click += (_, _) => GameUI.OpenView(nameof(ActorListView), this);
        plantBtn.Click += (_, _) => GameUI.OpenView(nameof(SelectSeedView), data);
        levelBtn.Click += (_, _) => GameUI.OpenView(nameof(BuildLevelView), data);
    }
}
