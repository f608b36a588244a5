using Avalonia.Controls;
using Cangming.Engine.UIKit;
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>All buildings of one kind and level in <see cref="BuildLevelView"/>.</summary>
public sealed partial class BuildLevelNode : ScrollItemsViewItem
{
    private const int MostAtOnce = 10;

    private List<BuildData> buildList = [];
    private (int Kind, double Time) clicked = (0, double.MinValue);

    public BuildLevelNode()
    {
        InitializeComponent();
        levelBtn.Click += (_, _) => OnClicked();
    }

    /// <summary>The buildings that were asked to rise, each with the level it had. The view keeps them: a group can change its row.</summary>
    internal HashSet<(int BuildId, int TypeId)> Awaited { get; set; } = [];

    protected override object? Identity => (ItemSource as List<BuildData>)?[0].typeId;

    private BuildingInfo? Next => buildList is [var first, ..] ? BuildingInfo.Find(first.typeId + 1) : null;

    private int Batch => Math.Min(buildList.Count, MostAtOnce);

    public void SetData(List<BuildData> builds)
    {
        buildList = builds;
        numText.Text = $"{builds.Count}";
        if (builds is [var first, ..] && BuildingInfo.Find(first.typeId) is { } row)
        {
            nameText.Text = row.name;
            levelText.Text = $"{row.teamName} {BuildingKind.LevelOf(row.id)}级";
            picture.Sprite = BuildPicture.Find(row);
        }

        var next = Next;
        nextText.Text = next?.name;
        gainText.Text = next?.describe;
        costText.Text = next is null ? "" : BuildCost.OfLevel(next, Batch);
        levelBtn.Content = next is null ? "已是最高一级" : $"升级{Batch}座";
        levelBtn.IsEnabled = next is not null;
    }

    public void OnLevelClicked()
    {
        if (Next is not { } next || buildList.Exists(it => Awaited.Contains((it.buildId, it.typeId))))
        {
            return;
        }

        if (Refuse(next, Batch) is { } reason)
        {
            Tip.Show(StringConfig.GetValue(reason));
            return;
        }

        foreach (var build in buildList.OrderBy(it => it.plantId).Take(Batch))
        {
            Awaited.Add((build.buildId, build.typeId));
            GameApp.Instance.Send(new C2S_BuildLevelUp { islandId = build.islandId, buildId = build.buildId });
        }
    }

    protected override void OnItemSourceChanged() => SetData((List<BuildData>)ItemSource!);

    /// <summary>A group that joins another leaves its row to the next: whoever clicks on does not mean that one.</summary>
    private void OnClicked()
    {
        var kind = BuildingKind.Of(buildList[0].typeId);
        if (kind == clicked.Kind || FrameClock.Now >= clicked.Time + ProduceTeamNode.QuickClicks)
        {
            OnLevelClicked();
            clicked = (kind, FrameClock.Now);
        }
    }

    private static string? Refuse(BuildingInfo next, int count) =>
        next.upgradeMoney > 0 && DataCache.Instance.playerForceData.money < (long)count * next.upgradeMoney ? "Tip_6"
        : next.Needs().Any(it => !DataPool.Instance.IsHaveItem(it.Item, count * it.Num)) ? "Tip_7"
        : null;
}
