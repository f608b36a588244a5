/*
 * Lets the player place one kind of building by dragging its entry or clicking it. Both ways drive
 * the island's one dragged building with OnShow and then OnStop, and a drag calls OnMove in
 * between; the points are in the island view's coordinates. SetData has to come first, since the
 * gestures use the row and island that it stores. News of money and items redraws the price.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.LogicalTree;
using Cangming.Game.Client;
using Cangming.Game.Display;

namespace Cangming.Game.UI.Views;

/// <summary>A kind of building that one can drag onto the island. A click puts it on free ground near the middle of the view.</summary>
public sealed partial class IslandDetailBuildingItem : ListeningControl, DataCache.IForceDataListener, DataPool.IItemListener
{
    private IslandDetailScrollView? island;
    private Sprite? sprite;

    public IslandDetailBuildingItem()
    {
        InitializeComponent();
        var gestures = new PointerGestures(this);
        gestures.DragStarted += data => Dragged?.OnShow(buildingData!, sprite, ToIsland(data.Position));
        // Once the drag has begun, the finger that asked for it has served.
        gestures.DragStarted += _ => this.FindLogicalAncestorOfType<OptionalGuidanceItem>()?.HideGuidanceFinger();
        gestures.Dragged += data => Dragged?.OnMove(ToIsland(data.Position));
        gestures.DragEnded += data => Dragged?.OnStop(ToIsland(data.Position));
        gestures.Clicked += _ => PutIntoMiddle();
    }

    public BuildingInfo? buildingData { get; private set; }

    private IslandDetailBuildingDragingItem? Dragged => island?.buildingPanel.buildingDragingItem;

    public void SetData(BuildingInfo row, IslandDetailScrollView island)
    {
        (buildingData, this.island) = (row, island);
        // There are two pictures: this one goes along with the dragged building, the other stays
        // in the entry.
        sprite = BuildPicture.FindOnCells(row);
        Picture.Sprite = BuildPicture.Find(row);
        NameText.Text = row.teamName;
        ToolTip.SetTip(this, Describe(row));
    }

    public void OnInited() => RedrawSoon();

    public void OnUpdated(ForceData data) => RedrawSoon(data.CheckMaskFlag(ForceData._FLAG_MONEY));

    public void OnUpdated(ItemData? data) => RedrawSoon();

    protected override void OnEnable() => Redraw();

    /// <summary>
    /// Before SetData there is no row, and the price is empty.
    /// </summary>
    protected override void Redraw() => PriceText.Text = buildingData is null ? "" : BuildCost.LinesOfNew(buildingData);

    private void PutIntoMiddle()
    {
        if (island is not null)
        {
            var (row, panel) = (buildingData!, island.buildingPanel);
            // The search for free ground runs in the panel's coordinates, so the view's middle is
            // converted for it and the place found is converted back.
            var middle = panel.ToPanel(new Rect(island.Bounds.Size).Center);
            var place = panel.ToView(panel.blockData!.FindFreePlace(middle, row.width, row.height));
            // Showing and stopping at the same place leaves the building as a finished drag would.
            Dragged!.OnShow(row, sprite, place);
            Dragged.OnStop(place);
        }
    }

    /// <summary>
    /// TranslatePoint gives null when the two controls share no visual tree; the point is then the
    /// origin.
    /// </summary>
    private Point ToIsland(Point point) => this.TranslatePoint(point, island!) ?? default;

    private static string Describe(BuildingInfo row)
    {
        // A limit of 0 adds no line; a limit of 3 adds one that names 3.
        var limit = row.IslandMaxBuilding > 0 ? $"\n每座岛最多{row.IslandMaxBuilding}座" : "";
        return $"{BuildTitle.Of(row)}\n{row.describe}\n造价：{BuildCost.OfNew(row)}\n占地：{row.width}×{row.height}{limit}";
    }
}
