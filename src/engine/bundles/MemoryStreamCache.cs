namespace Cangming.Engine.Bundles;

/// <summary>Streams in memory, for any thread.</summary>
public static class MemoryStreamCache
{
    private static readonly ObjectPool<MemoryStream> pool = new(() => new MemoryStream(256), null, stream => stream.SetLength(0), 4);

    /// <summary>An empty stream.</summary>
    public static MemoryStream Get() => pool.Get();

    /// <summary>False when the pool is full and the stream was dropped.</summary>
    public static bool Release(MemoryStream stream) => pool.Put(stream);
}
