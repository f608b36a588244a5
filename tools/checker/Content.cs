using Cangming.Checker.Assets;
using Cangming.Checker.Texts;

namespace Cangming.Checker;

/// <summary>The content as it was read, and what was found wrong in it.</summary>
public sealed class Content
{
    private readonly Dictionary<Type, Table> tables;
    private readonly Dictionary<object, RowPlace> places = [];
    private readonly HashSet<(object, string)> unreadable = [];
    private readonly HashSet<Type> named = [];
    private readonly Dictionary<(Type, string), HashSet<long>> values = [];

    public Content(IReadOnlyDictionary<string, byte[]> files)
    {
        Files = files;
        Texts = new TextTable(files);
        tables = GameTables.All.ToDictionary(table => table.Row, table => new Table(table.Row, $"tables/{table.Name}.json"));
        tables.Add(typeof(GAMECFG), new Table(typeof(GAMECFG), $"{nameof(GAMECFG)}.json"));
        foreach (var table in tables.Values)
        {
            if (files.TryGetValue(table.File, out var json))
            {
                new TableReader(this, table, json).Read(isSingleRow: table.RowType == typeof(GAMECFG));
            }
        }
    }

    public IReadOnlyDictionary<string, byte[]> Files { get; }

    public TextTable Texts { get; }

    public IEnumerable<Table> Tables => tables.Values;

    public List<Finding> Findings { get; } = [];

    public Table TableOf<TRow>() => tables[typeof(TRow)];

    /// <summary>The rows of a table in the order of its file.</summary>
    public IEnumerable<TRow> Rows<TRow>() => tables[typeof(TRow)].Rows.Cast<TRow>();

    public TRow? Find<TRow>(long id) where TRow : class => (TRow?)tables[typeof(TRow)].FindRow(id);

    /// <summary>Whether the table has the row; true as well while the table can't be read, which is told once, by itself.</summary>
    public bool Has<TRow>(long id) => Has(typeof(TRow), id);

    public bool Has(Type rowType, long id) => !IsRead(rowType) || tables[rowType].FindRow(id) != null;

    /// <summary>Whether some row of the table has the number in that column.</summary>
    public bool HasValue<TRow>(string column, long number) => HasValue(typeof(TRow), column, number);

    public bool HasValue(Type rowType, string column, long number)
    {
        var table = tables[rowType];
        if (!values.TryGetValue((rowType, column), out var known))
        {
            values[(rowType, column)] = known = [.. table.Rows.SelectMany(table.Find(column)!.Numbers)];
        }

        return !IsRead(rowType) || known.Contains(number);
    }

    /// <summary>Whether the column stands in the row's file at all.</summary>
    public bool IsWritten(object row, string column) => places[row].Find(column) != null;

    /// <summary>Table, key and name of a row, for people.</summary>
    public string NameOf(object row) => $"{places[row].Table.Name} {places[row].Table.Label(row)}";

    public string NameOf<TRow>(long id) where TRow : class => Find<TRow>(id) is { } row ? NameOf(row) : $"{typeof(TRow).Name} {id}";

    /// <summary>Tells that a row breaks a rule.</summary>
    public void Report(object row, string column, string rule)
    {
        // What the game can't read has been told; what follows from it would only hide that.
        if (unreadable.Contains((row, column)))
        {
            return;
        }

        var place = places[row];
        var (line, value) = place.Find(column) ?? (place.Line, "(left out)");
        Findings.Add(new Finding(place.Table.File, line, place.Table.Label(row), $"{column} {value}", rule));
    }

    /// <summary>Tells that something in a file breaks a rule; line 0 when it is missing.</summary>
    public void Report(string file, int line, string rule) => Findings.Add(new Finding(file, line, "", "", rule));

    /// <summary>Tells that something to see or hear breaks a rule, at the row that names it.</summary>
    public void Report(Asset asset, string rule)
    {
        if (asset.Row != null)
        {
            Report(asset.Row, asset.Column, rule);
        }
        else
        {
            Findings.Add(new Finding("art/README.md", 0, asset.File, "", rule));
        }
    }

    /// <summary>Tells that a table lacks something.</summary>
    public void Report<TRow>(string rule) => Report(tables[typeof(TRow)].File, 0, rule);

    /// <summary>Whether some rule asked for a row of the table while it wasn't there.</summary>
    internal bool IsNamed(Table table) => named.Contains(table.RowType);

    private bool IsRead(Type rowType)
    {
        if (!tables[rowType].IsRead)
        {
            named.Add(rowType);
        }

        return tables[rowType].IsRead;
    }

    internal void ReportUnreadable(object row, string column, string rule)
    {
        Report(row, column, rule);
        unreadable.Add((row, column));
    }

    internal void Place(object row, RowPlace place) => places.Add(row, place);

    internal RowPlace PlaceOf(object row) => places[row];
}
