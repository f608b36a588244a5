namespace Cangming.Config;

/// <summary>A table without a key: a plain list of rows in the order of the file.</summary>
public abstract class ListTable<TRow> : Table<TRow>, IRows<TRow> where TRow : ListTable<TRow>, new()
{
    public static List<TRow> configs { get; } = [];

    static IReadOnlyCollection<TRow> IRows<TRow>.Rows => configs;

    public static TRow? Find(Predicate<TRow> predicate) => configs.Find(predicate);

    /// <summary>Any row, each as likely; null when there is none.</summary>
    public static TRow? Draw(RandomSource random) => configs.Count == 0 ? null : configs[random.Next(configs.Count)];

    static void IRows<TRow>.Add(TRow row) => configs.Add(row);

    static void IRows<TRow>.Clear() => configs.Clear();
}
