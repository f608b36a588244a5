using Avalonia;
using Avalonia.Controls;

namespace Cangming.Game.UI.Views;

/// <summary>Putting up buildings: the list of them, and the buttons beside the one that waits for its place.</summary>
partial class IslandDetailView
{
    private const double Gap = 12;

    public bool IsBuildsNodeOpened() => buildsNode.IsVisible;

    private void InitBuilding()
    {
        var dragged = buildingPanel.buildingDragingItem;
        dragged.btnPanel = btnPanel;
        dragged.Changed += () => costText.Text = $"{dragged.buildingData!.teamName}{(dragged.Count > 1 ? $" {dragged.Count}块" : "")}　{(long)dragged.buildingData.costMoney * Math.Max(dragged.Count, 1)}灵石";
        okBtn.Click += (_, _) => dragged.OnOkClicked();
        cancelBtn.Click += (_, _) => dragged.OnCancelClicked();
        buildBtn.Click += (_, _) => ToggleBuildings();
        buildingPanel.GroundClicked += ToggleBuildings;
        pages.Children.AddRange(BuildableList.Pages.Select(it => new UIKit.TabItem { Content = it }));
        pages.InitTabItems();
        pages.OnSelectedChanged += tabs => FillBuildings(tabs.SelectedIndex);
    }

    private void ToggleBuildings()
    {
        buildsNode.IsVisible = !buildsNode.IsVisible;
        if (buildsNode.IsVisible && buildings.Children.Count == 0)
        {
            FillBuildings(0);
        }
    }

    private void FillBuildings(int page)
    {
        buildings.Children.Clear();
        foreach (var row in BuildableList.Of(page))
        {
            var item = new IslandDetailBuildingItem();
            item.SetData(row, island);
            buildings.Children.Add(item);
        }
    }

    /// <summary>They follow the building, wherever the view looks.</summary>
    private void PlaceButtons()
    {
        if (btnPanel.IsVisible)
        {
            var dragged = buildingPanel.buildingDragingItem;
            var foot = (dragged.buildingData!.width + dragged.buildingData.height) * buildingPanel.blockData!.tileHeight / 4.0;
            var place = island.Camera.ToView(dragged.Position - new Point(0, foot));
            Canvas.SetLeft(btnPanel, place.X - btnPanel.Bounds.Width / 2);
            Canvas.SetTop(btnPanel, place.Y + Gap);
        }
    }
}
