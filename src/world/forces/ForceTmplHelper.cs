namespace Cangming.World;

/// <summary>Draws the kinds of the forces of a new world, by camp and weight.</summary>
public static class ForceTmplHelper
{
    private static readonly Derived<WeightSelector<FamilyTmpl>> goodForceTmpls = FamilyTmpl.Derive(() => Select(isEvil: false));
    private static readonly Derived<WeightSelector<FamilyTmpl>> evilForceTmpls = FamilyTmpl.Derive(() => Select(isEvil: true));

    /// <summary>Reads the table now; otherwise the first draw does.</summary>
    public static void Init()
    {
        goodForceTmpls.Renew();
        evilForceTmpls.Renew();
    }

    public static FamilyTmpl? SelectGoodForceTmpl(RandomSource ran) => goodForceTmpls.Value.Select(ran);

    public static FamilyTmpl? SelectEvilForceTmpl(RandomSource ran) => evilForceTmpls.Value.Select(ran);

    /// <summary>The bloodline of a new family; 0 for none.</summary>
    public static int SelectBlood(RandomSource ran, FamilyTmpl ft)
    {
        var pairs = ft.bloodId;
        var total = 0;
        for (var i = 1; i < pairs.Length; i += 2)
        {
            total += pairs[i];
        }

        var roll = ran.Next(total);
        var sum = 0;
        for (var i = 1; i < pairs.Length; i += 2)
        {
            sum += pairs[i];
            if (roll <= sum)
            {
                return pairs[i - 1];
            }
        }

        return 0;
    }

    private static WeightSelector<FamilyTmpl> Select(bool isEvil) => WeightSelector.Of(
        FamilyTmpl.configs.Values.Where(row => row.id >= 1 && row.IsEvil == isEvil), static row => row.weight);
}
