using Cangming.Engine.Bundles;

namespace Cangming.Game.Display;

/// <summary>Grids come from bundles, one for each layout of islands.</summary>
partial class StaggeredBlockData
{
    private static readonly Dictionary<int, StaggeredBlockData?> blockDataCache = [];

    /// <summary>Comes with the layout; nothing reads it yet.</summary>
    public byte[]? alphaData => grid.Alpha;

    /// <summary>The grid of a layout, or none. What is missing is looked for once.</summary>
    public static StaggeredBlockData? GetBlockData(int blockDataId)
    {
        if (!blockDataCache.TryGetValue(blockDataId, out var data))
        {
            blockDataCache[blockDataId] = data = LoadBlockData(blockDataId);
        }

        return data;
    }

    public static StaggeredBlockData? LoadBlockData(int blockDataId)
    {
        var file = ABManager.Instance.Load($"tilemapdata/{blockDataId}", it => it.LoadText(blockDataId.ToString()));
        var data = file is null ? null : CreateTilemap(file.Bytes);
        if (data is null)
        {
            Log.Error($"Island layout {blockDataId} is {(file is null ? "missing" : "damaged")}.");
        }

        return data;
    }

    /// <summary>None when the file is damaged.</summary>
    public static StaggeredBlockData? CreateTilemap(ReadOnlySpan<byte> bytes) => IslandGrid.Read(bytes) is { } grid ? new StaggeredBlockData(grid) : null;
}
