/*
 * Assigns to a variable: SetValue turns the operand into its final text through world.EscapeValue,
 * then picks the setter. An _auto variable given "=" goes to SetAny, which may change what it
 * holds. Everything else goes by Kind, so += on an _auto variable acts on what it holds at that
 * moment. An error text means that the values were left as they were, apart from a list that
 * SetList may create.
 */
namespace Cangming.World;

/// <summary>How a variable changes.</summary>
partial class GVar
{
    /// <summary>Sets (=), adds (+=) or takes away (-=); the error, or null.</summary>
    public string? SetValue(string op, string opv, GSWorld world)
    {
        var value = world.EscapeValue(opv);
        if (varType == VarType._auto && op == "=")
        {
            // Bypasses Kind, which tells only what the variable held before; a number may thus
            // become a text or a list.
            SetAny(value, world);
            return null;
        }

        return Kind switch
        {
            VarType._int => SetInt(op, value),
            VarType._str => SetText(op, value),
            VarType._list => SetList(op, value, world),
            _ => "varType error!",
        };
    }

    private void SetAny(string value, GSWorld world)
    {
        // Kind looks at the list first, then the text, then the number, so a list left over would
        // hide a new number. An empty operand stops after this and leaves the number 0.
        SetEmpty();
        if (value.Length == 0 || TrySetListText(value, world))
        {
            return;
        }

        // The order decides the type: [1,2] becomes a list, 12 a number, 12a a text.
        if (int.TryParse(value, out var number))
        {
            intValue = number;
        }
        else
        {
            strValue = value;
        }
    }

    private string? SetInt(string op, string value)
    {
        if (!int.TryParse(value, out var number))
        {
            return $"[{value}]不是整数!";
        }

        switch (op)
        {
            case "=":
                intValue = number;
                return null;
            case "+=":
                // The sum is formed as a long, so it cannot wrap around before Narrow.ToInt gets
                // it.
                intValue = Narrow.ToInt((long)intValue + number);
                return null;
            case "-=":
                intValue = Narrow.ToInt((long)intValue - number);
                return null;
            default:
                return $"整形变量赋值操作不支持[{op}]!";
        }
    }

    private string? SetText(string op, string value)
    {
        if (op != "=")
        {
            return $"字符串变量赋值操作不支持[{op}]!";
        }

        strValue = value;
        return null;
    }

    private string? SetList(string op, string value, GSWorld world)
    {
        // Even an operator that is refused below leaves an empty list instead of null, which
        // ValueString writes as [] instead of an empty text.
        listValue ??= [];
        switch (op)
        {
            case "=":
                TrySetListText(value, world);
                return null;
            case "+=":
                listValue.Add(value);
                return null;
            case "-=":
                // Takes out the first equal entry only; a value that is not in the list is no
                // error.
                listValue.Remove(value);
                return null;
            default:
                return $"列表变量赋值操作不支持[{op}]!";
        }
    }

    /// <summary>Takes over a list such as [a,b]; any other text changes nothing.</summary>
    private bool TrySetListText(string value, GSWorld world)
    {
        // Needs both brackets, thus at least two characters; [] passes and gives an empty list.
        if (value is not ['[', .., ']'])
        {
            return false;
        }

        SetEmpty();
        // Empty entries are dropped, so [a,,b] gives two. Each entry is escaped by itself, since
        // the escape in SetValue saw only the whole text.
        listValue = [.. value[1..^1].Split(',', StringSplitOptions.RemoveEmptyEntries).Select(world.EscapeValue)];
        return true;
    }
}
