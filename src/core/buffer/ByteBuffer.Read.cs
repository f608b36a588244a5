/*
 * Reads little-endian values from data between r_pos and the write position w_pos. Single values
 * pass through Take, blocks and jumps through CheckMove, and both also refuse to go beyond
 * readLimitPosition. Limits nest: pushing one confines reading to an inner region, and popping it
 * skips the rest of that region and restores the enclosing limit.
 */
using System.Buffers.Binary;
using System.Diagnostics.CodeAnalysis;

namespace tovu.CoreModule;

public sealed partial class ByteBuffer
{
    int IReadableBuffer.Position => r_pos;

    public byte ReadByte() => data[Take(1)];

    public int ReadInt16() => BinaryPrimitives.ReadUInt16LittleEndian(data.AsSpan(Take(2)));

    public int ReadInt32() => BinaryPrimitives.ReadInt32LittleEndian(data.AsSpan(Take(4)));

    public long ReadInt64() => BinaryPrimitives.ReadInt64LittleEndian(data.AsSpan(Take(8)));

    /// <summary>
    /// The segment is a view into data, not a copy, so overwriting that part of the array later
    /// changes it too.
    /// </summary>
    public ArraySegment<byte> ReadBytes(int count)
    {
        CheckMove(r_pos + count);
        var bytes = new ArraySegment<byte>(data, r_pos, count);
        r_pos += count;
        return bytes;
    }

    /// <summary>
    /// Reaches to w_pos whatever the read limit; for an empty array it is the default segment,
    /// whose Array is null.
    /// </summary>
    public ArraySegment<byte> GetReadableBuff() =>
        data.Length == 0 ? default : new ArraySegment<byte>(data, r_pos, Math.Max(0, w_pos - r_pos));

    public void Skip(int n) => Seek(r_pos + n);

    public void Seek(int newPosition)
    {
        CheckMove(newPosition);
        r_pos = newPosition;
    }

    /// <summary>
    /// Takes an absolute position, not a length. Zero stands for no limit, hence values below 1 are
    /// ignored. An inner limit may equal the enclosing one but not exceed it.
    /// </summary>
    public void PushLimitPosition(int limitPosition)
    {
        if (limitPosition < 1)
        {
            return;
        }

        if (readLimitPosition > 0)
        {
            if (limitPosition > readLimitPosition)
            {
                throw new Exception();
            }

            limitStack.Push(readLimitPosition);
        }

        readLimitPosition = limitPosition;
    }

    public void PopAndSeekToLimitPosition()
    {
        if (readLimitPosition < 1)
        {
            return;
        }

        // Seeks while the inner limit still holds, which allows its own position: with limits 100
        // and 40, reading goes on at 40 under limit 100.
        Seek(readLimitPosition);
        readLimitPosition = limitStack.TryPop(out var enclosing) ? enclosing : 0;
    }

    /// <summary>Moves past the next bytes and returns where they start.</summary>
    private int Take(int count)
    {
        var start = r_pos;
        if (start > w_pos - count)
        {
            throw new IndexOutOfRangeException();
        }

        if (readLimitPosition > 0 && start + count > readLimitPosition)
        {
            ThrowOutOfLimit();
        }

        // Moved only after both checks, so a failed read leaves the position where it was.
        r_pos = start + count;
        return start;
    }

    private void CheckMove(int newPosition)
    {
        if (newPosition < 0 || newPosition > w_pos)
        {
            throw new ArgumentOutOfRangeException();
        }

        if (readLimitPosition > 0 && newPosition > readLimitPosition)
        {
            ThrowOutOfLimit();
        }
    }

    [DoesNotReturn]
    private static void ThrowOutOfLimit() => throw new IndexOutOfRangeException("out of readLimitPosition");
}
