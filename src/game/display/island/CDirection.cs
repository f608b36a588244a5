namespace Cangming.Game.Display;

/// <summary>The eight directions of the compass, counter-clockwise.</summary>
public enum CDirection
{
    None = -1,
    Up = 0,
    UpLeft = 1,
    Left = 2,
    DownLeft = 3,
    Down = 4,
    DownRight = 5,
    Right = 6,
    UpRight = 7,
}
