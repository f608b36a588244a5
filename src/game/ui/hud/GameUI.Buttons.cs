using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.Game.UI.Views;

namespace Cangming.Game.UI;

/// <summary>The bar: a button for every view that nothing else opens, and for what concerns the whole family.</summary>
partial class GameUI
{
    private const float TipTime = 3;

    private static readonly (string Text, string View)[] functions =
    [
        ("族人", "ActorListView"), ("招收", "RecruitView"), ("仓库", "WarehouseView"), ("商铺", "ShopView"),
        ("作坊", "BuildView"), ("派工", "WorkView"), ("岛屿", "IslandListView"), ("家族", "FamilyView"), ("职司", "PositionView"),
        ("藏经", "CangjingGeView"), ("分赏", "AutoRewardView"), ("历练", "ExploreView"), ("外交", "WJForceView"), ("大比", "ContestListView"),
        ("榜单", "RankListView"), ("族史", "FamilyLogView"),
    ];

    /// <summary>Saves the world at once.</summary>
    public void SaveRecord() => Tip.Show(GameApp.Instance.SaveCustomGSWorld() ? "存档成功!" : "存档失败!", TipTime);

    public void ShowPlayerHomeCenterIslandDetailView()
    {
        if (DataPool.Instance.TryGetIslandData(DataCache.Instance.playerForceData.homeCenterIslandId) is { } island)
        {
            OpenOrCloseView("IslandDetailView", island);
        }
    }

    public void ShowPlayerActor()
    {
        if (DataCache.Instance.TryGetLeaderActor() is { } leader)
        {
            OpenView("RoleInfoView", leader);
        }
        else
        {
            Tip.Show("找不到角色!", TipTime);
        }
    }

    public void OnQuestClicked()
    {
        if (DataCache.Instance.quest is { id: > 0 } quest)
        {
            OpenView("QuestView", quest);
        }
    }

    public void OnCancelExpeditionClicked() => MessageBox.Show("是否召回所有出征队伍", "确认", "取消", (result, _) =>
    {
        if (result == MessageBox.Confirmed)
        {
            foreach (var team in DataPool.Instance.fightCache.Values.Where(IsOut))
            {
                GameApp.Instance.Send(new C2S_CancelExpedition { id = team.id });
            }
        }
    });

    /// <summary>Clears the sea of the round buttons, or brings them back.</summary>
    public void ChangeFoldFuncList()
    {
        funcList.IsVisible = !funcList.IsVisible;
        foldArrow.RenderTransform = funcList.IsVisible ? null : new ScaleTransform(-1, 1);
    }

    public void UnfoldFuncList()
    {
        if (!funcList.IsVisible)
        {
            ChangeFoldFuncList();
        }
    }

    private void InitButtons()
    {
        foreach (var (text, view) in functions)
        {
            funcList.Children.Add(new Button { Content = text, Tag = view, Classes = { "medal" }, Margin = new Thickness(3) });
        }

        foreach (var button in funcList.Children.Append(btnHelp).Append(btnSet).OfType<Button>())
        {
            var view = (string)button.Tag!;
            button.IsVisible = HasView(view);
            button.Click += (_, _) => OpenOrCloseView(view, null);
        }

        islandNode.IsVisible = HasView("IslandDetailView");
        btnIsland.Click += (_, _) => ShowPlayerHomeCenterIslandDetailView();
        btnSave.Click += (_, _) => SaveRecord();
        btnHome.Click += (_, _) => GameScene.Current?.InitLookAtPointPosition();
        btnRecall.Click += (_, _) => OnCancelExpeditionClicked();
        btnMail.Click += (_, _) => OpenOrCloseView("FightMailView", null);
        btnFight.Click += (_, _) => OpenOrCloseView("ExplorationView", null);
        foreach (var item in accelerationSelect.Children.OfType<SetViewAccelerationItem>())
        {
            item.Click += (_, _) => SetView.OnAccelerationSelectChanged(item);
        }

        pausingState.Click += (_, _) => GameApp.Instance.PauseOrResumeGame();
        mainUI.leader.Click += (_, _) => ShowPlayerActor();
        btnFold.Click += (_, _) => ChangeFoldFuncList();
    }
}
