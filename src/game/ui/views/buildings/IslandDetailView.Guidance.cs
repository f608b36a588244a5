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
        pointers.IsVisible = IsOwn && !ViewPanel.GetIsCovered(this) && !buildingPanel.buildingDragingItem.IsActive
            && (GameUI.Instance?.optionalGuidancePanel.IsVisible == true || marks.Values.Any(it => it.IsPointedAt));
        if (!pointers.IsVisible)
        {
            return;
        }

        // The newest, but rather one that can do what the quest asks for.
        var meant = Enumerable.Reverse(data!.builds).OrderByDescending(it => GuidedBuilding.Suits(it.typeId))
            .DistinctBy(it => BuildingKind.Of(it.typeId)).ToDictionary(it => BuildingKind.Of(it.typeId));
        foreach (var (kind, build) in meant)
        {
            if (!marks.TryGetValue(kind, out var mark))
            {
                pointers.Children.Add(marks[kind] = mark = new OptionalGuidanceItem { guidanceStepKey = $"built-{kind}", Width = 2, Height = 2 });
            }

            var item = buildingPanel.builds?.GetBuildItem(build.buildId);
            var place = buildingPanel.ToView(item is null ? new(build.x, build.y) : buildingPanel.builds!.FindTouchPlace(item)) - GuidanceFinger.Tip;
            Canvas.SetLeft(mark, place.X);
            Canvas.SetTop(mark, place.Y);
        }

        foreach (var (kind, mark) in marks)
        {
            mark.IsVisible = meant.ContainsKey(kind);
        }

        MakeWay();
    }

    // The list has served once a finger means a building below it. Whoever opens it again keeps it.
    private void MakeWay()
    {
        var mark = marks.Values.FirstOrDefault(it => it.IsVisible && it.HasFinger);
        if (mark is not null && mark != pointedAt && buildsNode.IsVisible && buildsNode.Bounds.Contains(new Point(Canvas.GetLeft(mark), Canvas.GetTop(mark))))
        {
            ToggleBuildings();
        }

        pointedAt = mark;
    }
}
