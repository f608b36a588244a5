namespace Cangming.Config;

/// <summary>A table as such, for who goes through all of them. Its row's public fields are its columns.</summary>
public sealed record GameTable(Type Row, Action<JsonFileProvider> Load, Func<bool> IsEmpty, Func<JsonFileProvider, bool> LacksRowsOf)
{
    public string Name => Row.Name;

    /// <summary>Saves hold keys of its rows: a family loses what stands for a row that is gone.</summary>
    internal static GameTable Saved<TRow>() where TRow : Table<TRow>, IKeyedRows<TRow>, new() =>
        new(typeof(TRow), Table<TRow>.LoadConfigs, () => Table<TRow>.IsConfigsEmpty,
            other => TableReader.Read<TRow>(typeof(TRow).Name, other.GetJsonFile(typeof(TRow).Name)).Exists(row => !TRow.HasKeyOf(row)));

    /// <summary>No save knows its rows, so they may come and go.</summary>
    internal static GameTable Unsaved<TRow>() where TRow : Table<TRow>, IRows<TRow>, new() =>
        new(typeof(TRow), Table<TRow>.LoadConfigs, () => Table<TRow>.IsConfigsEmpty, _ => false);
}
