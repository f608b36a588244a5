namespace Cangming.Game.Tilemap;

/// <summary>A cell with its middle on the ground and what lies on it.</summary>
public readonly record struct TilemapGrid(int col, int row, float center_x, float center_z, byte blockValue);
