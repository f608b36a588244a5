namespace Cangming.Config;

/// <summary>Generation characters: of each name only the first.</summary>
public sealed class SecondName : ListTable<SecondName>
{
    [Filled] public string name = "";
}
