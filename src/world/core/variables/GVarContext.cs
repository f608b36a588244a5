namespace Cangming.World;

/// <summary>The variables of a world, which events set and test.</summary>
public sealed class GVarContext(GSWorld gameWorld)
{
    public readonly GSWorld gameWorld = gameWorld;
    public readonly OrderedDictionary<string, GVar> vars = [];

    /// <summary>The variable; the tables' variables come into being when they are first asked for.</summary>
    public GVar? GetVar(string name) => throw new NotImplementedException();

    /// <summary>Applies assignments such as a+=1;b=x. The first error ends it and is returned.</summary>
    public string? SetVars(string text) => throw new NotImplementedException();

    /// <summary>Whether a condition such as a&gt;=3||b==x holds; an empty one does.</summary>
    public bool MatchVarsCondition(string? text) => throw new NotImplementedException();

    public void LoadData(IReadableBuffer br, int dataVersion) => throw new NotImplementedException();
    public void SaveData(IWritableBuffer bw) => throw new NotImplementedException();
}
