using System.Numerics;

namespace Cangming.Game.Display;

/// <summary>What the player's hands do in this frame.</summary>
public sealed record CameraInput
{
    /// <summary>The keys that move: x to the right, y ahead, each from -1 to 1.</summary>
    public Vector2 Keys { get; init; }

    /// <summary>How far the mouse moved, y upwards.</summary>
    public Vector2 Mouse { get; init; }

    public bool IsRightButtonHeld { get; init; }

    public bool IsMiddleButtonHeld { get; init; }

    public IReadOnlyList<(Vector2 Position, bool IsMoving)> Touches { get; init; } = [];
}
