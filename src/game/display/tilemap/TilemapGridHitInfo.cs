using System.Numerics;

namespace Cangming.Game.Tilemap;

/// <summary>Where a ray over the ground met the edge of a cell.</summary>
public readonly record struct TilemapGridHitInfo(TilemapCell gridPosition, Vector2 hitPosition, Vector2 edgeStart, Vector2 edgeEnd);
