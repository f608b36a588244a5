namespace tovu.CoreModule;

/// <summary>A fixed number of places that threads take from and fill without locks.</summary>
public sealed class SizedObjectPool<T> where T : class
{
    private T? _firstItem;
    private readonly Element[] _items;
    private readonly Factory? _factory;

    public SizedObjectPool(int size) : this(null, size)
    {
    }

    public SizedObjectPool(Factory? factory, int size)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(size, 1);
        _factory = factory;
        _items = new Element[size - 1];
    }

    public delegate T Factory();

    /// <summary>A pooled object, or a new one; null when the pool is empty and has no factory.</summary>
    public T? Allocate()
    {
        var item = _firstItem;
        return item is not null && Interlocked.CompareExchange(ref _firstItem, null, item) == item
            ? item
            : AllocateSlow();
    }

    /// <summary>False when every place is taken: the object is then dropped.</summary>
    public bool Free(T obj)
    {
        if (_firstItem is not null)
        {
            return FreeSlow(obj);
        }

        // Two threads may fill the same place. That loses an object, which costs less than a guarded return.
        Volatile.Write(ref _firstItem, obj);
        return true;
    }

    private T? AllocateSlow()
    {
        foreach (ref var element in _items.AsSpan())
        {
            var item = element.Value;
            if (item is not null && Interlocked.CompareExchange(ref element.Value, null, item) == item)
            {
                return item;
            }
        }

        return _factory?.Invoke();
    }

    private bool FreeSlow(T obj)
    {
        foreach (ref var element in _items.AsSpan())
        {
            if (element.Value is null)
            {
                Volatile.Write(ref element.Value, obj);
                return true;
            }
        }

        return false;
    }

    private struct Element
    {
        public T? Value;
    }
}
