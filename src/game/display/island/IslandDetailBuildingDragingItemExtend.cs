/*
 * A round handle whose drag sets the far corner of an area of fields. Its position is relative to
 * the building being placed, so it is passed on unchanged as that item's extend offset. The item
 * resets the handle for each new building and shows it only for fields.
 */
using Avalonia;
using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Cangming.Game.Display;

/// <summary>The handle that spans an area of fields from the first to the cell below it.</summary>
public sealed class IslandDetailBuildingDragingItemExtend(IslandDetailBuildingDragingItem dragingItem) : Node
{
    private const double Radius = 13;

    private static readonly Point initPosition = new(64, 32);
    private static readonly IBrush fill = new ImmutableSolidColorBrush(0xE01F4F4A);
    private static readonly ImmutablePen rim = new(new ImmutableSolidColorBrush(0xFFE3C067), 2);
    private static readonly Geometry arrows = Geometry.Parse("M -6,3 L 6,-3 M 1,-4 L 6,-3 L 4,2 M -4,-2 L -6,3 L -1,4");

    private Point beginDragPosition;
    /// <summary>
    /// Kept from the last Draw, because Extent has no canvas to ask. At zoom 0.5 the extent is 52
    /// units wide, which is 26 on the screen.
    /// </summary>
    private double lastZoom = 1;

    // As large on the screen at every zoom.
    public override Rect Extent => new Rect(-Radius, -Radius, 2 * Radius, 2 * Radius) * (1 / lastZoom);

    public bool IsPulled { get; private set; }

    /// <summary>
    /// Does not tell the item, which clears its own offset in OnShow; the handle's starting place
    /// counts only once it is dragged.
    /// </summary>
    public void ResetToInitPosition() => (Position, IsPulled) = (initPosition, false);

    public override void Draw(NodeCanvas canvas)
    {
        lastZoom = canvas.Zoom;
        using var scale = canvas.Context.PushTransform(Matrix.CreateScale(1 / canvas.Zoom, 1 / canvas.Zoom));
        // The rim is 2 wide and half of it lies outside the ellipse, so the drawing ends exactly
        // at Radius.
        canvas.Context.DrawEllipse(fill, rim, default, Radius - 1, Radius - 1);
        canvas.Context.DrawGeometry(null, rim, arrows);
    }

    public override void OnBeginDrag(PointerEventData data) => (beginDragPosition, IsPulled) = (Position, true);

    public override void OnDrag(PointerEventData data)
    {
        // Both points are converted before the difference is taken, since a step on the screen
        // covers more of the panel when zoomed out.
        Position = beginDragPosition + dragingItem.ToPanel(data.Position) - dragingItem.ToPanel(data.PressPosition);
        UpdateDragingItemExtend();
    }

    public override void OnEndDrag(PointerEventData data) => IsPulled = false;

    public void UpdateDragingItemExtend() => dragingItem.SetExtendOffset(Position);
}
