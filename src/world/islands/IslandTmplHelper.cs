namespace Cangming.World;

/// <summary>Draws the kinds of the islands of a new world, by size and weight.</summary>
public static class IslandTmplHelper
{
    public static IslandTmpl? SelectSmallIslandTmpl(RandomSource ran) => throw new NotImplementedException();
    public static IslandTmpl? SelectMidSizeIslandTmpl(RandomSource ran) => throw new NotImplementedException();
    public static IslandTmpl? SelectLargeIslandTmpl(RandomSource ran) => throw new NotImplementedException();
}
