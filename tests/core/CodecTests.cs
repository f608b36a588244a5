/*
 * Pins down the byte form of the values written by the buffer extensions and checks that they read
 * back. Forms holds exact bytes, which both ends of a connection must agree on; the other tests
 * cover values that change on the way, the longest text, and counts that promise more than the
 * data holds.
 */
using tovu.CoreModule;

namespace Core.Tests;

public class CodecTests
{
    /// <summary>
    /// Numbers have their low byte first. Texts, lists and arrays start with a two-byte count,
    /// which is 0 for null as well as empty; fixed arrays have no count. A text's count is in
    /// bytes, so two Chinese characters give 6, and a lone surrogate becomes EFBFBD. A varint holds
    /// seven bits per byte, lowest first, with the top bit set while more follow: 300 is 2 * 128 +
    /// 44, so 44 + 128 gives AC, then 02.
    /// </summary>
    public static TheoryData<string, Action<IWritableBuffer>> Forms => new()
    {
        { "0000", bw => bw.WriteUTF8(null) },
        { "0000", bw => bw.WriteUTF8("") },
        { "0300616263", bw => bw.WriteUTF8("abc") },
        { "0600E6B2A7E6BA9F", bw => bw.WriteUTF8("沧溟") },
        { "0300EFBFBD", bw => bw.WriteUTF8("\uD800") },
        { "FFFF", bw => bw.WriteShort(-1) },
        { "0000803F", bw => bw.WriteFloat(1) },
        { "020001000000FEFFFFFF", bw => bw.WriteIntList([1, -2]) },
        { "02000100FEFF", bw => bw.WriteShortList([1, -2]) },
        { "02000100", bw => bw.WriteBooleanList([true, false]) },
        { "02000100610000", bw => bw.WriteUTF8List(["a", null]) },
        { "0000", bw => bw.WriteIntList(null) },
        { "0000", bw => bw.WriteIntArray(null) },
        { "0100FFFFFFFF", bw => bw.WriteIntArray([-1]) },
        { "0100000002000000", bw => bw.WriteIntFixedArray([1, 2]) },
        { "00", bw => bw.WriteUnsignedVarint(0) },
        { "7F", bw => bw.WriteUnsignedVarint(127) },
        { "AC02", bw => bw.WriteUnsignedVarint(300) },
        { "80808080808080808001", bw => bw.WriteUnsignedVarint(1UL << 63) },
    };

    /// <summary>
    /// The cases hold delegates, which can't be serialized, so they are listed when the test runs
    /// and not at discovery.
    /// </summary>
    [Theory]
    [MemberData(nameof(Forms), DisableDiscoveryEnumeration = true)]
    public void Values_have_their_form(string expected, Action<IWritableBuffer> write)
    {
        var buffer = new ByteBuffer();
        write(buffer);
        Assert.Equal(expected, Convert.ToHexString(buffer.GetReadableBuff()));
    }

    [Fact]
    public void Values_read_back()
    {
        var buffer = new ByteBuffer();
        // The same two bytes read as a signed number: 40000 - 65536 = -25536.
        buffer.WriteShort(40000);
        buffer.WriteFloat(-0.1f);
        buffer.WriteUnsignedVarint(ulong.MaxValue);
        buffer.WriteShortArray([-3, 4]);
        // An empty array is written as a bare count of 0, so it comes back as null.
        buffer.WriteBooleanArray([]);
        buffer.WriteShortFixedArray([5, -6]);
        buffer.WriteUTF8List(["海", "", "b"]);

        Assert.Equal(-25536, buffer.ReadShort());
        Assert.Equal(-0.1f, buffer.ReadFloat());
        Assert.Equal(ulong.MaxValue, buffer.ReadUnsignedVarint());
        Assert.Equal([-3, 4], buffer.ReadShortArray()!);
        Assert.Null(buffer.ReadBooleanArray());
        // No count is stored for a fixed array, so the reader must bring an array of the length
        // that was written.
        var fixedArray = new short[2];
        buffer.ReadShortFixedArray(fixedArray);
        Assert.Equal([5, -6], fixedArray);
        // The old entry is gone after reading, and the empty text comes back as null.
        var texts = new List<string?> { "old" };
        Assert.True(buffer.ReadUTF8List(texts));
        Assert.Equal(["海", null, "b"], texts);
        Assert.Equal(0, buffer.GetReadableBuff().Count);
    }

    /// <summary>
    /// The character takes three bytes, so 21845 of them make 65535, the most a two-byte count can
    /// hold.
    /// </summary>
    [Theory]
    [InlineData(64)]
    [InlineData(65)]
    [InlineData(21845)]
    public void Texts_of_every_length_read_back(int length)
    {
        string text = new('溟', length);
        var buffer = new ByteBuffer();
        buffer.WriteUTF8(text);
        // A byte behind the text shows that reading stops exactly at its end.
        buffer.WriteByte(1);

        Assert.Equal(text, buffer.ReadUTF8());
        Assert.Equal(1, buffer.ReadByte());
    }

    [Fact]
    public void Nothing_of_a_too_long_text_is_written()
    {
        var buffer = new ByteBuffer();
        buffer.WriteInt(1);

        // The length is checked before anything is written, so only the four bytes of the earlier
        // int remain.
        var error = Assert.Throws<Exception>(() => buffer.WriteUTF8(new string('a', 65536)));
        Assert.Equal("Out of int16 Value:65536", error.Message);
        Assert.Equal(4, buffer.Length);
    }

    [Fact]
    public void An_empty_list_leaves_the_readers_list_alone()
    {
        var list = new List<int> { 7 };
        // A count of 0 returns false before the list is touched, so a caller who reuses a list
        // must look at the result.
        Assert.False(new ByteBuffer([0, 0], 0, 2).ReadIntList(list));
        Assert.Equal([7], list);
    }

    [Fact]
    public void Any_byte_but_zero_is_true()
    {
        var list = new List<bool>();
        // The first two bytes are the count 2, and the entries are 5 and 0.
        new ByteBuffer([2, 0, 5, 0], 0, 4).ReadBooleanList(list);

        // A bool that kept the 5 would print as true and still differ from true.
        Assert.True(list[0].Equals(true));
        Assert.False(list[1]);
    }

    [Fact]
    public void Counts_beyond_the_data_are_refused()
    {
        // The count says 10 but four bytes follow. A text and a list fail with different
        // exceptions. The fixed array reads no count and needs eight bytes of the six. Each call
        // gets a new buffer because reading the count moves the position.
        byte[] data = [10, 0, 1, 2, 3, 4];
        Assert.Throws<ArgumentOutOfRangeException>(() => new ByteBuffer(data, 0, 6).ReadUTF8());
        Assert.Throws<IndexOutOfRangeException>(() => new ByteBuffer(data, 0, 6).ReadIntList([]));
        Assert.Throws<IndexOutOfRangeException>(() => new ByteBuffer(data, 0, 6).ReadIntArray());
        Assert.Throws<IndexOutOfRangeException>(() => new ByteBuffer(data, 0, 6).ReadIntFixedArray(new int[2]));
    }
}
