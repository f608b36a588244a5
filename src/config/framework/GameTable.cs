namespace Cangming.Config;

/// <summary>A table as such, for who goes through all of them. Its row's public fields are its columns.</summary>
public sealed record GameTable(Type Row, Action<JsonFileProvider> Load, Func<bool> IsEmpty)
{
    public string Name => Row.Name;

    internal static GameTable Of<TRow>() where TRow : Table<TRow>, IRows<TRow>, new() =>
        new(typeof(TRow), Table<TRow>.LoadConfigs, () => Table<TRow>.IsConfigsEmpty);
}
