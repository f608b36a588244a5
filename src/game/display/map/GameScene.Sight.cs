namespace Cangming.Game.Display;

/// <summary>What the player sees of the map: a mask with a byte for each cell, row by row.</summary>
partial class GameScene
{
    private const byte Remembered = 96;
    private const int LeastMemory = 8;

    public void FillFovMask(byte[] data, int cols, int rows)
    {
        foreach (var island in islands.Values)
        {
            if (island.IsPlayers)
            {
                AddIslandMask(island, data, cols, rows);
            }
            else if (island.openedFov)
            {
                AddIslandMask2(island, data, cols, rows);
            }
        }
    }

    /// <summary>The full sight from an island of the family.</summary>
    public static void AddIslandMask(GameIsland island, byte[] data, int cols, int rows) =>
        island.AddSight(data, cols, rows, 3 * island.tmpl.fov >> 1, island.tmpl.fov >> 1, byte.MaxValue);

    /// <summary>What is remembered of one that was visited.</summary>
    public static void AddIslandMask2(GameIsland island, byte[] data, int cols, int rows)
    {
        var reach = Math.Max(island.tmpl.fov >> 1, LeastMemory);
        island.AddSight(data, cols, rows, reach, reach >> 1, Remembered);
    }
}
