using Avalonia;
using Avalonia.Controls;
using Cangming.Game.Client;
using Cangming.Game.Display;

namespace Cangming.Game.UI.Views;

/// <summary>Putting up buildings: the list of them, and the buttons beside the one that waits for its place.</summary>
partial class IslandDetailView
{
    private const int FirstField = 7001;
    private const double Gap = 12;
    private const double BarHeight = 52;
    private const float TipTime = 2;

    public bool IsBuildsNodeOpened() => buildsNode.IsVisible;

    public override void GoBack()
    {
        if (buildingPanel.buildingDragingItem.IsActive)
        {
            buildingPanel.buildingDragingItem.OnCancelClicked();
        }
        else if (buildsNode.IsVisible)
        {
            ToggleBuildings();
        }
        else
        {
            Close();
        }
    }

    private void InitBuilding()
    {
        var dragged = buildingPanel.buildingDragingItem;
        dragged.btnPanel = btnPanel;
        dragged.Changed += ShowCost;
        okBtn.Click += (_, _) => Confirm();
        cancelBtn.Click += (_, _) => dragged.OnCancelClicked();
        buildBtn.Click += (_, _) => ToggleBuildings();
        buildingPanel.GroundClicked += OnGroundClicked;
        pages.Children.AddRange(BuildableList.Pages.Select(it => new Engine.UIKit.TabItem { Content = it }));
        pages.InitTabItems();
        pages.OnSelectedChanged += tabs => FillBuildings(tabs.SelectedIndex);
    }

    /// <summary>Moves the building that waits, or else shows what could be built there.</summary>
    private void OnGroundClicked(Point place)
    {
        if (buildingPanel.buildingDragingItem.IsActive)
        {
            buildingPanel.buildingDragingItem.SetPosition(place);
        }
        else if (IsOwn && (buildsNode.IsVisible || !buildingPanel.blockData!.TestBlock(buildingPanel.blockData.LocateGrid(place))))
        {
            ToggleBuildings();
        }
        else if (IsOwn)
        {
            Tip.Show("这里盖不了房子", TipTime);
        }
    }

    private void Confirm()
    {
        buildingPanel.buildingDragingItem.OnOkClicked();

        // Once it is put up, the island is what one wants to see.
        buildsNode.IsVisible &= buildingPanel.buildingDragingItem.IsActive;
    }

    private void ShowCost()
    {
        var dragged = buildingPanel.buildingDragingItem;
        var count = dragged.Count > 1 ? $" {dragged.Count}块" : "";
        costText.Text = dragged.IsBlocked ? "这里放不下，换一处空地" : $"{dragged.buildingData!.teamName}{count}　{dragged.Cost}灵石";
        costText.Classes.Set("warning", dragged.IsBlocked || dragged.Cost > DataCache.Instance.playerForceData.money);
    }

    private void ToggleBuildings()
    {
        buildsNode.IsVisible = !buildsNode.IsVisible;
        if (buildsNode.IsVisible)
        {
            pages.SelectedIndex = QuestTask.Building > 0 ? BuildableList.PageOf(QuestTask.Building) : Math.Max(pages.SelectedIndex, 0);
        }
    }

    private void FillBuildings(int page)
    {
        buildings.Children.Clear();
        foreach (var row in BuildableList.Of(page))
        {
            var item = new IslandDetailBuildingItem();
            item.SetData(row, island);
            Control entry = row.id == QuestTask.Building && !IsLed ? PointAt(item) : item;
            buildings.Children.Add(row.id == FirstField
                ? new ForceGuidanceItem { guidanceStepKey = IslandDetailBuildingDragingItem.GuidanceStep, hint = "按住灵田，拖到岛上的空地", Content = entry }
                : entry);
        }
    }

    /// <summary>They follow the building as far as the window reaches, and the list and the medals make room for them.</summary>
    private void PlaceButtons()
    {
        var dragged = buildingPanel.buildingDragingItem;
        buildsNode.Opacity = medals.Opacity = dragged.IsActive ? 0 : 1;
        news.IsVisible = !dragged.IsActive;
        buildsNode.IsHitTestVisible = medals.IsHitTestVisible = !dragged.IsActive;
        if (btnPanel.IsVisible)
        {
            var place = buildingPanel.ToView(buildingPanel.blockDraw.Foot);
            Canvas.SetLeft(btnPanel, Math.Max(Gap, Math.Min(place.X - btnPanel.Bounds.Width / 2, Bounds.Width - btnPanel.Bounds.Width - Gap)));
            Canvas.SetTop(btnPanel, Math.Max(BarHeight + Gap, Math.Min(place.Y + Gap, Bounds.Height - btnPanel.Bounds.Height - Gap)));
        }
    }
}
