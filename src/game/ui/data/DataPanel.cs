using Avalonia.LogicalTree;
using Cangming.Game.Client;

namespace Cangming.Game.UI;

/// <summary>Shows one record through the entries within it, and again what changes, as long as it is in sight.</summary>
public abstract class DataPanel<T> : ListeningControl, DataPool.INamesListener where T : MaskObject
{
    private DataEntry<T>[]? attrEntried;

    /// <summary>The record itself, which the caches keep current.</summary>
    public T? Data { get; private set; }

    private DataEntry<T>[] Entries => attrEntried ??= FindEntries();

    public void SetData(T? data)
    {
        Data = data;
        RefreshUI();
    }

    public void RefreshAttrLabels()
    {
        foreach (var entry in Entries)
        {
            entry.Show(Data);
        }
    }

    /// <summary>Draws everything anew.</summary>
    public virtual void RefreshUI() => RefreshAttrLabels();

    // Some are new names of what has long been shown.
    void DataPool.INamesListener.OnNamesArrived()
    {
        foreach (var label in Entries.OfType<DataLabel<T>>())
        {
            label.Show(Data);
        }
    }

    protected override void OnEnable() => RefreshUI();

    /// <summary>Draws the entries that show what a record flags.</summary>
    protected void Redraw(MaskObject change) => Redraw(change.GetMaskValue());

    protected void Redraw(long flags)
    {
        foreach (var entry in Entries.Where(it => (flags & it.listenDataTypesMask) != 0))
        {
            entry.Show(Data);
        }
    }

    private DataEntry<T>[] FindEntries()
    {
        DataEntry<T>[] entries = [.. this.GetLogicalDescendants().OfType<DataEntry<T>>()];
        Array.ForEach(entries, it => it.InitComponent());
        return entries;
    }
}
