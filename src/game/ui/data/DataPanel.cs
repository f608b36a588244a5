using Avalonia.LogicalTree;
using Cangming.Game.Client;

namespace Cangming.Game.UI;

/// <summary>Shows one record through the entries within it, and again what changes, as long as it is in sight.</summary>
public abstract class DataPanel<T> : ListeningControl, DataPool.INamesListener where T : MaskObject
{
    private readonly List<DataEntry<T>> waiting = [];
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
        waiting.Clear();
        foreach (var entry in Entries)
        {
            Show(entry);
        }
    }

    /// <summary>Draws everything anew.</summary>
    public virtual void RefreshUI() => RefreshAttrLabels();

    void DataPool.INamesListener.OnNamesArrived()
    {
        var entries = waiting.ToArray();
        waiting.Clear();
        Array.ForEach(entries, Show);
    }

    protected override void OnEnable() => RefreshUI();

    /// <summary>Draws the entries that show what a record flags.</summary>
    protected void Redraw(MaskObject change) => Redraw(change.GetMaskValue());

    protected void Redraw(long flags)
    {
        foreach (var entry in Entries.Where(it => (flags & it.listenDataTypesMask) != 0))
        {
            Show(entry);
        }
    }

    private DataEntry<T>[] FindEntries()
    {
        DataEntry<T>[] entries = [.. this.GetLogicalDescendants().OfType<DataEntry<T>>()];
        Array.ForEach(entries, it => it.InitComponent());
        return entries;
    }

    private void Show(DataEntry<T> entry)
    {
        if (!entry.Show(Data))
        {
            waiting.Add(entry);
        }
    }
}
