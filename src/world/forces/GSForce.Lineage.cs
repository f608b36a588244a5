namespace Cangming.World;

/// <summary>The names of the family's line.</summary>
partial class GSForce
{
    private const string FamilyMark = "氏家族";
    private const int PeriodsOfGeneration = 30 * GSWorld.PeriodsOfYear;

    /// <summary>Null for a sect.</summary>
    public string? GetFamilySurnname()
    {
        var end = name.IndexOf(FamilyMark, StringComparison.Ordinal);
        return end < 0 ? null : name[..end];
    }

    public int GetCurrentFamilyGeneration() => GetFamilyGeneration(world.nowWorldTime);

    /// <summary>The generation born at that time: the first in the first year, then a new one every 30 years.</summary>
    public static int GetFamilyGeneration(int time) =>
        time < GSWorld.PeriodsOfYear ? 1 : (time - GSWorld.PeriodsOfYear) / PeriodsOfGeneration + 2;

    /// <summary>The character that the names of a generation share; null for none.</summary>
    public string? GetFamilyGenerationName(int generation) =>
        generation < 1 || tmpl.forcesType == 0 || string.IsNullOrEmpty(familyGenealogy)
            ? null
            : familyGenealogy[(generation - 1) % familyGenealogy.Length].ToString();
}
