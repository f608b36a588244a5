using Avalonia;
using Avalonia.Controls;
using Cangming.Engine.UIKit;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>Buildings are no controls: for guidance, an empty one lies on one of each kind, under the key "built-" and the kind.</summary>
partial class IslandDetailView
{
    private readonly Dictionary<int, OptionalGuidanceItem> marks = [];
    private OptionalGuidanceItem? pointedAt;
    private int pointedBuild;
    private bool isWarned;

    private void OnBuildClicked(BuildData build) => marks.GetValueOrDefault(BuildingKind.Of(build.typeId))?.HideGuidanceFinger();

    private void FollowPlayer()
    {
        wayToList.IsReached = buildsNode.IsVisible;
        for (var page = 0; page < pages.Children.Count; page++)
        {
            ((OptionalGuidanceItem)pages.GetTabItem(page)!.Content!).IsReached = page == pages.SelectedIndex;
        }
    }

    private void PlaceMarks()
    {
        // Once it has served, another quest may mean the same building.
        pointedAt = pointedAt is { IsPointedAt: true } ? pointedAt : null;
        pointers.IsVisible = IsOwn && !ViewPanel.GetIsCovered(this) && !buildingPanel.buildingDragingItem.IsActive
            && (GameUI.Instance?.optionalGuidancePanel.IsVisible == true || marks.Values.Any(it => it.IsPointedAt));
        if (!pointers.IsVisible)
        {
            return;
        }

        var meant = GuidedBuilding.Sort(data!.builds).DistinctBy(it => BuildingKind.Of(it.typeId)).ToDictionary(it => BuildingKind.Of(it.typeId));
        foreach (var (kind, build) in meant)
        {
            if (!marks.TryGetValue(kind, out var mark))
            {
                pointers.Children.Add(marks[kind] = mark = new OptionalGuidanceItem { guidanceStepKey = $"built-{kind}", Width = 2, Height = 2 });
            }

            var item = buildingPanel.builds?.GetBuildItem(build.buildId);
            Place(mark, item is null ? new(build.x, build.y) : buildingPanel.builds!.FindTouchPlace(item));
        }

        foreach (var (kind, mark) in marks)
        {
            mark.IsVisible = meant.ContainsKey(kind);
        }

        MakeWay(meant);
    }

    private void Place(OptionalGuidanceItem mark, Point spot)
    {
        var place = buildingPanel.ToView(spot) - GuidanceFinger.Tip;
        Canvas.SetLeft(mark, place.X);
        Canvas.SetTop(mark, place.Y);
    }

    private static Point PlaceOf(OptionalGuidanceItem mark) => new(Canvas.GetLeft(mark), Canvas.GetTop(mark));

    // Once for each building that a finger means, and when an attack is announced over it: whoever looks elsewhere or
    // opens the list again is left alone.
    private void MakeWay(Dictionary<int, BuildData> meant)
    {
        var (sign, wasWarned) = (GameUI.Instance!.attackSign, isWarned);
        isWarned = sign.IsVisible;
        var (kind, mark) = marks.FirstOrDefault(it => it.Value.IsVisible && it.Value.HasFinger);
        var isNew = mark != pointedAt || (mark is not null && meant[kind].buildId != pointedBuild);
        if (mark is null || !(isNew || (isWarned && !wasWarned && IsLevelWith(sign, mark))))
        {
            return;
        }

        (pointedAt, pointedBuild) = (mark, meant[kind].buildId);
        BringToLight(mark);

        // The list has served once a finger means a building below it.
        if (buildsNode.IsVisible && buildsNode.Bounds.Contains(PlaceOf(mark)))
        {
            ToggleBuildings();
        }
    }

    /// <summary>Moves the island when the finger lies below the bar, the log, the medals or the sign of an attack.</summary>
    private void BringToLight(OptionalGuidanceItem mark)
    {
        var spot = buildingPanel.ToPanel(PlaceOf(mark) + GuidanceFinger.Tip);
        if (IsHidden(mark))
        {
            LookAt();
        }

        // From afar, the island's edge may leave no room for that.
        if (IsHidden(mark))
        {
            buildingPanel.SetZoomValue(1);
            LookAt();
        }

        void LookAt()
        {
            island.LookAt(spot);
            Place(mark, spot);
        }
    }

    /// <summary>How wide the sign of an attack is depends on who comes.</summary>
    private bool IsLevelWith(Control sign, OptionalGuidanceItem mark) =>
        new Rect(0, sign.Margin.Top, Bounds.Width, bar.Top - sign.Margin.Top).Intersects(new Rect(PlaceOf(mark), GuidanceFinger.Room));

    private bool IsHidden(OptionalGuidanceItem mark)
    {
        var hand = new Rect(PlaceOf(mark), GuidanceFinger.Room);
        return !new Rect(Bounds.Size).Deflate(bar).Contains(hand) || medals.Bounds.Intersects(hand)
            || (GameUI.Instance!.attackSign is { IsVisible: true } sign && sign.Bounds.Intersects(hand))
            || (hand.Left < log.Width && hand.Bottom > Bounds.Height - log.Height);
    }
}
