/*
 * Moves an orthographic camera over the map, centred on its target but held so that the view stays
 * inside area. Changes of size and of target both end in SetPositionRotationImmediately, which
 * runs the target's place through KeepInArea. Zooming alters curSize, while following keeps the
 * height fixed. SetPositionImmediately and MovePositionImmediately skip the area check, and the
 * next UpdateByTarget overrides them if there is a target.
 */
using Avalonia;
using Vector3 = System.Numerics.Vector3;

namespace Cangming.Game.Display;

/// <summary>Looks straight down on the map and never beyond its edges.</summary>
public sealed class SVR2DCamera : SVRCamera
{
    private const float Height = 100;

    private float preZoomValue;

    public SVR2DCamera(MapCamera? camera)
        : base(camera) => (mTrans.Pitch, mTrans.IsOrthographic) = (90, true);

    public float curSize { get; private set; } = 3.6f;

    public float minSize { get; private set; } = 2.4f;

    public float maxSize { get; private set; } = 5.4f;

    /// <summary>What the view stays inside; empty for no limit.</summary>
    public Rect area { get; set; }

    public override void SetFreeCamera(bool v) => RefuseFreeCamera(v);

    /// <summary>Nothing to do: it always looks straight down.</summary>
    public override void InitRotationSetting(float curRotationX, float curRotationY, float minRotationX, float maxRotationX, float rotationSpeed)
    {
    }

    public override void AdjustCameraRotation(float m_x, float m_y) => throw new NotSupportedException();

    public override void InitDistanceSetting(float curDistance, float minDistance, float maxDistance)
    {
        (minSize, maxSize) = (minDistance, maxDistance);
        SetCameraSize(curDistance);
    }

    /// <summary>
    /// Takes the size as it is; the zooming callers clamp first. The camera is placed again
    /// afterwards because KeepInArea depends on the size: near an edge, a wider view has to move
    /// inwards.
    /// </summary>
    public void SetCameraSize(float cameraSize)
    {
        curSize = cameraSize;
        mCamera?.OrthographicSize = cameraSize;
        SetPositionRotationImmediately();
    }

    /// <summary>
    /// With sizes from 2.4 to 5.4, 0.5 gives 3.9, and anything above 1 gives 5.4.
    /// </summary>
    public override void ChangeDistanceByPercent(float per) => SetCameraSize(float.Lerp(minSize, maxSize, Math.Clamp(per, 0, 1)));

    public override void AdjustCameraDistance(float zoomValue)
    {
        // The first step back after a zoom is taken for a slip of the finger.
        if (preZoomValue * zoomValue >= 0)
        {
            // A zoom value of 0.1 turns a size of 3.6 into 3.96.
            SetCameraSize(Math.Clamp((zoomValue + 1) * curSize, minSize, maxSize));
        }

        // Stored even when the step was skipped: after 0.1, a first -0.1 is ignored, and a second
        // passes because the signs now agree.
        preZoomValue = zoomValue;
    }

    public override void InitTarget(Node t)
    {
        target = t;
        UpdateByTarget();
    }

    public override void UpdateByTarget() => SetPositionRotationImmediately();

    public void SetPositionRotationImmediately()
    {
        if (target is not null && mCamera is not null)
        {
            mTrans.StandOver(KeepInArea(target.Position), Height);
        }
    }

    public void SetPositionImmediately(Vector3 p)
    {
        if (mCamera is not null)
        {
            mTrans.Position = p;
        }
    }

    public void MovePositionImmediately(float x, float z) => SetPositionImmediately(mTrans.Position + new Vector3(x, 0, z));

    /// <summary>
    /// With a target this is the camera's place above it, at Height, not the target's place on the
    /// ground.
    /// </summary>
    public override Vector3 GetTargetPosition() => target is null ? mTrans.Position : CalculateCameraPosition();

    /// <summary>Above the target, or as near as the area allows.</summary>
    public Vector3 CalculateCameraPosition() => OnGround(KeepInArea(target?.Position ?? default)) with { Y = Height };

    private Point KeepInArea(Point point)
    {
        if (mCamera is null || area.Width <= 0 || area.Height <= 0)
        {
            return point;
        }

        // OrthographicSize is half the view's height, so times Aspect it is half the width. For
        // size 5, aspect 2 and an area from 0 to 100, x stays within 10 and 90. In an area from 0
        // to 16 the bounds cross, at 10 and 6, and x becomes 8; Math.Clamp would throw on such
        // bounds.
        var (halfWidth, halfHeight) = (mCamera.OrthographicSize * mCamera.Aspect, mCamera.OrthographicSize);
        return new Point(
            Keep(point.X, area.X + halfWidth, area.Right - halfWidth),
            Keep(point.Y, area.Y + halfHeight, area.Bottom - halfHeight));
    }

    // A map smaller than the view stands in its middle.
    private static double Keep(double value, double low, double high) => low < high ? Math.Clamp(value, low, high) : (low + high) / 2;
}
