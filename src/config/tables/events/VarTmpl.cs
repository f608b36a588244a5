namespace Cangming.Config;

/// <summary>The variables of the world that events set and test.</summary>
public sealed class VarTmpl : MapTable<string, VarTmpl>
{
    [Filled] public string name = "";
    [Between(0, 3)] public int varType; // by value, number, text, list
    [Unread] public string initValue = "";

    protected override string Key => name;
}
