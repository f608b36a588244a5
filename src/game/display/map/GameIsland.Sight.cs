namespace Cangming.Game.Display;

/// <summary>How far one sees from an island.</summary>
partial class GameIsland
{
    private const byte FullSight = 255;
    private const byte Memory = 96;
    private const int LeastMemory = 8;

    /// <summary>Adds what the player sees from here to the mask of a map, a byte for each cell, row by row.</summary>
    public void AddSight(byte[] mask, int cols, int rows)
    {
        var fov = tmpl.fov;
        if (IsPlayers)
        {
            AddSight(mask, cols, rows, 3 * fov >> 1, fov >> 1, FullSight);
        }
        else if (openedFov)
        {
            var reach = Math.Max(fov >> 1, LeastMemory);
            AddSight(mask, cols, rows, reach, reach >> 1, Memory);
        }
    }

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

    private void AddSight(byte[] mask, int cols, int rows, int reach, int radius, byte strength)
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
