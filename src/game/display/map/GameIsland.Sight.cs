namespace Cangming.Game.Display;

/// <summary>How far one sees from an island.</summary>
partial class GameIsland
{
    private const byte FullSight = 255;

    /// <summary>From 1 within a radius around the island's middle to 0 where the blur beyond it ends.</summary>
    public float IsInRange(int col, int row, float r, float blur)
    {
        var (x, y) = ((col_min + col_max) * 0.5f - col, (row_min + row_max) * 0.5f - row);
        var distance = x * x + y * y;
        if (distance < r * r)
        {
            return 1;
        }

        var beyond = (MathF.Sqrt(distance) - r) / blur;
        return beyond <= 1 ? 1 - beyond : 0;
    }

    internal void AddSight(byte[] mask, int cols, int rows, int reach, int radius, byte strength)
    {
        for (var row = Math.Max(row_min - reach, 0); row < Math.Min(row_max + reach, rows); row++)
        {
            for (var col = Math.Max(col_min - reach, 0); col < Math.Min(col_max + reach, cols); col++)
            {
                ref var cell = ref mask[row * cols + col];
                if (cell < FullSight)
                {
                    cell = (byte)Math.Min(IsInRange(col, row, radius, reach - radius) * strength + cell, FullSight);
                }
            }
        }
    }
}
