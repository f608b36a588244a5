using System.Text;

namespace tovu.CoreModule;

/// <summary>
/// Two hashes of our own over the table of the polynomial 0x04C11DB7. Neither gives the values of the common CRC-32.
/// </summary>
public static class CRC32
{
    private const int ShortText = 64;

    private static readonly uint[] crcTable = BuildTable();

    /// <summary>0 for null.</summary>
    public static uint GetCRC32(byte[]? bytes)
    {
        var crc = uint.MaxValue;
        foreach (var value in bytes ?? [])
        {
            crc = crcTable[(crc ^ value) & 0xFF] ^ (crc >> 8);
        }

        return ~crc;
    }

    /// <summary>The hash of the first bytes. Up to four are packed as they are.</summary>
    public static uint GetCRC32C(byte[]? bytes, int bytesLength) =>
        Hash(bytes.AsSpan(0, MathTools.Clamp(bytesLength, 0, bytes?.Length ?? 0)));

    public static int GetCRC32C(string text)
    {
        var bytes = text.Length <= ShortText
            ? stackalloc byte[ShortText * 3]
            : new byte[CodingHelper.GetByteCountUTF8(text)];
        return unchecked((int)Hash(bytes[..CodingHelper.utf8NoBom.GetBytes(text, bytes)]));
    }

    /// <summary>Every character above 127 counts as a question mark.</summary>
    public static int GetCRC32ASCII(string text) => unchecked((int)GetCRC32(Encoding.ASCII.GetBytes(text)));

    private static uint Hash(ReadOnlySpan<byte> bytes)
    {
        uint packed = 0;
        for (var i = 0; i < 4; i++)
        {
            packed = packed << 8 | (i < bytes.Length ? bytes[i] : 0u);
        }

        if (bytes.Length <= 4)
        {
            return packed;
        }

        var hash = ~packed;
        foreach (var value in bytes[4..])
        {
            hash = (hash << 8 | value) ^ crcTable[hash >> 24];
        }

        return ~hash;
    }

    private static uint[] BuildTable()
    {
        var table = new uint[256];
        for (uint i = 0; i < table.Length; i++)
        {
            var remainder = i << 24;
            for (var bit = 0; bit < 8; bit++)
            {
                remainder = remainder << 1 ^ (remainder >> 31) * 0x04C11DB7;
            }

            table[i] = remainder;
        }

        return table;
    }
}
