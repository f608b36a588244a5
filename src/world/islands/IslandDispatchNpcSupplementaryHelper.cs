namespace Cangming.World;

/// <summary>Counts whom an island keeps, by the bands of its template.</summary>
sealed class IslandDispatchNpcSupplementaryHelper
{
    public SupplementConfig[] data = [];
    public readonly int[] count = new int[RoleState.kRealmCount];

    public void Init(IslandTmpl tmpl)
    {
        data = tmpl.SupplementConfigs;
        Array.Clear(count);
    }

    /// <summary>False when the island can spare somebody of that realm.</summary>
    public bool Add(int realm)
    {
        var band = FindBand(realm);
        if (band < 0 || count[band] >= data[band].maxCount)
        {
            return false;
        }

        count[band]++;
        return true;
    }

    /// <summary>How many more of that realm it would keep.</summary>
    public int GetGap(int realm) => FindBand(realm) is >= 0 and var band ? data[band].maxCount - count[band] : 0;

    private int FindBand(int realm) => Array.FindLastIndex(data, it => realm >= it.minRealm && realm <= it.maxRealm);
}
