namespace Cangming.Config;

/// <summary>A table as such, for who goes through all of them.</summary>
public sealed class GameTable
{
    private readonly Func<IReadOnlyCollection<object>> rows;

    private GameTable(Type row, Action<JsonFileProvider> load, Func<IReadOnlyCollection<object>> rows)
    {
        Row = row;
        Load = load;
        this.rows = rows;
    }

    /// <summary>The class of its rows, whose public fields are the columns.</summary>
    public Type Row { get; }

    public string Name => Row.Name;

    public Action<JsonFileProvider> Load { get; }

    public IReadOnlyCollection<object> Rows => rows();

    internal static GameTable Of<TRow>() where TRow : Table<TRow>, IRows<TRow>, new() =>
        new(typeof(TRow), Table<TRow>.LoadConfigs, () => TRow.Rows);
}
