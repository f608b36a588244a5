using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>Putting up buildings: the list of them, and the buttons beside the one that waits for its place.</summary>
partial class IslandDetailView
{
    private const double Gap = 12;
    private const double HandleSize = 26;

    /// <summary>What the bar covers at the window's edges, and its log in the lower left corner.</summary>
    private static readonly Thickness bar = new(Gap, 186, 100, 100);
    private static readonly Size log = new(440, 206);

    private bool areButtonsAbove;

    public bool IsBuildsNodeOpened() => buildsNode.IsVisible;

    public void ToggleBuildings()
    {
        buildsNode.IsVisible = !buildsNode.IsVisible;
        ShowPage();
    }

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
        okBtn.Click += (_, _) => dragged.OnOkClicked();
        cancelBtn.Click += (_, _) => dragged.OnCancelClicked();
        buildBtn.Click += (_, _) => ToggleBuildings();
        buildingPanel.GroundClicked += OnGroundClicked;
        buildingPanel.BuildClicked += OnBuildClicked;
        foreach (var (page, name) in BuildableList.Pages.Index())
        {
            var word = new OptionalGuidanceItem
            {
                guidanceStepKey = $"page-{page}",
                Content = name,
                Padding = new Thickness(16, 4),
                Background = Brushes.Transparent,
            };
            pages.Children.Add(new Engine.UIKit.TabItem { Content = word, Padding = default, ClipToBounds = false, ZIndex = -page });
            buildings.Children.Add(new WrapPanel());
        }

        pages.InitTabItems();
        pages.OnSelectedChanged += _ => ShowPage();
    }

    /// <summary>Moves the building that waits.</summary>
    private void OnGroundClicked(Point place)
    {
        if (buildingPanel.buildingDragingItem.IsActive)
        {
            buildingPanel.buildingDragingItem.SetPosition(place);
        }
    }

    private void ShowCost()
    {
        var dragged = buildingPanel.buildingDragingItem;
        var count = dragged.Count > 1 ? $" {dragged.Count}块" : "";
        var row = dragged.buildingData!;
        costText.Text = dragged.IsBlocked ? "这里放不下，换一处空地" : $"{row.teamName}{count}　{BuildCost.OfNew(row, dragged.Cost)}";
        costText.Classes.Set("warning", dragged.IsBlocked || dragged.Cost > DataCache.Instance.playerForceData.money || !BuildCost.HasMaterials(row));
    }

    // A page is filled once, so that a finger on it outlasts a look at another.
    private void ShowPage()
    {
        foreach (var (page, list) in buildings.Children.Cast<Panel>().Index())
        {
            list.IsVisible = page == pages.SelectedIndex;
            if (list.IsVisible && buildsNode.IsVisible && list.Children.Count == 0)
            {
                list.Children.AddRange(BuildableList.Of(page).Select(MakeEntry));
            }
        }
    }

    private Control MakeEntry(BuildingInfo row)
    {
        var item = new IslandDetailBuildingItem();
        item.SetData(row, island);
        return new OptionalGuidanceItem
        {
            guidanceStepKey = $"kind-{BuildingKind.Of(row.id)}",
            Content = row.id == BuildingKind.FirstLevel(BuildingKind.Field)
                ? new ForceGuidanceItem
                {
                    guidanceStepKey = IslandDetailBuildingDragingItem.GuidanceStep,
                    hint = "按住灵田，拖到岛上的空地",
                    Content = item,
                    Classes = { "entry" },
                }
                : item,
        };
    }

    /// <summary>
    /// They follow the building as far as the bar lets them, and the list and the medals make room for them. While an area
    /// of fields is pulled, and on its side of the fields as long as there is room, they stay.
    /// </summary>
    private void PlaceButtons()
    {
        var dragged = buildingPanel.buildingDragingItem;
        buildsNode.Opacity = medals.Opacity = dragged.IsActive ? 0 : 1;
        buildsNode.IsHitTestVisible = medals.IsHitTestVisible = !dragged.IsActive;
        if (!btnPanel.IsVisible)
        {
            areButtonsAbove = false;
        }
        else if (!dragged.IsPulled)
        {
            var place = buildingPanel.ToView(buildingPanel.blockDraw.Foot);
            var size = btnPanel.Bounds.Size;
            var left = Math.Max(bar.Left, Math.Min(place.X - size.Width / 2, Bounds.Width - size.Width - bar.Right));
            var lowest = Bounds.Height - size.Height - (left < log.Width ? log.Height : bar.Bottom);
            Canvas.SetLeft(btnPanel, left);

            // Above the cells and the handle at a field's upper corner.
            var above = buildingPanel.ToView(buildingPanel.blockDraw.Crown).Y - HandleSize - Gap - size.Height;
            areButtonsAbove = place.Y + Gap > lowest || (areButtonsAbove && above >= bar.Top);
            Canvas.SetTop(btnPanel, Math.Max(bar.Top, areButtonsAbove ? Math.Min(lowest, above) : place.Y + Gap));
        }
    }
}
