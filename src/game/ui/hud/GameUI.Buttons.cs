using Avalonia.Controls;
using Avalonia.LogicalTree;
using Avalonia.Media;
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.Game.UI.Views;

namespace Cangming.Game.UI;

/// <summary>The bar: a button for every view that nothing else opens, and for what concerns the whole family.</summary>
partial class GameUI
{
    private const int TestIsland = 2;

    /// <summary>Saves the world at once.</summary>
    public void SaveRecord() => Tip.Show(GameApp.Instance.SaveCustomGSWorld() ? "存档成功!" : "存档失败!");

    public void ShowPlayerHomeCenterIslandDetailView()
    {
        if (DataPool.Instance.TryGetIslandData(DataCache.Instance.playerForceData.homeCenterIslandId) is { } island)
        {
            Open<IslandDetailView>(island);
        }
    }

    public void ShowPlayerActor()
    {
        if (DataCache.Instance.TryGetLeaderActor() is { } leader)
        {
            Open<RoleInfoView>(leader);
        }
        else
        {
            Tip.Show("找不到角色!");
        }
    }

    public void PauseOrResumeGame() => GameApp.Instance.PauseOrResumeGame();

    public void ShowHomeFov() => GameScene.Current?.InitLookAtPointPosition();

    public void OnAddSuperAccelerationClicked() => SetView.OnAddSuperAccelerationClicked();

    /// <summary>For trying out fights; no button leads here.</summary>
    public void TestFight() => GameApp.Instance.SendStartFight(TestIsland);

    public void OnQuestClicked()
    {
        if (DataCache.Instance.quest is { id: > 0 } quest)
        {
            Open<QuestView>(quest);
        }
    }

    public void OnCancelExpeditionClicked() => MessageBox.Show("是否召回所有出征队伍", "确认", "取消", CancelExpeditionCallBack);

    /// <summary>Clears the sea of the round buttons, or brings them back.</summary>
    public void ChangeFoldFuncList() => funcListAnimator.OnFoldChangeClicked();

    private static void CancelExpeditionCallBack(byte result, object? param)
    {
        if (result == MessageBox.Confirmed)
        {
            foreach (var team in DataPool.Instance.fightCache.Values.Where(IsOut))
            {
                GameApp.Instance.Send(new C2S_CancelExpedition { id = team.id });
            }
        }
    }

    // A view that lies below another, or below the island, is wanted on top.
    private void OnViewButtonClicked(string view)
    {
        if (FindView(view) == viewManager.GetOpenedTopView())
        {
            OpenOrCloseView(view);
        }
        else
        {
            OpenView(view);
        }
    }

    private void InitButtons()
    {
        foreach (var button in hud.GetLogicalDescendants().OfType<Button>())
        {
            if (button.Tag is string view)
            {
                button.Click += (_, _) => OnViewButtonClicked(view);
            }
        }

        btnIsland.Click += (_, _) => ShowPlayerHomeCenterIslandDetailView();
        btnSave.Click += (_, _) => SaveRecord();
        btnHome.Click += (_, _) => ShowHomeFov();
        btnRecall.Click += (_, _) => OnCancelExpeditionClicked();
        btnFight.Click += (_, _) => OnViewButtonClicked("ExplorationView");
        btnAddAcceleration.Click += (_, _) => OnAddSuperAccelerationClicked();
        pausingState.Click += (_, _) => PauseOrResumeGame();
        mainUI.leader.Click += (_, click) =>
        {
            // The button on it tells by itself what the leader lacks.
            if (click.Source == mainUI.leader)
            {
                ShowPlayerActor();
            }
        };
        btnFold.Click += (_, _) => ChangeFoldFuncList();
        funcListAnimator.FoldChanged += () => foldArrow.RenderTransform = funcListAnimator.st == 0 ? null : new ScaleTransform(-1, 1);
    }
}
