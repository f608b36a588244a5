using Avalonia;

namespace Cangming.Game.Display;

/// <summary>Follows a point and looks at it from a distance that the player chooses.</summary>
public abstract class SVRCamera(MapCamera camera)
{
    protected MapCamera mCamera { get; } = camera;

    protected Node? target { get; set; }

    public abstract void SetFreeCamera(bool v);

    public abstract void InitDistanceSetting(float curDistance, float minDistance, float maxDistance);

    /// <summary>From 0, the nearest, to 1.</summary>
    public abstract void ChangeDistanceByPercent(float per);

    /// <summary>Changes the distance by a share of itself.</summary>
    public abstract void AdjustCameraDistance(float zoomValue);

    public abstract void InitTarget(Node t);

    public abstract void UpdateByTarget();

    public abstract Point GetTargetPosition();

    public virtual bool IsFreeCamera() => false;
}
