using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>What the player can do with the building itself. The world decides, and tells why when it refuses.</summary>
partial class BuildGradeView
{
    private void InitCommands()
    {
        upgradeBtn.Click += (_, _) => OnLvUpClicked();
        repairBtn.Click += (_, _) => OnRepairClicked();
        removeBtn.Click += (_, _) => OnRemoveClicked();
        itemBtn.Click += (_, _) => OnSelectItemClicked();
        guardBtn.Click += (_, _) => BuildTeam.SelectGuard(build!);
        reikiToggle.Click += (_, _) => OnAutoReikiChanged(reikiToggle.IsChecked == true);
    }

    private void ShowGuard(BuildData build)
    {
        // Only those who have a place there are reborn: a guard would trust in it, and die for good.
        guardBtn.IsVisible = BuildingKind.Of(build.typeId) != BuildingKind.Rebirth;
        guardBtn.Content = build.guardId > 0 ? $"看守：{DataPool.Instance.RequestActorName(build.guardId)}" : "看守：无";
    }

    private void ShowNeeds(BuildData build, BuildingInfo row)
    {
        var canUpgrade = row.isUpgrade >= 1;
        var next = canUpgrade ? BuildingInfo.Find(build.typeId + 1) : null;
        var isDry = row.reikiMaxLimit > 0 && DataPool.Instance.TryGetIslandData(build.islandId)?.reiki < 1;
        upgradeBtn.IsVisible = canUpgrade && !isDry;
        upgradeBtn.IsEnabled = next is not null;
        removeBtn.IsVisible = lvTitle.IsVisible = canUpgrade;
        resourceTitle.IsVisible = !canUpgrade;
        repairBtn.IsVisible = isDry;
        itemBtn.IsVisible = row.useItem.Length > 0;
        lvTitle.Text = isDry ? "灵眼枯了，修复所需" : next is null ? "已是最高一级" : "升级所需";
        need.Text = isDry ? BuildCost.OfLevel(row)
            : canUpgrade ? next is null ? "" : BuildCost.OfLevel(next)
            : row.resourceReservesMax < 1 ? "无"
            : FormattableString.Invariant($"{(double)build.resource / row.resourceReservesMax * 100:F2}%");
        nextText.Text = next is null || isDry ? "" : $"下一级 {next.name}\n{next.describe}";
    }

    private void OnLvUpClicked() => GameApp.Instance.Send(new C2S_BuildLevelUp { islandId = build!.islandId, buildId = build.buildId });

    private void OnRepairClicked() => GameApp.Instance.Send(new C2S_BuildRepair { islandId = build!.islandId, buildId = build.buildId });

    private void OnRemoveClicked() => MessageBox.Show("是否拆除建筑", "确认", "取消", RemoveCallBack, build);

    private static void RemoveCallBack(byte isOk, object? param)
    {
        if (isOk == MessageBox.Confirmed && param is BuildData build)
        {
            GameApp.Instance.Send(new C2S_RemoveBuild { islandId = build.islandId, buildId = build.buildId });
            GameUI.CloseView(nameof(BuildGradeView));
        }
    }

    // Every click is sent: the record may not know of the last one yet.
    private void OnAutoReikiChanged(bool isSelect) =>
        GameApp.Instance.Send(new C2S_BuildAutoSupplyReiki { islandId = build!.islandId, buildId = build.buildId, auto = isSelect });

    private void OnSelectItemClicked()
    {
        if (build!.produces is not [{ costItem: true }, ..])
        {
            Tip.Show("种子还没下地，用不着浇。");
            return;
        }

        SelectItemView.SetData(CheckItemList(), OnSelectItemCallBack, build);
        SelectItemView.SetTitle("浇哪一种灵水");
        GameUI.Open<SelectItemView>();
    }

    private List<ItemData> CheckItemList() =>
    [
        .. DataCache.Instance.playerForceData.items
            .Where(it => Row?.useItem.Contains(it.itemTmplId) == true)
            .OrderByDescending(it => it.itemTmplId),
    ];

    private static void OnSelectItemCallBack(byte isOk, object? param)
    {
        if (param is BuildData build && SelectItemView.selectItem is { } item)
        {
            GameApp.Instance.Send(new C2S_BuildUseItem { islandId = build.islandId, buildId = build.buildId, itemId = item.id });
        }
    }
}
