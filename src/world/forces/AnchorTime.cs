namespace Cangming.World;

/// <summary>Spreads the ten- and thirty-year duties of islands and forces over the years, by their names.</summary>
static class AnchorTime
{
    public static int Of(string name) => (CRC32.GetCRC32C(name) & 0x7FFFFF) % 100;
}
