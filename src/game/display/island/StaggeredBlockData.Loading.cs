using System.Buffers.Binary;
using Cangming.Engine.Bundles;

namespace Cangming.Game.Display;

/// <summary>Grids come from bundles, one for each layout of islands.</summary>
partial class StaggeredBlockData
{
    private const int HeaderSize = 6;

    private static readonly Dictionary<int, StaggeredBlockData?> blockDataCache = [];

    /// <summary>Comes with the layout; nothing reads it yet.</summary>
    public byte[]? alphaData { get; private set; }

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
        var file = ABManager.Instance.Load($"tilemapdata/{blockDataId}")?.LoadText(blockDataId.ToString());
        var data = file is null ? null : CreateTilemap(file.Bytes);
        if (data is null)
        {
            Log.Error($"Island layout {blockDataId} is {(file is null ? "missing" : "damaged")}.");
        }

        return data;
    }

    /// <summary>
    /// Columns and rows in 16 bits each, the width and the height of a cell in 8, a bit for each cell that can hold a
    /// building, and a byte that says whether as many bits of alpha follow. None when the file is damaged.
    /// </summary>
    public static StaggeredBlockData? CreateTilemap(ReadOnlySpan<byte> bytes)
    {
        if (bytes.Length < HeaderSize)
        {
            return null;
        }

        var (cols, rows) = (BinaryPrimitives.ReadInt16LittleEndian(bytes), BinaryPrimitives.ReadInt16LittleEndian(bytes[2..]));
        var length = (cols * rows + 7) / 8;
        if (cols < 1 || rows < 1 || bytes[4] < 2 || bytes[5] < 2 || bytes.Length <= HeaderSize + length)
        {
            return null;
        }

        var alpha = bytes[(HeaderSize + length)..];
        if (alpha[0] != 0 && alpha.Length <= length)
        {
            return null;
        }

        return new StaggeredBlockData(cols, rows, bytes[4], bytes[5])
        {
            blockData = bytes.Slice(HeaderSize, length).ToArray(),
            alphaData = alpha[0] == 0 ? null : alpha.Slice(1, length).ToArray(),
        };
    }
}
