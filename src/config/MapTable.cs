namespace Cangming.Config;

/// <summary>
/// A table whose rows are found by key. A table is its columns: public fields named as in the file.
/// Rows keep the order of the file; a second row with the same key takes the place of the first.
/// </summary>
public abstract class MapTable<TKey, TRow> where TKey : notnull where TRow : MapTable<TKey, TRow>
{
    public static readonly string[] CONFIG_FILES = [typeof(TRow).Name];

    public static OrderedDictionary<TKey, TRow> configs { get; } = [];

    public static bool IsConfigsEmpty => configs.Count == 0;

    protected abstract TKey Key { get; }

    public static void LoadConfigs(JsonFileProvider provider)
    {
        configs.Clear();
        foreach (var file in CONFIG_FILES)
            AddConfigsByJson(provider.GetJsonFile(file));
    }

    public static void AddConfigsByJson(string? json)
    {
        foreach (var row in TableReader.Read<TRow>(typeof(TRow).Name, json))
            configs[row.Key] = row;
    }

    public static TRow? Find(TKey key) => configs.GetValueOrDefault(key);

    /// <summary>Appends every row that the predicate holds for, in table order.</summary>
    public static void FindAll(Predicate<TRow>? predicate, List<TRow> result)
    {
        if (predicate != null)
            result.AddRange(configs.Values.Where(row => predicate(row)));
    }
}
