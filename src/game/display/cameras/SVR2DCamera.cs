using Avalonia;

namespace Cangming.Game.Display;

/// <summary>Looks straight down on the map and never beyond its edges.</summary>
public sealed class SVR2DCamera(MapCamera camera) : SVRCamera(camera)
{
    private float preZoomValue;

    public float curSize { get; private set; } = 3.6f;

    public float minSize { get; private set; } = 2.4f;

    public float maxSize { get; private set; } = 5.4f;

    /// <summary>What the view stays inside; empty for no limit.</summary>
    public Rect area { get; set; }

    public override void SetFreeCamera(bool v)
    {
        if (v)
        {
            Log.Error($"{nameof(SVR2DCamera)} Not Support Free Camera!");
        }
    }

    public override void InitDistanceSetting(float curDistance, float minDistance, float maxDistance)
    {
        (minSize, maxSize) = (minDistance, maxDistance);
        SetCameraSize(curDistance);
    }

    public void SetCameraSize(float cameraSize)
    {
        curSize = cameraSize;
        mCamera.OrthographicSize = cameraSize;
        UpdateByTarget();
    }

    public override void ChangeDistanceByPercent(float per) => SetCameraSize(float.Lerp(minSize, maxSize, Math.Clamp(per, 0, 1)));

    public override void AdjustCameraDistance(float zoomValue)
    {
        // The first step back after a zoom is taken for a slip of the finger.
        if (preZoomValue * zoomValue >= 0)
        {
            SetCameraSize(Math.Clamp((zoomValue + 1) * curSize, minSize, maxSize));
        }

        preZoomValue = zoomValue;
    }

    public override void InitTarget(Node t)
    {
        target = t;
        UpdateByTarget();
    }

    public override void UpdateByTarget()
    {
        if (target is not null)
        {
            mCamera.Position = CalculateCameraPosition(target.Position);
        }
    }

    public override Point GetTargetPosition() => target is null ? mCamera.Position : CalculateCameraPosition(target.Position);

    private Point CalculateCameraPosition(Point point)
    {
        if (area.Width <= 0 || area.Height <= 0)
        {
            return point;
        }

        var (halfWidth, halfHeight) = (mCamera.OrthographicSize * mCamera.Aspect, mCamera.OrthographicSize);
        return new Point(
            Keep(point.X, area.X + halfWidth, area.Right - halfWidth),
            Keep(point.Y, area.Y + halfHeight, area.Bottom - halfHeight));
    }

    // A map smaller than the view stands in its middle.
    private static double Keep(double value, double low, double high) => low < high ? Math.Clamp(value, low, high) : (low + high) / 2;
}
