namespace Cangming.World;

/// <summary>Counts whom an island still needs, by the bands of its template.</summary>
sealed class IslandSupplementaryNpcHelper
{
    public SupplementConfig[] data = [];
    public readonly int[] count = new int[RoleState.kRealmCount];

    public void Init(IslandTmpl tmpl)
    {
        data = tmpl.SupplementConfigs;
        for (var i = 0; i < data.Length; i++)
        {
            count[i] = data[i].minCount;
        }
    }

    /// <summary>Somebody of that realm is there already.</summary>
    public void RemoveCount(int realm)
    {
        for (var i = data.Length - 1; i >= 0; i--)
        {
            if (count[i] > 0 && realm >= data[i].minRealm && realm <= data[i].maxRealm)
            {
                count[i]--;
                return;
            }
        }
    }
}
