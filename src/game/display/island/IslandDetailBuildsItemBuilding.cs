using Avalonia;
using Cangming.Engine.UIKit;
using Cangming.Game.Client;
using Cangming.Game.UI.Views;

namespace Cangming.Game.Display;

/// <summary>A building's picture with what grows on it and who works there.</summary>
public sealed class IslandDetailBuildsItemBuilding
{
    private const double FaceWidth = 34;

    private readonly StateNode? plantStateImage;
    private readonly ActorFaceNode[] actorsImage;
    private readonly double front;

    /// <param name="places">How many people can be seen at work.</param>
    /// <param name="front">Where they stand, below the building's middle.</param>
    public IslandDetailBuildsItemBuilding(PictureNode picture, int places, double front)
    {
        (Picture, this.front) = (picture, front);
        plantStateImage = picture.Find("plantStateImage") as StateNode;
        actorsImage = [.. Enumerable.Range(0, places).Select(_ => new ActorFaceNode { Layer = IslandDetailBuildsItem.FaceLayer })];
    }

    public PictureNode Picture { get; }

    public IEnumerable<Node> Faces => actorsImage;

    public void ShowBuildData(BuildData buildData)
    {
        plantStateImage?.SetState(buildData.plantId);
        ShowActors(BuildTeam.WorkersOf(buildData));
    }

    public void ShowActors(int[] ids)
    {
        foreach (var (place, face) in actorsImage.Index())
        {
            face.Show(DataPool.Instance.TryGetActorData(ids.ElementAtOrDefault(place)));
        }

        // An empty place leaves no gap.
        var shown = Array.FindAll(actorsImage, it => it.IsActive);
        foreach (var (place, face) in shown.Index())
        {
            face.Position = new Point((place - (shown.Length - 1) / 2.0) * FaceWidth, -front);
        }
    }

    /// <summary>Whether the picture is more than air at a point around its middle, y upwards.</summary>
    public bool Covers(Point point) => Picture.Sprite?.IsOpaqueAt(new Point(point.X, -point.Y) - Picture.Extent.TopLeft) == true;
}
