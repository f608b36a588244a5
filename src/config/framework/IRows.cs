namespace Cangming.Config;

/// <summary>How a table keeps its rows.</summary>
public interface IRows<TRow>
{
    static abstract IReadOnlyCollection<TRow> Rows { get; }

    static abstract void Add(TRow row);

    static abstract void Clear();
}
