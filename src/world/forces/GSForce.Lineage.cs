namespace Cangming.World;

/// <summary>The names of the family's line.</summary>
partial class GSForce
{
    /// <summary>Null for a sect.</summary>
    public string? GetFamilySurnname() => throw new NotImplementedException();
    public int GetCurrentFamilyGeneration() => GetFamilyGeneration(world.nowWorldTime);

    /// <summary>The generation born at that time: the first in the first year, then a new one every 30 years.</summary>
    public static int GetFamilyGeneration(int time) => throw new NotImplementedException();

    /// <summary>The character that the names of a generation share; null for none.</summary>
    public string? GetFamilyGenerationName(int generation) => throw new NotImplementedException();
}
