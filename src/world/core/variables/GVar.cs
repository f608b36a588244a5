namespace Cangming.World;

/// <summary>A variable of the world: a number, a text or a list of texts.</summary>
public sealed class GVar(string name, GVar.VarType varType)
{
    public enum VarType : byte
    {
        _auto,      // whatever it was given last
        _int,
        _str,
        _list,
    }

    public readonly string name = name;
    public readonly VarType varType = varType;

    public string? ValueString => throw new NotImplementedException();
}
