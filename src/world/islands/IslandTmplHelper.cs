/*
 * Sorts the templates by size type into three weighted selectors, which are derived from the
 * template table and kept until renewed, so that a draw need not go through the table again.
 */
namespace Cangming.World;

/// <summary>Draws the kinds of the islands of a new world, by size and weight.</summary>
public static class IslandTmplHelper
{
    private const int Small = 1;
    private const int MidSize = 2;

    private static readonly Derived<WeightSelector<IslandTmpl>> smallIslandTmpls = Of(static size => size == Small);
    private static readonly Derived<WeightSelector<IslandTmpl>> midSizeIslandTmpls = Of(static size => size == MidSize);
    /// <summary>
    /// Takes in every size type other than 1 and 2, so no row of the table is left out of all three
    /// groups.
    /// </summary>
    private static readonly Derived<WeightSelector<IslandTmpl>> largeIslandTmpls = Of(static size => size is not (Small or MidSize));

    /// <summary>Reads the table now; otherwise the first draw does.</summary>
    public static void Init()
    {
        smallIslandTmpls.Renew();
        midSizeIslandTmpls.Renew();
        largeIslandTmpls.Renew();
    }

    /// <summary>
    /// The result can be null, so the caller has to be ready for a draw without a template.
    /// </summary>
    public static IslandTmpl? SelectSmallIslandTmpl(RandomSource ran) => smallIslandTmpls.Value.Select(ran);

    public static IslandTmpl? SelectMidSizeIslandTmpl(RandomSource ran) => midSizeIslandTmpls.Value.Select(ran);

    public static IslandTmpl? SelectLargeIslandTmpl(RandomSource ran) => largeIslandTmpls.Value.Select(ran);

    private static Derived<WeightSelector<IslandTmpl>> Of(Predicate<int> isOfSize) => IslandTmpl.Derive(() =>
        WeightSelector.Of(IslandTmpl.configs.Values.Where(row => isOfSize(row.islandSizeType)), static row => row.weight));
}
