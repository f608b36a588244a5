namespace Cangming.Config;

/// <summary>The attributes by number.</summary>
public static class UnitAttrConfig
{
    public const int ID_Empty = 0;
    public const int ID_MAX = 100;

    private static readonly Derived<UnitAttrTmpl[]> attrTmpls = UnitAttrTmpl.Derive(InitAttrTmpls);

    /// <summary>An attribute without a row has a plain name and no score; beyond the table there is none.</summary>
    public static UnitAttrTmpl? GetAttrTmpl(int attrId)
    {
        var known = attrTmpls.Value;
        if ((uint)attrId < (uint)known.Length)
        {
            return known[attrId];
        }

        Logger.Error("can't find unit Attr[id = {0}]", attrId);
        return null;
    }

    private static UnitAttrTmpl[] InitAttrTmpls()
    {
        var rows = UnitAttrTmpl.configs.DistinctBy(row => row.id).ToDictionary(row => row.id);
        return [.. Enumerable.Range(0, Math.Max(UnitAttrTmpl.configs.Count, ID_MAX))
            .Select(id => rows.GetValueOrDefault(id) ?? new UnitAttrTmpl { id = id, name = $"属性{id}" })];
    }
}
