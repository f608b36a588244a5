using System.Numerics;
using Cangming.Game.Client;
using Cangming.Game.Display;
using Rect = Avalonia.Rect;

namespace Cangming.Game.Tilemap;

/// <summary>Ground made of cells that can be walked on or not. All that lies outside it is blocked.</summary>
public abstract partial class GameTilemap : Node
{
    public const byte Blocked = 1;

    /// <summary>Can be walked on, behind something.</summary>
    public const byte Alpha = 2;

    public int colsCount { get; init; }

    public int rowsCount { get; init; }

    /// <summary>In pixels.</summary>
    public int tileWidth { get; init; }

    public int tileHeight { get; init; }

    /// <summary>One value for each cell, row after row.</summary>
    public byte[] blockData { get; init; } = [];

    public TilemapObjectData[] objectsData { get; init; } = [];

    /// <summary>In units of the ground.</summary>
    public float tileSize { get; private set; }

    public float tileSize_reciprocal { get; private set; }

    public float tileSize_half { get; private set; }

    public float mapWidth { get; protected set; }

    public float mapHeight { get; protected set; }

    public override Rect Extent => new(0, -mapHeight, mapWidth, mapHeight);

    protected float[] directionWeight { get; set; } = [];

    public void Init()
    {
        (Layer, HitLayer) = (MapLayer.Ground, LayerHelper.groundLayerValue);
        tileSize = tileWidth * 0.01f;
        (tileSize_reciprocal, tileSize_half) = (1 / tileSize, tileSize / 2);
        InitMap();
    }

    /// <summary>Collects the cells for a look at them, if the settings ask for it.</summary>
    public void TryEnableGridDraw()
    {
        var level = GAMECFG.Instance.debugShowMapGrid;
        if (Get<GameTilemapBlockDraw>() is { } draw)
        {
            draw.IsEnabled = level > 0;
        }
        else if (level > 0)
        {
            Attach(new GameTilemapBlockDraw()).Init(this, level);
        }
    }

    public abstract void InitMap();

    public abstract Vector3 GetGridCenterPositionByGridCoord(int col, int row);

    public abstract TilemapCell GetGridCoord(float px, float pz);

    public abstract TilemapCell GetNeighboringGridCoord(TilemapCell cell, CDirection d);

    /// <summary>None unless they are neighbours.</summary>
    public abstract CDirection GetNeighboringGridDirection(TilemapCell g1, TilemapCell g2);

    /// <summary>None unless steps in one direction lead there.</summary>
    public abstract CDirection GetGridToGridDirection(TilemapCell sg, TilemapCell eg);

    /// <summary>What a search guesses the way between two cells to cost.</summary>
    public abstract float ValuationDistance(int index1, int index2);

    public abstract bool Raycast(Vector3 position, Vector3 direction, float distance, out TilemapGridHitInfo hit);

    /// <summary>Whether p lies on the way from s to e, which does not belong to it.</summary>
    public abstract bool IsGridInLine(TilemapCell s, TilemapCell e, TilemapCell p);

    /// <summary>Whether nothing is blocked on the straight way after s.</summary>
    public abstract bool IsStraightThrough(TilemapCell s, TilemapCell e);

    /// <summary>Writes the corners and tells how many; 0 when there is no room for them.</summary>
    public abstract int GetGridOutline(TilemapGrid grid, Span<Vector3> results);

    public Rect GetMapAreaRange() => new(0, 0, mapWidth, mapHeight);

    public byte GetBlockValue(float px, float pz) => GetBlockValueByGridCoord(GetGridCoord(px, pz));

    public byte GetBlockValue(Vector3 position) => GetBlockValue(position.X, position.Z);

    public byte GetGridBlockValueByGridCoord(int col, int row) => GetBlockValueByGridCoord(new(col, row));

    public byte GetBlockValueByGridCoord(TilemapCell cell) => GetBlockValueByGridIndex(IndexOf(cell));

    public byte GetBlockValueByGridIndex(int index) => (uint)index < (uint)blockData.Length ? blockData[index] : Blocked;

    public Vector3 GetGridCenterPositionByGridCoord(TilemapCell cell) => GetGridCenterPositionByGridCoord(cell.col, cell.row);

    public Vector3 GetGridCenterPositionByGridIndex(int index) => GetGridCenterPositionByGridCoord(GetGridCoordByGridIndex(index));

    public Vector3 GetGridCenterPosition(float px, float pz) => GetGridCenterPositionByGridCoord(GetGridCoord(px, pz));

    public TilemapCell GetGridCoordByGridIndex(int index) => new(index % colsCount, index / colsCount);

    /// <summary>-1 beyond the map's edge.</summary>
    public int GetNeighboringGridIndex(int index, CDirection d) =>
        d == CDirection.None ? index : IndexOf(GetNeighboringGridCoord(GetGridCoordByGridIndex(index), d));

    public TilemapGrid GetGrid(TilemapCell cell)
    {
        var centre = GetGridCenterPositionByGridCoord(cell);
        return new TilemapGrid(cell.col, cell.row, centre.X, centre.Z, GetBlockValueByGridCoord(cell));
    }

    public TilemapGrid GetGrid(float px, float pz) => GetGrid(GetGridCoord(px, pz));

    public TilemapGrid GetGrid(TilemapGrid grid, CDirection d) => d == CDirection.None ? grid : GetGrid(GetNeighboringGridCoord(new(grid.col, grid.row), d));

    public float GetDirectionWeight(CDirection d) => directionWeight[(int)d];

    protected bool IsBlocked(TilemapCell cell) => GetBlockValueByGridCoord(cell) == Blocked;

    private int IndexOf(TilemapCell cell) => (uint)cell.col < (uint)colsCount && (uint)cell.row < (uint)rowsCount ? cell.col + cell.row * colsCount : -1;
}
