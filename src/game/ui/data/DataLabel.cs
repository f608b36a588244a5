namespace Cangming.Game.UI;

/// <summary>A field of a record in words.</summary>
public abstract class DataLabel<T> : CommonTextClicker, DataEntry<T> where T : MaskObject
{
    /// <summary>The record that was shown last.</summary>
    protected T? Shown { get; private set; }

    public abstract long GetListenDataFieldsMask();

    public bool Show(T? data)
    {
        Shown = data;
        return Write(this, data is null ? "" : Describe(data));
    }

    /// <summary>Without words the text stays as it is.</summary>
    protected static bool Write(RichText text, string? words)
    {
        text.Text = words ?? text.Text;
        return words is not null;
    }

    /// <summary>The text, or none while a name is missing.</summary>
    protected abstract string? Describe(T data);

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
