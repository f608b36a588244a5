namespace Cangming.Config;

/// <summary>
/// A table whose rows are found by key.
/// Rows keep the order of the file; a second row with the same key takes the place of the first.
/// </summary>
public abstract class MapTable<TKey, TRow> : Table<TRow>, IKeyedRows<TRow>
    where TKey : notnull
    where TRow : MapTable<TKey, TRow>, new()
{
    public static OrderedDictionary<TKey, TRow> configs { get; } = [];

    static IReadOnlyCollection<TRow> IRows<TRow>.Rows => configs.Values;

    protected abstract TKey Key { get; }

    public static TRow? Find(TKey key) => configs.TryGetValue(key, out var row) ? row : null;

    static bool IKeyedRows<TRow>.HasKeyOf(TRow row) => configs.ContainsKey(row.Key);

    static void IRows<TRow>.Add(TRow row) => configs[row.Key] = row;

    static void IRows<TRow>.Clear() => configs.Clear();
}
