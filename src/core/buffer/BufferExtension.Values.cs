using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace tovu.CoreModule;

/// <remarks>
/// Elements move as one block: every machine the game runs on keeps its numbers little-endian, as the buffer does.
/// Lists and counted arrays begin with a 16-bit count, fixed arrays are their elements alone.
/// </remarks>
public static partial class BufferExtension
{
    public static void WriteIntList(this IWritableBuffer bw, List<int>? list) =>
        bw.WriteCounted<int>(CollectionsMarshal.AsSpan(list));

    public static void WriteShortList(this IWritableBuffer bw, List<short>? list) =>
        bw.WriteCounted<short>(CollectionsMarshal.AsSpan(list));

    public static void WriteBooleanList(this IWritableBuffer bw, List<bool>? list) =>
        bw.WriteCounted<bool>(CollectionsMarshal.AsSpan(list));

    /// <summary>Refills the list; an empty one on the wire leaves it as it was and gives false.</summary>
    public static bool ReadIntList(this IReadableBuffer br, List<int> list) => br.ReadCounted(list);

    /// <inheritdoc cref="ReadIntList"/>
    public static bool ReadShortList(this IReadableBuffer br, List<short> list) => br.ReadCounted(list);

    /// <inheritdoc cref="ReadIntList"/>
    public static bool ReadBooleanList(this IReadableBuffer br, List<bool> list) => br.ReadCounted(list);

    public static void WriteIntArray(this IWritableBuffer bw, int[]? array) => bw.WriteCounted<int>(array);

    public static void WriteShortArray(this IWritableBuffer bw, short[]? array) => bw.WriteCounted<short>(array);

    public static void WriteBooleanArray(this IWritableBuffer bw, bool[]? array) => bw.WriteCounted<bool>(array);

    /// <summary>Null for an empty array.</summary>
    public static int[]? ReadIntArray(this IReadableBuffer br) => br.ReadCounted<int>();

    /// <inheritdoc cref="ReadIntArray"/>
    public static short[]? ReadShortArray(this IReadableBuffer br) => br.ReadCounted<short>();

    /// <inheritdoc cref="ReadIntArray"/>
    public static bool[]? ReadBooleanArray(this IReadableBuffer br) => br.ReadCounted<bool>();

    public static void WriteIntFixedArray(this IWritableBuffer bw, int[] array) => bw.WriteElements<int>(array);

    public static void WriteShortFixedArray(this IWritableBuffer bw, short[] array) => bw.WriteElements<short>(array);

    public static void WriteBooleanFixedArray(this IWritableBuffer bw, bool[] array) => bw.WriteElements<bool>(array);

    /// <summary>Fills the whole array.</summary>
    public static void ReadIntFixedArray(this IReadableBuffer br, int[] array) =>
        Fill(array, br.ReadElements<int>(array.Length));

    /// <inheritdoc cref="ReadIntFixedArray"/>
    public static void ReadShortFixedArray(this IReadableBuffer br, short[] array) =>
        Fill(array, br.ReadElements<short>(array.Length));

    /// <inheritdoc cref="ReadIntFixedArray"/>
    public static void ReadBooleanFixedArray(this IReadableBuffer br, bool[] array) =>
        Fill(array, br.ReadElements<bool>(array.Length));

    private static void WriteCounted<T>(this IWritableBuffer bw, ReadOnlySpan<T> values) where T : unmanaged
    {
        bw.WriteInt16(values.Length);
        bw.WriteElements(values);
    }

    private static bool ReadCounted<T>(this IReadableBuffer br, List<T> list) where T : unmanaged
    {
        var count = br.ReadInt16();
        if (count == 0)
        {
            return false;
        }

        var bytes = br.ReadElements<T>(count);
        CollectionsMarshal.SetCount(list, count);
        Fill(CollectionsMarshal.AsSpan(list), bytes);
        return true;
    }

    private static T[]? ReadCounted<T>(this IReadableBuffer br) where T : unmanaged
    {
        var count = br.ReadInt16();
        if (count == 0)
        {
            return null;
        }

        var bytes = br.ReadElements<T>(count);
        var array = new T[count];
        Fill(array, bytes);
        return array;
    }

    private static void WriteElements<T>(this IWritableBuffer bw, ReadOnlySpan<T> values) where T : unmanaged =>
        MemoryMarshal.AsBytes(values).CopyTo(bw.WriteSpace(values.Length * Unsafe.SizeOf<T>()));

    /// <summary>The bytes of the next elements: whoever makes room for them does so only once they are known to be there.</summary>
    private static ReadOnlySpan<byte> ReadElements<T>(this IReadableBuffer br, int count) where T : unmanaged
    {
        var size = count * Unsafe.SizeOf<T>();
        return size <= br.GetReadableBuff().Count ? br.ReadBytes(size) : throw new IndexOutOfRangeException();
    }

    private static void Fill<T>(Span<T> values, ReadOnlySpan<byte> bytes) where T : unmanaged
    {
        var target = MemoryMarshal.AsBytes(values);
        bytes.CopyTo(target);
        if (typeof(T) == typeof(bool))
        {
            foreach (ref var value in target)
            {
                value = value == 0 ? (byte)0 : (byte)1;
            }
        }
    }
}
