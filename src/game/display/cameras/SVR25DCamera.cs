/*
 * Keeps the camera at a stored offset from its target. That offset depends on distance, rotation
 * and projection, so the Init methods for distance and rotation work it out again through
 * SetupFollowTargetOffset, and UpdateByTarget hands it to Follow. When the view is orthographic,
 * SetDistance changes Size and leaves the offset alone.
 */
using System.Numerics;

namespace Cangming.Game.Display;

/// <summary>Follows its target at a fixed tilt.</summary>
public sealed class SVR25DCamera(MapCamera? camera) : SVRTiltedCamera(camera)
{
    /// <summary>An orthographic camera zooms by its size and stays this far away.</summary>
    private const float OrthographicDistance = 20;

    public Vector3 followTargetOffset { get; private set; }

    /// <summary>
    /// Must be called again after IsOrthographic changes, since the offset is stored and not worked
    /// out at each update.
    /// </summary>
    public void SetupFollowTargetOffset() => followTargetOffset = Behind(mTrans.IsOrthographic ? OrthographicDistance : curDistance);

    public override void SetFreeCamera(bool v) => RefuseFreeCamera(v);

    public override void InitDistanceSetting(float curDistance, float minDistance, float maxDistance)
    {
        base.InitDistanceSetting(curDistance, minDistance, maxDistance);
        SetupFollowTargetOffset();
    }

    public override void InitRotationSetting(float curRotationX, float curRotationY, float minRotationX, float maxRotationX, float rotationSpeed)
    {
        (this.curRotationX, this.curRotationY) = (curRotationX, curRotationY);
        SetupFollowTargetOffset();
    }

    public override void AdjustCameraRotation(float m_x, float m_y) => throw new NotSupportedException();

    public override void InitTarget(Node t)
    {
        target = t;
        UpdateByTarget();
    }

    public override void UpdateByTarget()
    {
        if (target is not null)
        {
            Follow(target.PlaceOnRoot, followTargetOffset);
        }
    }

    public void SetPositionRotationImmediately() => UpdateByTarget();

    /// <summary>Without a target, where the middle of the view meets the ground.</summary>
    public override Vector3 GetTargetPosition()
    {
        if (target is not null)
        {
            return OnGround(target.Position);
        }

        // Follows the line of sight down to height 0: from 10 up at a pitch of 30 degrees, way.Y
        // is -0.5, so the ground is 10 / 0.5 = 20 away. A nearly level view would divide by almost
        // 0 and gives the zero vector instead.
        var way = Vector3.Transform(Vector3.UnitZ, mTrans.Rotation);
        return Math.Abs(way.Y) < 1e-6f ? Vector3.Zero : mTrans.Position + way * Math.Abs(mTrans.Position.Y / way.Y);
    }

    protected override void SetDistance(float distance)
    {
        // Comes first, because SetupFollowTargetOffset reads curDistance.
        base.SetDistance(distance);
        if (mTrans.IsOrthographic)
        {
            mTrans.Size = distance;
        }
        else
        {
            SetupFollowTargetOffset();
        }
    }
}
