namespace Cangming.Config;

/// <summary>Variables that islands would have. The game has none yet.</summary>
public sealed class IslandVarTmpl : ListTable<IslandVarTmpl>
{
    [Unread] public string name = "";
    [Unread] public int varType;
    [Unread] public string initValue = "";
}
