using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Cangming.Game.UI;

namespace Cangming.Game.Display;

/// <summary>Follows a node and looks at it from a distance that the player chooses. Angles are in degrees.</summary>
public abstract class SVRCamera
{
    private const float ZoomStep = 0.1f;

    private Vector2 oldPosition1;
    private Vector2 oldPosition2;

    protected SVRCamera(MapCamera? camera) => InitComponent(camera);

    public CameraPose mTrans { get; private set; }

    /// <summary>What draws by this camera, if anything does.</summary>
    protected MapCamera? mCamera { get; private set; }

    protected Node? target { get; set; }

    [MemberNotNull(nameof(mTrans))]
    public void InitComponent(MapCamera? camera) => (mCamera, mTrans) = (camera, new CameraPose(camera ?? new MapCamera()));

    public abstract void SetFreeCamera(bool v);

    public abstract void InitDistanceSetting(float curDistance, float minDistance, float maxDistance);

    public abstract void InitRotationSetting(float curRotationX, float curRotationY, float minRotationX, float maxRotationX, float rotationSpeed);

    public void InitRotationSetting(float curRotationX, float curRotationY) => InitRotationSetting(curRotationX, curRotationY, 10, 50, 10);

    /// <summary>From 0, the nearest, to 1.</summary>
    public abstract void ChangeDistanceByPercent(float per);

    /// <summary>Changes the distance by a share of itself.</summary>
    public abstract void AdjustCameraDistance(float zoomValue);

    /// <summary>Turns as far as the mouse moved.</summary>
    public abstract void AdjustCameraRotation(float m_x, float m_y);

    public abstract void InitTarget(Node t);

    public abstract void UpdateByTarget();

    public abstract Vector3 GetTargetPosition();

    public virtual bool IsFreeCamera() => false;

    /// <summary>Above 0 when two fingers have parted, below when they have closed.</summary>
    public static float CalculateZoomValue(Vector2 oP1, Vector2 oP2, Vector2 nP1, Vector2 nP2) =>
        ZoomStep * Math.Sign(Vector2.DistanceSquared(nP1, nP2) - Vector2.DistanceSquared(oP1, oP2));

    /// <summary>Zooms by two fingers, unless a view is open.</summary>
    public void UpdateCameraDistance(CameraInput input)
    {
        if (input.Touches is [var first, var second, ..] && (first.IsMoving || second.IsMoving) && GameUI.Instance?.viewManager.IsOpenedView() != true
            && CalculateZoomValue(oldPosition1, oldPosition2, first.Position, second.Position) is not 0 and var zoom)
        {
            AdjustCameraDistance(-zoom);
            (oldPosition1, oldPosition2) = (first.Position, second.Position);
        }
    }

    /// <summary>Turns a free camera by the mouse.</summary>
    public void UpdateCameraRotation(CameraInput input)
    {
        if (IsFreeCamera() && (input.IsRightButtonHeld || input.IsMiddleButtonHeld))
        {
            AdjustCameraRotation(input.Mouse.X, input.Mouse.Y);
        }
    }

    /// <summary>Every node lies on the ground.</summary>
    protected static Vector3 OnGround(Avalonia.Point point) => new((float)point.X, 0, (float)point.Y);

    protected void RefuseFreeCamera(bool v)
    {
        if (v)
        {
            Log.Error($"{GetType().Name} Not Support Free Camera!");
        }
    }
}
