namespace Cangming.World;

/// <summary>A variable of the world: a number, a text or a list of texts.</summary>
public sealed partial class GVar(string name, GVar.VarType varType, string? initValueStr = null)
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
    public readonly string? initValueStr = initValueStr;

    public int intValue { get; private set; }
    public string? strValue { get; private set; }
    public List<string>? listValue { get; private set; }

    public string? ValueString => Kind switch
    {
        VarType._int => intValue.ToString(),
        VarType._str => strValue,
        VarType._list => listValue == null ? "" : $"[{string.Join(',', listValue)}]",
        _ => "",
    };

    /// <summary>What the variable holds now.</summary>
    private VarType Kind => varType != VarType._auto ? varType
        : listValue != null ? VarType._list
        : strValue != null ? VarType._str
        : VarType._int;

    /// <summary>Empties it, or gives it the value that was saved.</summary>
    public void InitValue(GSWorld world)
    {
        SetEmpty();
        if (!string.IsNullOrEmpty(initValueStr))
        {
            SetValue("=", initValueStr, world);
        }
    }

    private void SetEmpty()
    {
        intValue = 0;
        strValue = null;
        listValue = null;
    }
}
