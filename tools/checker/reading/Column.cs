using System.Reflection;

namespace Cangming.Checker;

/// <summary>A column of a table: a public field of its row.</summary>
public sealed class Column(FieldInfo info)
{
    public string Name => info.Name;

    public Type Type => info.FieldType;

    public ColumnRuleAttribute[] Rules { get; } = [.. info.GetCustomAttributes<ColumnRuleAttribute>()];

    public object this[object row]
    {
        get => info.GetValue(row)!;
        set => info.SetValue(row, value);
    }

    /// <summary>The numbers that the column holds in the row: one, those of a list, or none for texts.</summary>
    public IEnumerable<long> Numbers(object row) => this[row] switch
    {
        int number => [number],
        short number => [number],
        int[] list => list.Select(number => (long)number),
        _ => [],
    };

    /// <summary>How many entries the list has that the column holds in the row.</summary>
    public int Count(object row) => this[row] is Array list ? list.Length : 0;
}
