namespace Cangming.Painter.People;

/// <summary>A side of the picture.</summary>
public enum Side
{
    Left,
    Right,
}
