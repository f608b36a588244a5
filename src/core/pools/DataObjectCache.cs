/*
 * Keeps one pool for each record class, made by the first Put or CreateInstance. Get takes from
 * that pool and falls back to a new record when there is no pool yet or it is empty.
 */
namespace tovu.CoreModule;

/// <summary>Records of one class that were given back and may be used again, cleared.</summary>
public sealed class DataObjectCache<T> where T : class, DataObject, new()
{
    private const int DefaultPoolSize = 16;

    private static readonly Lock _instance_lock_obj = new();
    private static volatile DataObjectCache<T>? _instance;

    private readonly SizedObjectPool<T> pool = new(
        TypeUtil.TryGetAttribute<ObjectCacheConfigAttribute>(typeof(T)) is { PoolSize: > 0 } config
            ? config.PoolSize
            : DefaultPoolSize);

    private DataObjectCache()
    {
    }

    public static T Get()
    {
        var record = _instance?.pool.Allocate();
        if (record is null)
        {
            return new T();
        }

        // Clearing happens on the way out, so a pooled record holds on to its old contents until
        // it is taken again.
        record.Clear();
        return record;
    }

    public static bool Put(T obj)
    {
        CreateInstance();
        return _instance!.pool.Free(obj);
    }

    /// <summary>True when this call made the cache.</summary>
    public static bool CreateInstance()
    {
        if (_instance is not null)
        {
            return false;
        }

        lock (_instance_lock_obj)
        {
            // A thread that waited for the lock may find the cache already made; replacing it
            // would lose the records inside.
            if (_instance is not null)
            {
                return false;
            }

            _instance = new DataObjectCache<T>();
            return true;
        }
    }
}
