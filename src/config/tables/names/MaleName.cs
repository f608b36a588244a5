namespace Cangming.Config;

/// <summary>Given names of men.</summary>
public sealed class MaleName : ListTable<MaleName>
{
    [Length(1, 2)] public string name = "";
}
