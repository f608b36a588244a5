namespace tovu.CoreModule;

/// <summary>One array of bytes with a read and a write position, little-endian. It has one owner at a time.</summary>
public sealed partial class ByteBuffer : IReadableBuffer, IWritableBuffer, IDisposable
{
    public const int DEFAULT_CAPACITY = 64;

    /// <summary>Empty buffers that return here when they are disposed.</summary>
    public static readonly ObjectPool<ByteBuffer> Pool =
        new(static () => new ByteBuffer(ReturnToPool), null, static buffer => buffer.Clear(), 16);

    private readonly Action<ByteBuffer>? disposeHandler;
    private byte[] data;
    private int r_pos;
    private int w_pos;
    private readonly int maxGrowSize;
    private readonly bool writable;
    private int readLimitPosition;
    private readonly Stack<int> limitStack = new();

    /// <summary>A negative growth step lets the buffer grow by no more than each write needs.</summary>
    public ByteBuffer(int initCapacity = DEFAULT_CAPACITY, int maxGrowSize = DEFAULT_CAPACITY)
    {
        // What the collector doesn't move takes up memory only as far as it is ever written.
        data = GC.AllocateArray<byte>(initCapacity, pinned: initCapacity >= LargeCapacity);
        this.maxGrowSize = maxGrowSize < 0 ? int.MaxValue : maxGrowSize;
        writable = true;
    }

    public ByteBuffer(Action<ByteBuffer> disposeHandler) : this(1024, 1024)
    {
        this.disposeHandler = disposeHandler;
    }

    /// <summary>Reads the caller's bytes from <paramref name="offset"/> on, without copying them.</summary>
    public ByteBuffer(byte[]? readData, int offset, int count)
    {
        data = readData ?? [];
        ArgumentOutOfRangeException.ThrowIfNegative(offset);
        ArgumentOutOfRangeException.ThrowIfNegative(count);
        ArgumentOutOfRangeException.ThrowIfGreaterThan(count, data.Length - offset);
        r_pos = offset;
        w_pos = offset + count;
    }

    public int Length => w_pos;

    public int Capacity => data.Length;

    public void ClearReadInfo()
    {
        r_pos = 0;
        readLimitPosition = 0;
        limitStack.Clear();
    }

    public void ClearWriteInfo() => w_pos = 0;

    public void Clear()
    {
        ClearReadInfo();
        ClearWriteInfo();
    }

    public void Dispose() => disposeHandler?.Invoke(this);

    private static void ReturnToPool(ByteBuffer buffer) => Pool.Put(buffer);
}
