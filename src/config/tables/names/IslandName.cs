namespace Cangming.Config;

/// <summary>Names of islands.</summary>
public sealed class IslandName : ListTable<IslandName>
{
    [Filled] public string name = "";
}
