namespace tovu.CoreModule;

/// <summary>Lists for a short use: dispose one, once, and it is emptied and kept for the next taker.</summary>
public static class ListCache<T>
{
    private static readonly SizedObjectPool<_List> pool = new(8);

    public static _List Get()
    {
        var list = pool.Allocate() ?? [];
        list.Clear();
        return list;
    }

    public static bool Put(_List list)
    {
        list.Clear();
        return pool.Free(list);
    }

    public sealed class _List : List<T>, IDisposable
    {
        public void Dispose() => Put(this);
    }
}
