/*
 * Builds the forms of single values on the buffer's few primitives, each writer paired with a
 * reader that must be called in the same order, since no type marks are written. Signed and
 * unsigned shorts share one 16-bit form and differ only in how they are read back. Varints take as
 * many bytes as their value needs.
 */
namespace tovu.CoreModule;

/// <summary>The forms in which single values are written and read.</summary>
public static partial class BufferExtension
{
    public static void WriteInt(this IWritableBuffer bw, int value) => bw.WriteInt32(value);

    public static int ReadInt(this IReadableBuffer br) => br.ReadInt32();

    /// <summary>Accepts -32768 to 65535; reads back as a signed value.</summary>
    public static void WriteShort(this IWritableBuffer bw, int value) => bw.WriteInt16(value);

    /// <summary>
    /// ReadInt16 gives 0 to 65535; the cast brings back the sign, so 65535 becomes -1 and a written
    /// 40000 comes back as -25536.
    /// </summary>
    public static short ReadShort(this IReadableBuffer br) => unchecked((short)br.ReadInt16());

    public static void WriteUnsignedShort(this IWritableBuffer bw, int value) => bw.WriteInt16(value);

    public static int ReadUnsignedShort(this IReadableBuffer br) => br.ReadInt16();

    public static void WriteBoolean(this IWritableBuffer bw, bool value) => bw.WriteByte(value ? (byte)1 : (byte)0);

    public static bool ReadBoolean(this IReadableBuffer br) => br.ReadByte() != 0;

    public static void WriteLong(this IWritableBuffer bw, long value) => bw.WriteInt64(value);

    public static long ReadLong(this IReadableBuffer br) => br.ReadInt64();

    public static void WriteFloat(this IWritableBuffer bw, float value) =>
        bw.WriteInt32(CodingHelper.EncodeFloat32(value));

    public static float ReadFloat(this IReadableBuffer br) => CodingHelper.DecodeFloat32(br.ReadInt32());

    /// <summary>Writes the bytes alone: the reader must know how many there are.</summary>
    public static void Write(this IWritableBuffer bw, ArraySegment<byte> bytes)
    {
        // A default segment has a null Array, which must not reach the buffer's own Write.
        if (bytes.Count > 0)
        {
            bw.Write(bytes.Array!, bytes.Offset, bytes.Count);
        }
    }

    /// <summary>Seven bits a byte, lowest first: small values are short.</summary>
    public static void WriteUnsignedVarint(this IWritableBuffer bw, ulong value)
    {
        // The high bit says that more bytes follow: 300 is written as 0xAC, 0x02, and 0 still
        // takes one byte.
        while (value > 0x7F)
        {
            bw.WriteByte((byte)(value | 0x80));
            value >>= 7;
        }

        bw.WriteByte((byte)value);
    }

    public static ulong ReadUnsignedVarint(this IReadableBuffer br)
    {
        ulong value = 0;
        var shift = 0;
        byte next;
        do
        {
            next = br.ReadByte();
            // Widened before the shift, because an int would lose the bits above 31.
            value |= (ulong)(next & 0x7F) << shift;
            shift += 7;
        }
        while (next > 0x7F);

        return value;
    }
}
