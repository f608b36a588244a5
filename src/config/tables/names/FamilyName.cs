namespace Cangming.Config;

/// <summary>Names of sects.</summary>
public sealed class FamilyName : ListTable<FamilyName>
{
    [Filled] public string name = "";
}
