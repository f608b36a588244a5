using System.Numerics;

namespace Cangming.Game.Display;

/// <summary>Circles its target as the player turns it, neither too flat nor too steep.</summary>
public sealed class SVR3DCamera(MapCamera? camera) : SVRTiltedCamera(camera)
{
    private bool freeCamera;

    public float minRotationX { get; private set; } = 10;

    public float maxRotationX { get; private set; } = 50;

    /// <summary>Degrees for one unit of the mouse.</summary>
    public float rotationSpeed { get; private set; } = 3;

    public float moveSpeed { get; set; } = 10;

    /// <summary>Where the target stood when it was given.</summary>
    public Vector3 preTargetPosition { get; private set; }

    public override void SetFreeCamera(bool v) => freeCamera = v;

    public override bool IsFreeCamera() => freeCamera;

    public override void InitRotationSetting(float curRotationX, float curRotationY, float minRotationX, float maxRotationX, float rotationSpeed)
    {
        (this.curRotationX, this.curRotationY) = (curRotationX, curRotationY);
        (this.minRotationX, this.maxRotationX, this.rotationSpeed) = (minRotationX, maxRotationX, rotationSpeed);
    }

    public override void AdjustCameraRotation(float m_x, float m_y)
    {
        if (m_y != 0)
        {
            curRotationX = Math.Clamp(curRotationX - rotationSpeed * m_y, minRotationX, maxRotationX);
        }

        curRotationY += rotationSpeed * m_x;
    }

    public override void InitTarget(Node t)
    {
        (target, preTargetPosition) = (t, OnGround(t.Position));
        UpdateByTarget();
    }

    public override void UpdateByTarget()
    {
        if (target is not null)
        {
            Follow(target.PlaceOnRoot, Behind(curDistance));
        }
    }

    /// <summary>For a target that lies beside the camera, below the same parent.</summary>
    public void SetPositionRotationImmediately()
    {
        if (target is not null)
        {
            Follow(target.Position, Behind(curDistance));
        }
    }

    public override Vector3 GetTargetPosition() => target is null ? mTrans.Position - Behind(curDistance) : LookPoint(OnGround(target.Position));

    /// <summary>Where the keys lead as seen from the camera; the middle button leads ahead.</summary>
    public Vector3 GetControlMoveDirection(CameraInput input)
    {
        var keys = input.Keys == Vector2.Zero && input.IsMiddleButtonHeld ? Vector2.UnitY : input.Keys;
        return Vector3.Transform(new Vector3(keys.X, 0, keys.Y), CameraPose.Euler(0, mTrans.Yaw));
    }
}
