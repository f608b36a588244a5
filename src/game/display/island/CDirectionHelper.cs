/*
 * Turns offsets into directions, and directions into unit vectors, angles and rotations. All of it
 * rests on the numbers of CDirection: Up is 0, and each step adds 45 degrees counter-clockwise.
 */
using System.Numerics;

namespace Cangming.Game.Display;

/// <summary>Directions as vectors and angles. Up is +y on a plane and +z in space; angles run clockwise from it.</summary>
public static class CDirectionHelper
{
    /// <summary>
    /// The slopes |z / x| at which sideways turns into diagonal, and diagonal into upright. With x
    /// = 0 the slope is infinite, hence Up or Down; 0 / 0 is NaN, fits no range and ends as None.
    /// </summary>
    private const float tan22_5 = 0.41421357f;
    private const float tan67_5 = 2.4142137f;
    private const float SIN_45 = 0.70710677f;
    private const float COS_45 = SIN_45;

    /// <summary>
    /// Indexed by the number of the direction, so the order must stay that of the enum.
    /// </summary>
    private static readonly Vector2[] directionV2Value =
        [new(0, 1), new(-SIN_45, COS_45), new(-1, 0), new(-SIN_45, -COS_45), new(0, -1), new(SIN_45, -COS_45), new(1, 0), new(SIN_45, COS_45)];

    /// <summary>
    /// Half a turn is four steps: UpRight, 7, gives 11 % 8 = 3, DownLeft.
    /// </summary>
    public static CDirection GetOppositeDirection(CDirection d) => d == CDirection.None ? d : (CDirection)(((int)d + 4) % 8);

    /// <summary>The nearest direction; of two that are as near, the flatter.</summary>
    public static CDirection ConvertValue(float x, float z) => Math.Abs(z / x) switch
    {
        <= tan22_5 => x > 0 ? CDirection.Right : CDirection.Left,
        <= tan67_5 when z > 0 => x > 0 ? CDirection.UpRight : CDirection.UpLeft,
        <= tan67_5 => x > 0 ? CDirection.DownRight : CDirection.DownLeft,
        > tan67_5 => z > 0 ? CDirection.Up : CDirection.Down,
        _ => CDirection.None,
    };

    /// <summary>
    /// Subtracts because the enum runs against the angles: Right, 6, gives 360 - 270 = 90. None
    /// shares 0 with Up.
    /// </summary>
    public static float ConvertToAngle(CDirection d) => d == CDirection.None ? 0 : (360 - 45 * (int)d) % 360;

    public static Vector2 ConvertToV2Value(CDirection d) => d == CDirection.None ? Vector2.Zero : directionV2Value[(int)d];

    public static Vector3 ConvertToV3Value(CDirection d) => new(ConvertToV2Value(d).X, 0, ConvertToV2Value(d).Y);

    public static Quaternion ConvertToRotation3D(CDirection d) => Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(ConvertToAngle(d)));
}
