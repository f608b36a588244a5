namespace Cangming.World;

/// <summary>
/// The length-framed parts of a save. A length takes 16 bits; one that does not fit is written as 0xFFFF and 32 bits.
/// </summary>
public static class SaveBlock
{
    /// <summary>What the player reads of a file that cannot be understood.</summary>
    public const string Damaged = "存档数据已损坏!";

    /// <summary>A saved text has at most 65,535 bytes, and a name also stands, more than once, in reports.</summary>
    internal const int LongestName = 1000;

    private const int LongMark = ushort.MaxValue;
    private const int ShortLengthSize = sizeof(ushort);
    private const int LongLengthSize = sizeof(int);

    public static void Write<T>(IWritableBuffer bw, T owner, Action<IWritableBuffer, T> body)
    {
        var start = bw.Position;
        bw.WriteInt16(0);
        body(bw, owner);
        var length = bw.Position - start - ShortLengthSize;
        var end = bw.Position;
        if (length >= LongMark)
        {
            // The body moves up to make room for the longer length.
            var room = bw.WriteSpace(LongLengthSize);
            var from = room.Offset - length;
            Buffer.BlockCopy(room.Array!, from, room.Array!, from + LongLengthSize, length);
            end += LongLengthSize;
        }

        bw.Position = start;
        if (length >= LongMark)
        {
            bw.WriteInt16(LongMark);
            bw.WriteInt32(length);
        }
        else
        {
            bw.WriteInt16(length);
        }

        bw.Position = end;
    }

    /// <summary>
    /// Reads one block and moves past it, whatever the body left unread; the body cannot read beyond it. What it cannot
    /// make sense of is told in the log, and by the answer false: the next block is none the worse.
    /// </summary>
    public static bool Read(IReadableBuffer br, Action<IReadableBuffer> body)
    {
        var block = Take(br);
        try
        {
            if (block.Count > 0)
            {
                body(new ByteBuffer(block.Array, block.Offset, block.Count));
            }

            return true;
        }
        catch (Exception e)
        {
            Logger.Error(e);
            return false;
        }
    }

    /// <summary>Moves past one block, and returns what it holds.</summary>
    public static ArraySegment<byte> Take(IReadableBuffer br)
    {
        var length = br.ReadInt16();
        if (length == LongMark)
        {
            length = br.ReadInt32();
        }

        if (length < 0 || length > br.GetReadableBuff().Count)
        {
            throw new InvalidDataException(Damaged);
        }

        return br.ReadBytes(length);
    }
}
