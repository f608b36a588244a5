namespace Cangming.Config;

/// <summary>Given names of women.</summary>
public sealed class FemaleName : ListTable<FemaleName>
{
    [Length(1, 2)] public string name = "";
}
