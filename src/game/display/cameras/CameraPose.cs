using System.Numerics;
using Point = Avalonia.Point;

namespace Cangming.Game.Display;

/// <summary>Where a camera stands and how it looks. The map's plane is x and z, which it shares with a <see cref="MapCamera"/>; y is the height.</summary>
public sealed class CameraPose(MapCamera view)
{
    private float height;

    public Vector3 Position
    {
        get => new((float)view.Position.X, height, (float)view.Position.Y);
        set => StandOver(new Point(value.X, value.Z), value.Y);
    }

    /// <summary>Degrees below the horizon.</summary>
    public float Pitch { get; set; }

    /// <summary>Degrees clockwise from z.</summary>
    public float Yaw { get; set; }

    public Quaternion Rotation => Euler(Pitch, Yaw);

    public bool IsOrthographic { get; set; }

    /// <summary>Half the height of what an orthographic camera sees.</summary>
    public float Size
    {
        get => (float)view.OrthographicSize;
        set => view.OrthographicSize = value;
    }

    public static Quaternion Euler(float pitch, float yaw) =>
        Quaternion.CreateFromYawPitchRoll(float.DegreesToRadians(yaw), float.DegreesToRadians(pitch), 0);

    public void StandOver(Point point, float height) => (view.Position, this.height) = (point, height);

    public void LookAt(Vector3 point)
    {
        var way = point - Position;
        Pitch = float.RadiansToDegrees(MathF.Atan2(-way.Y, float.Hypot(way.X, way.Z)));
        Yaw = float.RadiansToDegrees(MathF.Atan2(way.X, way.Z));
    }
}
