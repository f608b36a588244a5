namespace Cangming.Config;

/// <summary>The shape of a table's file: {"data":[row, …]}.</summary>
public sealed class TableFile<TRow>
{
    public TRow[] data = [];
}
