using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>The buttons around the island, the quest and the home.</summary>
partial class IslandDetailView : DataCache.IForceDataListener
{
    // The bar stays on the island: its pause, its quest and its leader are the island's too.
    public void RefreshPausingStateButton() => GameUI.Instance?.RefreshPausingStateButton();

    public void PauseOrResumeGame() => GameUI.Instance?.PauseOrResumeGame();

    public void ShowQuest() => GameUI.Instance?.ShowQuest();

    public void OnQuestClicked() => GameUI.Instance?.OnQuestClicked();

    public void ShowPlayerActor() => GameUI.Instance?.ShowPlayerActor();

    /// <summary>Who uses the island's reiki; once there is none, the words lead to the spring that has to be repaired.</summary>
    public void OnLookReikiClicked()
    {
        if (SpringSign.IsDry(data) && data!.builds.Find(it => BuildingKind.Of(it.typeId) == BuildingKind.Spring) is { } spring)
        {
            GameUI.Open<BuildGradeView>(spring);
        }
        else
        {
            DescView.Show(IslandReiki.Describe(data!.id));
        }
    }

    public void OnSetHomeCenterClicked() => GameApp.Instance.RequestSetHomeCenterIsland(data!.id);

    public void OnLookActorClicked() => GameUI.Open<ActorListView>(new IslandResidents(data, lookData));

    public void OnBatchPlantClicked() => GameUI.Open<SelectSeedView>(data);

    public void OnBatchLevelClicked() => GameUI.Open<BuildLevelView>(data);

    public void OnInited() => ShowHomeButton();

    public void OnUpdated(ForceData data) => ShowHomeButton();

    private void InitButtons()
    {
        closeBtn.Click += (_, _) => Close();
        reikiBtn.Click += (_, _) => OnLookReikiClicked();
        btnSetHomeCenter.Click += (_, _) => OnSetHomeCenterClicked();
        actorsBtn.Click += (_, _) => OnLookActorClicked();
        plantBtn.Click += (_, _) => OnBatchPlantClicked();
        levelBtn.Click += (_, _) => OnBatchLevelClicked();
    }
}
