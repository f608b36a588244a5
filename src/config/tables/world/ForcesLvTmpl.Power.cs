namespace Cangming.Config;

public sealed partial class ForcesLvTmpl
{
    /// <summary>The level of a power; null for one above them all.</summary>
    public static ForcesLvTmpl? GetPowerLvTmpl(int value) => Find(row => row.powerValue > value);

    public static string? GetPowerLvDesc(int forceType, int powerValue)
    {
        var level = GetPowerLvTmpl(powerValue);
        return forceType == 1 ? level?.forcesType1 : level?.forcesType0;
    }
}
