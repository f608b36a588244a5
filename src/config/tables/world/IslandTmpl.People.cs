/*
 * Turns the flat supplementManpower numbers into sorted bands of realms and derives an island's
 * room for people from them. Both results are computed on first use and kept in the row, so later
 * changes to supplementManpower don't reach them.
 */
namespace Cangming.Config;

public sealed partial class IslandTmpl
{
    private SupplementConfig[]? supplementConfigs;

    /// <summary>
    /// Zero means not yet computed; the sum is raised to at least 1, so a computed value is never
    /// taken for unset and the reciprocal never divides by zero.
    /// </summary>
    private int npcMaxAllocateActorsNum;

    /// <summary>Rising by realm; a band ends where the next begins.</summary>
    public SupplementConfig[] SupplementConfigs => supplementConfigs ??= BuildSupplementConfigs();

    /// <summary>People that an island of another force has room for.</summary>
    public int NpcMaxAllocateActorsNum =>
        npcMaxAllocateActorsNum > 0
            ? npcMaxAllocateActorsNum
            : npcMaxAllocateActorsNum = Math.Max(1, SupplementConfigs.Sum(band => band.maxCount));

    public float NpcMaxAllocateActorsNumRecip => 1f / NpcMaxAllocateActorsNum;

    private SupplementConfig[] BuildSupplementConfigs()
    {
        SupplementConfig[] bands =
        [
            .. supplementManpower.Chunk(4).Where(four => four.Length == 4)
                .Select(four => new SupplementConfig(four[0], four[1], four[2], four[3])),
        ];
        // Must come before the cutting below, which takes each band's neighbour for its successor.
        Array.Sort(bands, SupplementConfig.ComparisonByMinRealm);
        // Bands 1–5 and 4–8 become 1–3 and 4–8; a gap, as between 1–3 and 6–8, stays open.
        foreach (var (band, next) in bands.Zip(bands.Skip(1)))
        {
            band.RestMaxRealm(next.minRealm - 1);
        }

        return bands;
    }
}
