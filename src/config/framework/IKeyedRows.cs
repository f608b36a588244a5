namespace Cangming.Config;

/// <summary>Rows that others name by their keys.</summary>
public interface IKeyedRows<TRow> : IRows<TRow>
{
    /// <summary>Whether the table has a row with the key of this one.</summary>
    static abstract bool HasKeyOf(TRow row);
}
