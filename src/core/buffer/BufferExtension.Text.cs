using System.Buffers.Binary;

namespace tovu.CoreModule;

public static partial class BufferExtension
{
    private const int CountSize = sizeof(ushort);
    private const int ShortText = 64;
    private const int MaxBytesPerChar = 3;

    /// <summary>A text of at most 65535 bytes. Null and the empty text are written alike and read back as null.</summary>
    public static void WriteUTF8(this IWritableBuffer bw, string? value)
    {
        if (string.IsNullOrEmpty(value))
        {
            bw.WriteInt16(0);
            return;
        }

        if (value.Length > ShortText)
        {
            bw.WriteInt16(CodingHelper.GetByteCountUTF8(value));
            CodingHelper.EncodeUTF8(value, bw);
            return;
        }

        // Most texts are names: room for their longest form is cheaper than counting their bytes first.
        Span<byte> space = bw.WriteSpace(CountSize + value.Length * MaxBytesPerChar);
        var count = CodingHelper.utf8NoBom.GetBytes(value, space[CountSize..]);
        BinaryPrimitives.WriteUInt16LittleEndian(space, (ushort)count);
        bw.Position -= space.Length - CountSize - count;
    }

    public static string? ReadUTF8(this IReadableBuffer br)
    {
        var count = br.ReadInt16();
        return count == 0 ? null : CodingHelper.utf8NoBom.GetString(br.ReadBytes(count));
    }

#nullable disable annotations // Lists whose texts may be null and lists whose texts may not are both welcome.
    public static void WriteUTF8List(this IWritableBuffer bw, List<string> list)
    {
        bw.WriteInt16(list?.Count ?? 0);
        if (list is not null)
        {
            foreach (var value in list)
            {
                bw.WriteUTF8(value);
            }
        }
    }

    /// <summary>Refills the list; an empty one leaves it as it was and gives false. Empty texts arrive as null.</summary>
    public static bool ReadUTF8List(this IReadableBuffer br, List<string> list)
    {
        var count = br.ReadInt16();
        if (count == 0)
        {
            return false;
        }

        // Nothing is reserved for the count, which may be false: the list grows with what is really there.
        list.Clear();
        for (var i = 0; i < count; i++)
        {
            list.Add(br.ReadUTF8());
        }

        return true;
    }
#nullable restore annotations
}
