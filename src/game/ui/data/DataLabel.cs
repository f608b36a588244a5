namespace Cangming.Game.UI;

/// <summary>A field of a record in words.</summary>
public abstract class DataLabel<T> : CommonTextClicker, DataEntry<T> where T : MaskObject
{
    public abstract long listenDataTypesMask { get; }

    public bool Show(T? data)
    {
        var text = data is null ? "" : Describe(data);
        if (text is null)
        {
            return false;
        }

        Text = text;
        return true;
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
