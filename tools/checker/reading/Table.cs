using System.Reflection;

namespace Cangming.Checker;

/// <summary>A table as its file has it. Rows are of the table's own class.</summary>
public sealed class Table
{
    private readonly Dictionary<object, object> byKey = [];

    public Table(Type rowType, string file)
    {
        RowType = rowType;
        File = file;
        Columns = [.. rowType.GetFields(BindingFlags.Public | BindingFlags.Instance).Select(field => new Column(field))];
        HasKey = rowType.BaseType is { IsGenericType: true } parent && parent.GetGenericTypeDefinition() == typeof(MapTable<,>);
        KeyColumn = Find("id") ?? Find("name");
    }

    public Type RowType { get; }

    public string Name => RowType.Name;

    public string File { get; }

    public Column[] Columns { get; }

    /// <summary>Whether a key may be there only once.</summary>
    public bool HasKey { get; }

    public Column? KeyColumn { get; }

    /// <summary>Whether there is a file and it could be read.</summary>
    public bool IsRead { get; set; }

    public List<object> Rows { get; } = [];

    public Column? Find(string column) => Array.Find(Columns, other => other.Name == column);

    /// <summary>The row with that key or id: the first one where it may be there more than once.</summary>
    public object? FindRow(object key) => byKey.GetValueOrDefault(key);

    /// <summary>Adds the row; gives the row that has its key already.</summary>
    public object? Index(object row)
    {
        if (KeyColumn?[row] is not { } value)
        {
            return null;
        }

        var key = value is string ? value : Convert.ToInt64(value);
        return byKey.TryAdd(key, row) ? null : byKey[key];
    }

    /// <summary>Key and name of a row, for people.</summary>
    public string Label(object row)
    {
        var name = Columns.FirstOrDefault(column => column.Type == typeof(string)
            && column.Name.EndsWith("name", StringComparison.OrdinalIgnoreCase) && column[row] is not "");
        var parts = new[] { KeyColumn, name }.OfType<Column>().Distinct().Select(column => column[row].ToString());
        return string.Join(' ', parts);
    }
}
