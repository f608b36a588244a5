using System.Numerics;

namespace Cangming.Game.Display;

/// <summary>A camera that stands above and behind its target, and faces it.</summary>
public abstract class SVRTiltedCamera(MapCamera? camera) : SVRCamera(camera)
{
    public Vector3 lookTargetOffset { get; set; }

    public float curDistance { get; private set; } = 15;

    public float minDistance { get; private set; } = 9;

    public float maxDistance { get; private set; } = 22;

    /// <summary>The pitch.</summary>
    public float curRotationX { get; protected set; } = 39.5f;

    /// <summary>The yaw.</summary>
    public float curRotationY { get; protected set; }

    public override void InitDistanceSetting(float curDistance, float minDistance, float maxDistance) =>
        (this.curDistance, this.minDistance, this.maxDistance) = (curDistance, minDistance, maxDistance);

    public override void ChangeDistanceByPercent(float per) => SetDistance(float.Lerp(minDistance, maxDistance, Math.Clamp(per, 0, 1)));

    public override void AdjustCameraDistance(float zoomValue) => SetDistance(Math.Clamp((zoomValue + 1) * curDistance, minDistance, maxDistance));

    protected virtual void SetDistance(float distance) => curDistance = distance;

    /// <summary>The way from what is looked at to the camera.</summary>
    protected Vector3 Behind(float distance) => Vector3.Transform(new Vector3(0, 0, -distance), CameraPose.Euler(curRotationX, curRotationY));

    /// <summary>A point with the offset, which never leads below it.</summary>
    protected Vector3 LookPoint(Vector3 point) => point + lookTargetOffset with { Y = Math.Max(lookTargetOffset.Y, 0) };

    protected void Follow(Avalonia.Point place, Vector3 behind)
    {
        mTrans.Position = LookPoint(OnGround(place)) + behind;
        mTrans.LookAt(OnGround(place));
    }
}
