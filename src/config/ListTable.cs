namespace Cangming.Config;

/// <summary>A table without a key: a plain list of rows in the order of the file.</summary>
public abstract class ListTable<TRow> where TRow : ListTable<TRow>
{
    public static readonly string[] CONFIG_FILES = [typeof(TRow).Name];

    public static List<TRow> configs { get; } = [];

    public static bool IsConfigsEmpty => configs.Count == 0;

    public static void LoadConfigs(JsonFileProvider provider)
    {
        configs.Clear();
        foreach (var file in CONFIG_FILES)
            AddConfigsByJson(provider.GetJsonFile(file));
    }

    public static void AddConfigsByJson(string? json) =>
        configs.AddRange(TableReader.Read<TRow>(typeof(TRow).Name, json));

    public static TRow? Find(Predicate<TRow> predicate) => configs.Find(predicate);

    /// <summary>Appends every row that the predicate holds for, in table order.</summary>
    public static void FindAll(Predicate<TRow>? predicate, List<TRow> result)
    {
        if (predicate != null)
            result.AddRange(configs.Where(row => predicate(row)));
    }
}
