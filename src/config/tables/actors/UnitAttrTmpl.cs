namespace Cangming.Config;

/// <summary>The attributes: how each is shown, and what a point of it is worth.</summary>
public sealed class UnitAttrTmpl : ListTable<UnitAttrTmpl>
{
    [Covers(0, AttrShowType.attr_max - 1)] public int id;
    [Filled] public string name = "";
    [Between(0, 1)] public int valueType; // 1: a percentage
    public int score;
    [Places(1)] public string descFmt = "";
}
