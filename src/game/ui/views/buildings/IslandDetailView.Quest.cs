using Avalonia;
using Avalonia.Controls;

namespace Cangming.Game.UI.Views;

/// <summary>A finger points at what the current quest is about.</summary>
partial class IslandDetailView
{
    /// <summary>The steps of the guidance have a finger of their own.</summary>
    private static bool IsLed => GameUI.Instance?.forceGuidancePanel.IsVisible == true;

    private static OptionalGuidanceItem PointAt(Control control)
    {
        var item = new OptionalGuidanceItem { Content = control };
        item.ShowGuidanceFinger();
        return item;
    }

    private void PointAtTask()
    {
        var place = lookData is null && !IsLed && !buildingPanel.buildingDragingItem.IsActive ? FindTask() : null;
        questFinger.IsVisible = place is not null;
        if (place is { } point)
        {
            Canvas.SetLeft(questFinger, point.X);
            Canvas.SetTop(questFinger, point.Y);
        }
    }

    private Point? FindTask()
    {
        if (QuestTask.Building > 0)
        {
            // In the list it is the building's entry that shows the finger.
            return buildsNode.IsVisible ? null : buildBtn.TranslatePoint(new Rect(buildBtn.Bounds.Size).Center, pointers);
        }

        return data?.builds.Find(QuestTask.IsAt) is { } build ? buildingPanel.ToView(new Point(build.x, build.y)) : null;
    }
}
