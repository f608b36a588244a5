namespace Cangming.Config;

/// <summary>The surnames that people are given.</summary>
public sealed class SurName : ListTable<SurName>
{
    [Filled] public string surName = "";
}
