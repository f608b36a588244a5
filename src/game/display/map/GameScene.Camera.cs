using Avalonia;
using Cangming.Game.Client;

namespace Cangming.Game.Display;

/// <summary>Where the player looks.</summary>
partial class GameScene
{
    /// <summary>Straight down.</summary>
    public const float FOV_RotationX = 90;
    public const float FOV_RotationY = 0;

    private readonly Node lookAtPoint = new() { Name = "lookAtPoint" };

    public void UpdateSceneCamera() => mSceneCamera.UpdateByTarget();

    /// <summary>Looks at a point of the map, or as near as its edges allow.</summary>
    public void SetLookAtPointPosition(double x, double z)
    {
        var (halfWidth, halfHeight) = (View.Camera.OrthographicSize * View.Camera.Aspect, View.Camera.OrthographicSize);
        lookAtPoint.Position = new Point(
            x < halfWidth ? halfWidth : Math.Min(x, MapSize.Width - halfWidth),
            z < halfHeight ? halfHeight : Math.Min(z, MapSize.Height - halfHeight));
    }

    public void MoveLookAtPoint(double dx, double dz) => SetLookAtPointPosition(lookAtPoint.Position.X + dx, lookAtPoint.Position.Y + dz);

    /// <summary>Moves the map as far as a pointer moved over it, so that it stays under the finger.</summary>
    public void Drag(Vector delta) => MoveLookAtPoint(-delta.X / View.Camera.Zoom, delta.Y / View.Camera.Zoom);

    /// <summary>The island under a point of the view.</summary>
    public GameIsland? FindIslandAt(Point point) => FindIslandUnder(View.Camera.ToPlane(point));

    private GameIsland? FindIslandUnder(Point place) => FindIslandOn((int)Math.Floor(place.X / CellSize), (int)Math.Floor(place.Y / CellSize));

    private void InitCamera()
    {
        var setting = GAMECFG.Instance;
        mSceneCamera.InitDistanceSetting(setting.FOV_Distance_Def, setting.FOV_Distance_Min, setting.FOV_Distance_Max);
        mSceneCamera.InitRotationSetting(FOV_RotationX, FOV_RotationY);
        mSceneCamera.ChangeDistanceByPercent(PlayerSetting.Instance.fov * 0.01f);
        mSceneCamera.SetFreeCamera(PlayerSetting.Instance.freeCamera);
        mSceneCamera.area = new Rect(MapSize);
        View.Camera.Position = new Point(MapSize.Width / 2, MapSize.Height / 2);
    }
}
