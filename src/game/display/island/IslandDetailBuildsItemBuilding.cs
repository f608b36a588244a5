using Avalonia;
using Cangming.Game.UIKit;

namespace Cangming.Game.Display;

/// <summary>A building's picture with what grows on it.</summary>
public sealed class IslandDetailBuildsItemBuilding(PictureNode picture)
{
    private readonly StateNode? plantStateImage = picture.Find("plantStateImage") as StateNode;

    public PictureNode Picture => picture;

    public void ShowBuildData(BuildData buildData) => plantStateImage?.SetState(buildData.plantId);

    /// <summary>Whether the picture is more than air at a point around its middle, y upwards.</summary>
    public bool Covers(Point point) => picture.Sprite?.IsOpaqueAt(new Point(point.X, -point.Y) - picture.Extent.TopLeft) == true;
}
