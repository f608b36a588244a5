using System.Collections.Concurrent;

namespace tovu.CoreModule;

/// <summary>A bounded pool for any thread. It makes an object when it is empty and drops one when it is full.</summary>
public sealed class ObjectPool<T> where T : class
{
    private readonly ConcurrentQueue<T> _objects = new();
    private readonly Func<T>? _objectConstructor;
    private readonly Action<T>? _objectOnGet;
    private readonly Action<T>? _objectOnRelease;
    private int mCapacity;

    /// <summary>Without a constructor callback the class's own default constructor serves.</summary>
    public ObjectPool(Func<T>? objectConstructor, Action<T>? objectOnGet, Action<T>? objectOnRelease, int capacity)
    {
        _objectConstructor = objectConstructor;
        _objectOnGet = objectOnGet;
        _objectOnRelease = objectOnRelease;
        ChangeCapacity(capacity);
    }

    /// <summary>Kept within 2 to 512.</summary>
    public void ChangeCapacity(int newCapacity) => mCapacity = MathTools.Clamp(newCapacity, 2, 512);

    public T Get()
    {
        if (_objects.TryDequeue(out var item))
        {
            _objectOnGet?.Invoke(item);
            return item;
        }

        return _objectConstructor is null ? Activator.CreateInstance<T>() : _objectConstructor();
    }

    /// <summary>Takes the object back; false when the pool holds more than its capacity already.</summary>
    public bool Put(T item)
    {
        if (_objects.Count > mCapacity)
        {
            Logger.Error("ObjectPool<{0}> is full!! capacity = {1}", typeof(T).FullName, mCapacity);
            return false;
        }

        _objectOnRelease?.Invoke(item);
        _objects.Enqueue(item);
        return true;
    }

    public override string ToString() =>
        FormattableString.Invariant($"ObjectPool<{typeof(T).Name}>[size = {_objects.Count}]");
}
