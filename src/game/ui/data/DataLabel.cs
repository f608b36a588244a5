namespace Cangming.Game.UI;

/// <summary>A field of a record in words.</summary>
public abstract class DataLabel<T> : CommonTextClicker, DataEntry<T> where T : MaskObject
{
    /// <summary>The record that was shown last.</summary>
    protected T? Shown { get; private set; }

    /// <summary>The fields that the label speaks of, and what it says; no text while a name is missing.</summary>
    protected abstract (long Fields, Func<T, string?> Text) Entry { get; }

    public long GetListenDataFieldsMask() => Entry.Fields;

    public void Show(T? data)
    {
        Shown = data;
        Write(this, data is null ? "" : Entry.Text(data));
    }

    /// <summary>Without words the text stays as it is.</summary>
    protected static bool Write(RichText text, string? words)
    {
        text.Text = words ?? text.Text;
        return words is not null;
    }

    protected static long Flags(params ReadOnlySpan<int> flags)
    {
        var mask = 0L;
        foreach (var flag in flags)
        {
            mask |= 1L << flag;
        }

        return mask;
    }
}
