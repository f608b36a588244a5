namespace Cangming.Config;

/// <summary>The templates of people and monsters by the realm they start with.</summary>
public static class UnitTmplHelper
{
    private const int RealmCount = 64;

    private static readonly Derived<WeightSelector<UnitCreateTmpl>[]> stateUnitCreateTmpls = UnitCreateTmpl.Derive(GroupByRealm);

    public static void Init() => stateUnitCreateTmpls.Renew();

    /// <summary>One that starts with the realm, by weight.</summary>
    public static UnitCreateTmpl? SelectUnitCreateTmpl(RandomSource ran, int realm) =>
        (uint)realm < RealmCount ? stateUnitCreateTmpls.Value[realm].Select(ran) : null;

    private static WeightSelector<UnitCreateTmpl>[] GroupByRealm()
    {
        var rows = UnitCreateTmpl.configs.Values.ToLookup(row => row.state);
        return [.. Enumerable.Range(0, RealmCount).Select(realm => WeightSelector.Of(rows[realm], row => row.weight))];
    }
}
