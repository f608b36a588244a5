using System.Text;

namespace tovu.CoreModule;

/// <summary>Text builders for a short use.</summary>
public static class StringBuilderCache
{
    private const int MaxKeptCapacity = 1024;

    private static readonly ObjectPool<StringBuilder> sbPool =
        new(static () => new StringBuilder(), static builder => builder.Clear(), null, 16);

    public static StringBuilder Acquire(int capacity)
    {
        var builder = sbPool.Get();
        builder.EnsureCapacity(capacity);
        return builder;
    }

    /// <summary>False for a builder that has grown too large to be kept.</summary>
    public static bool Release(StringBuilder builder)
    {
        if (builder.Capacity > MaxKeptCapacity)
        {
            return false;
        }

        sbPool.Put(builder);
        return true;
    }

    public static string GetAndRelease(StringBuilder builder)
    {
        var text = builder.ToString();
        Release(builder);
        return text;
    }
}
