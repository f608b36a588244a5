namespace Cangming.Config;

/// <summary>What all tables share. A table is its columns: public fields named as in the file.</summary>
public abstract class Table<TRow> where TRow : Table<TRow>, IRows<TRow>, new()
{
    public static readonly string[] CONFIG_FILES = [typeof(TRow).Name];

    private static event Action? Changed;

    public static bool IsConfigsEmpty => TRow.Rows.Count == 0;

    public static void LoadConfigs(JsonFileProvider provider) => Load(provider.GetJsonFile);

    /// <summary>Reads the files of a folder; a missing one is an error.</summary>
    public static void LoadConfigs(string folder) =>
        Load(file => File.ReadAllText(Path.Combine(folder, file + ".json")));

    public static void AddConfigsByJson(string? json)
    {
        foreach (var row in TableReader.Read<TRow>(typeof(TRow).Name, json))
        {
            TRow.Add(row);
        }

        Changed?.Invoke();
    }

    /// <summary>Appends every row that the predicate holds for, in table order.</summary>
    public static void FindAll(Predicate<TRow>? predicate, List<TRow> result)
    {
        if (predicate != null)
        {
            result.AddRange(TRow.Rows.Where(row => predicate(row)));
        }
    }

    /// <summary>Something worked out from the rows on first use, and again after they changed. Keep it in a static field.</summary>
    public static Derived<T> Derive<T>(Func<T> build) where T : class
    {
        var derived = new Derived<T>(build);
        Changed += derived.Forget;
        return derived;
    }

    private static void Load(Func<string, string?> read)
    {
        TRow.Clear();
        Changed?.Invoke();
        foreach (var file in CONFIG_FILES)
        {
            AddConfigsByJson(read(file));
        }
    }
}
