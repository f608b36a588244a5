namespace Cangming.World;

/// <summary>The variables of a world, which events set and test.</summary>
public sealed class GVarContext(GSWorld gameWorld)
{
    public const string kVarSet_split = "=+-";

    public readonly GSWorld gameWorld = gameWorld;
    public readonly OrderedDictionary<string, GVar> vars = [];

    /// <summary>The variable; the tables' variables come into being when they are first asked for.</summary>
    public GVar? GetVar(string name)
    {
        if (!vars.TryGetValue(name, out var variable) && VarTmpl.Find(name) is { } row)
        {
            variable = new GVar(name, (GVar.VarType)row.varType);
            vars.Add(name, variable);
        }

        return variable;
    }

    /// <summary>Applies assignments such as a+=1;b=x. The first error ends it and is returned.</summary>
    public string? SetVars(string text)
    {
        foreach (var piece in text.Split(';'))
        {
            if (SetVar(piece) is { } error)
            {
                return $"{piece}[{error}]";
            }
        }

        return null;
    }

    /// <summary>Applies one assignment; the error, or null.</summary>
    public string? SetVar(string text)
    {
        if (GVarTerm.Parse(text, kVarSet_split) is not { } term)
        {
            return "无法解析!";
        }

        if (GetVar(term.Name) is { } known)
        {
            return known.SetValue(term.Operator, term.Value, gameWorld);
        }

        var variable = new GVar(term.Name, GVar.VarType._auto);
        var error = variable.SetValue(term.Operator, term.Value, gameWorld);
        if (error == null)
        {
            vars.Add(term.Name, variable);
        }

        return error;
    }

    /// <summary>Whether a condition such as a&gt;=3||b==x holds; an empty one does.</summary>
    public bool MatchVarsCondition(string? text) =>
        string.IsNullOrEmpty(text) || GVarConditionParser.Instance.GetGroup(text).Match(this);

    public bool MatchCondition(GVarCondition cdt) =>
        GetVar(cdt.name)?.MatchCondition(cdt.op, cdt.value, gameWorld) == true;

    public void LoadData(IReadableBuffer br)
    {
        for (var count = br.ReadInt16(); count > 0; count--)
        {
            var name = br.ReadUTF8() ?? "";
            var variable = new GVar(name, (GVar.VarType)br.ReadByte(), br.ReadUTF8());
            variable.InitValue(gameWorld);
            vars[name] = variable;
        }
    }

    public void SaveData(IWritableBuffer bw)
    {
        bw.WriteInt16(vars.Count);
        foreach (var variable in vars.Values)
        {
            bw.WriteUTF8(variable.name);
            bw.WriteByte((byte)variable.varType);
            bw.WriteUTF8(variable.ValueString);
        }
    }
}
