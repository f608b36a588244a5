/*
 * Writes little-endian values into data at w_pos and replaces the array with a larger one when
 * room runs out. The write methods get their start from Reserve, which makes sure of the room
 * before it advances w_pos. A buffer that isn't writable refuses writes, growth and moves of the
 * write position. As w_pos also ends what can be read, moving it changes the readable range.
 */
using System.Buffers.Binary;

namespace tovu.CoreModule;

public sealed partial class ByteBuffer
{
    private const int LargeCapacity = 65535;
    private const int RefusedCapacity = 1 << 30;
    private const string GrowthMessage = "ByteBuffer EnsureCapacity = {0},stackTrace: \r\n{1} ";

    int IWritableBuffer.Position
    {
        get => w_pos;
        set
        {
            CheckWritable();
            if (value < 0)
            {
                throw new IndexOutOfRangeException();
            }

            // A move forward makes room first but doesn't clear the bytes it passes over; they
            // keep what the array held.
            EnsureCapacity(value);
            w_pos = value;
        }
    }

    public void WriteByte(byte value)
    {
        var start = Reserve(1);
        data[start] = value;
    }

    public void WriteInt16(int value)
    {
        // Checked before the value, so a buffer that isn't writable reports that even for a number
        // out of range.
        CheckWritable();
        // Takes signed and unsigned values alike: -1 and 65535 leave the same two bytes.
        if (value is < short.MinValue or > ushort.MaxValue)
        {
            throw new Exception(FormattableString.Invariant($"Out of int16 Value:{value}"));
        }

        var start = Reserve(2);
        BinaryPrimitives.WriteInt16LittleEndian(data.AsSpan(start), unchecked((short)value));
    }

    public void WriteInt32(int value)
    {
        var start = Reserve(4);
        BinaryPrimitives.WriteInt32LittleEndian(data.AsSpan(start), value);
    }

    public void WriteInt64(long value)
    {
        var start = Reserve(8);
        BinaryPrimitives.WriteInt64LittleEndian(data.AsSpan(start), value);
    }

    public void Write(byte[] bytes, int offset, int count)
    {
        CheckWritable();
        // Subtracting instead of adding offset and count keeps the test from overflowing.
        if (bytes is null || offset < 0 || count < 0 || count > bytes.Length - offset)
        {
            throw new ArgumentOutOfRangeException();
        }

        var start = Reserve(count);
        Buffer.BlockCopy(bytes, offset, data, start, count);
    }

    /// <summary>
    /// The caller fills the segment, which isn't cleared. It must do so before anything makes the
    /// buffer grow, since afterwards the segment still points to the old array.
    /// </summary>
    public ArraySegment<byte> WriteSpace(int count)
    {
        CheckWritable();
        ArgumentOutOfRangeException.ThrowIfNegative(count);
        if (count == 0)
        {
            return default;
        }

        var start = Reserve(count);
        return new ArraySegment<byte>(data, start, count);
    }

    public void EnsureCapacity(int minCapacity)
    {
        CheckWritable();
        // A sum of position and count beyond int.MaxValue arrives here as a negative number.
        if (minCapacity < 0)
        {
            throw new OutOfMemoryException();
        }

        if (minCapacity > data.Length)
        {
            Grow(minCapacity);
        }
    }

    /// <summary>Moves the write position past the next bytes and returns where they start.</summary>
    private int Reserve(int count)
    {
        var start = w_pos;
        var end = start + count;
        // One test for the usual case: as uint, an overflowed end exceeds every length, so it goes
        // to EnsureCapacity, which throws for it and for a buffer that isn't writable.
        if (!writable || (uint)end > (uint)data.Length)
        {
            EnsureCapacity(end);
        }

        w_pos = end;
        return start;
    }

    private void Grow(int minCapacity)
    {
        if (minCapacity >= RefusedCapacity)
        {
            Logger.Error(GrowthMessage, minCapacity, Utils.GetCurrentStackTrace());
            throw new OutOfMemoryException();
        }

        if (minCapacity >= LargeCapacity)
        {
            Logger.Warn(GrowthMessage, minCapacity, Utils.GetCurrentStackTrace());
        }

        // Grows by half the length or by maxGrowSize, whichever is more, so that many small writes
        // copy seldom. With length 1000 and maxGrowSize up to 500 the step gives 1500, while a
        // request for 4000 gets exactly that. The sum is a long because it could overflow an int.
        var stepped = (long)data.Length + Math.Max(data.Length / 2, maxGrowSize);
        var capacity = stepped > Array.MaxLength ? minCapacity : Math.Max(minCapacity, (int)stepped);
        var grown = new byte[capacity];
        // Only bytes before w_pos move over; after a step back, whatever lay beyond it is lost
        // here.
        Buffer.BlockCopy(data, 0, grown, 0, w_pos);
        data = grown;
    }

    private void CheckWritable()
    {
        if (!writable)
        {
            throw new NotSupportedException("Write");
        }
    }
}
