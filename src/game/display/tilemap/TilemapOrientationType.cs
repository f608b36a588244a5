namespace Cangming.Game.Tilemap;

public enum TilemapOrientationType : byte
{
    Unknown,
    Orthogonal,
    Isometric,
    Staggered,
    Hexagonal,
}
