namespace Cangming.World;

/// <summary>Fits amounts into the narrower fields of records and saves: too large stays largest, it never wraps round.</summary>
public static class Narrow
{
    public static int ToInt(long value) => (int)Math.Clamp(value, int.MinValue, int.MaxValue);

    public static short ToShort(int value) => (short)Math.Clamp(value, short.MinValue, short.MaxValue);

    public static byte ToByte(int value) => (byte)Math.Clamp(value, byte.MinValue, byte.MaxValue);

    /// <summary>Writes 16 bits that are read back as −32768 to 32767.</summary>
    public static void WriteNarrowShort(this IWritableBuffer bw, int value) => bw.WriteInt16(ToShort(value));

    /// <summary>Writes 16 bits that are read back as 0 to 65535.</summary>
    public static void WriteNarrowUnsigned(this IWritableBuffer bw, int value) =>
        bw.WriteInt16(Math.Clamp(value, ushort.MinValue, ushort.MaxValue));

    public static void WriteNarrowByte(this IWritableBuffer bw, int value) => bw.WriteByte(ToByte(value));
}
