namespace Cangming.Config;

public sealed partial class UnitCreateTmpl
{
    private static readonly Derived<WeightSelector<UnitCreateTmpl>[]> stateUnitCreateTmpls = Derive(Init);

    /// <summary>One of those that may be drawn for the realm, by weight.</summary>
    public static UnitCreateTmpl? SelectUnitCreateTmpl(RandomSource ran, int realm) =>
        (uint)realm < RoleState.kRealmCount ? stateUnitCreateTmpls.Value[realm].Select(ran) : null;

    private static WeightSelector<UnitCreateTmpl>[] Init() =>
    [
        .. Enumerable.Range(0, RoleState.kRealmCount).Select(realm => WeightSelector.Of(
            configs.Values.Where(row => row.state <= realm && realm <= row.stateMax), row => row.weight)),
    ];
}
