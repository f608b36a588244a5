/*
 * Checks the binary form of records and the dirty masks behind it, using SampleRecord as the
 * specimen. A value is written as a four-byte length and a body; a record's body starts with its
 * mask, which tells which fields follow. The tests either write through ByteBuffer and read back,
 * or build frames by hand to get lengths and contents that a proper writer would not produce.
 * Later tests cover copying, printing and allocation.
 */
using tovu.CoreModule;

namespace Core.Tests;

public class RecordTests
{
    [Fact]
    public void A_frame_is_a_length_and_the_body()
    {
        var buffer = new ByteBuffer();
        buffer.Write(new SampleRecord());
        buffer.Write<SampleRecord?>(null);
        buffer.Write(new V2Int32(3, -1));

        // Lengths and numbers are little-endian. The empty record is one mask byte, null is length
        // 0 with no body, and the cell is eight bytes, with -1 as FFFFFFFF.
        Assert.Equal("0100000000" + "00000000" + "0800000003000000FFFFFFFF", Convert.ToHexString(buffer.GetReadableBuff()));
    }

    [Fact]
    public void A_record_reads_back_with_all_it_holds()
    {
        var source = new SampleRecord { name = "沧", numbers = [1, 2], cells = [new(1, 2), new(3, 4)] };
        source.children = [source.CreateChild().SetId(8), null];
        // Bit 0 stays clear, so the id is not sent and the copy keeps its 0. The other fields were
        // assigned directly, which marks nothing, so their bits are set here by hand.
        source.SetMaskValue(0b11110);
        var buffer = new ByteBuffer();
        buffer.Write(source);

        var copy = buffer.Read<SampleRecord>()!;
        Assert.Equal((0b11110, 0, "沧"), (copy.GetMaskValue(), copy.id, copy.name));
        Assert.Equal([1, 2], copy.numbers);
        Assert.Equal([new(1, 2), new(3, 4)], copy.cells);
        Assert.Equal([8, null], copy.children.Select(child => child?.id));
    }

    [Fact]
    public void An_empty_frame_leaves_the_record_as_it_was()
    {
        var record = new SampleRecord().SetId(5);
        // Four zero bytes are a frame of length 0. ReadObject returns false and touches neither
        // the id nor the mask.
        Assert.False(new ByteBuffer(new byte[4], 0, 4).ReadObject(record));
        Assert.Equal((5, 1), (record.id, record.GetMaskValue()));
    }

    [Fact]
    public void What_a_newer_writer_added_is_skipped()
    {
        var buffer = new ByteBuffer();
        // Nine bytes are one for the mask, four for the id and four that SampleRecord does not
        // know. Read must jump to the end of the frame, or the next ReadInt would return -1
        // instead of 77.
        buffer.WriteInt(9);
        new SampleRecord().SetId(5).Encode(buffer);
        buffer.WriteInt(-1);
        buffer.WriteInt(77);

        Assert.Equal(5, buffer.Read<SampleRecord>()!.id);
        Assert.Equal(77, buffer.ReadInt());
    }

    [Fact]
    public void A_record_that_cannot_be_read_costs_only_itself()
    {
        using var log = new LogCapture();
        var buffer = new ByteBuffer();
        // A list starts with a two-byte count, followed by one frame for each element.
        buffer.WriteShort(3);
        buffer.Write(new SampleRecord().SetId(1));
        // This frame promises an id through mask 1 but has only one byte left for it. The element
        // becomes null, and reading goes on at the next frame.
        buffer.WriteInt(2);
        buffer.Write([1, 0], 0, 2);
        buffer.Write(new SampleRecord().SetId(3));

        var list = new List<SampleRecord?> { new() };
        buffer.ReadList(list);
        Assert.Equal([1, null, 3], list.Select(record => record?.id));
        Assert.Equal(2, log.Errors.Count);
        Assert.Contains("out of readLimitPosition", log.Errors[0]);
    }

    [Theory]
    [InlineData(-1, typeof(OutOfMemoryException))]
    [InlineData(50, typeof(ArgumentOutOfRangeException))]
    [InlineData(int.MaxValue, typeof(ArgumentOutOfRangeException))]
    public void A_frame_beyond_the_data_is_an_error(int length, Type error)
    {
        var buffer = new ByteBuffer();
        // Only four bytes follow the length. The largest int also covers the case where adding it
        // to the read position would overflow.
        buffer.WriteInt(length);
        buffer.WriteInt(0);
        Assert.Throws(error, () => buffer.Read<SampleRecord>());
    }

    [Fact]
    public void A_frame_cannot_leave_the_one_around_it()
    {
        using var log = new LogCapture();
        var buffer = new ByteBuffer();
        // Eight bytes hold the mask, a child count of 1, the child's length and one byte of its
        // body. The child claims far more than its parent has, so the parent is given up, yet 77
        // right behind it is still read.
        buffer.WriteInt(8);
        buffer.WriteByte(0b1000);
        buffer.WriteShort(1);
        buffer.WriteInt(int.MaxValue);
        buffer.WriteByte(0);
        buffer.WriteInt(77);

        Assert.Null(buffer.Read<SampleRecord>());
        Assert.Equal(77, buffer.ReadInt());
        Assert.NotEmpty(log.Errors);
    }

    [Fact]
    public void A_child_tells_its_parents_when_its_mask_fills_or_empties()
    {
        var root = new SampleRecord();
        var parent = root.CreateChild();
        var first = parent.CreateChild();
        var second = parent.CreateChild();

        first.SetMaskValue(1);
        // SetMaskValue changes the mask silently, while SetId goes through AddMaskFlag and reports
        // upwards. The mask is put back to 0 so that the next SetId fills an empty one.
        Assert.True(parent.MaskFlagEmpty);
        first.SetMaskValue(0);

        first.SetId(1);
        second.SetId(2);
        Assert.Equal((0b1000, 0b1000), (parent.GetMaskValue(), root.GetMaskValue()));
        // Clearing one child takes bit 3 from the parent, and through it from the root, although
        // second still has its own flag: the bit does not count children.
        first.ClearAllMaskFlag();
        Assert.True(parent.MaskFlagEmpty && root.MaskFlagEmpty);
    }

    [Fact]
    public void A_deep_copy_stands_alone()
    {
        var source = new List<SampleRecord?> { new SampleRecord().SetId(4), null };
        var target = new List<SampleRecord?> { new() };
        DataObjectExtension.DeepCopy(source, target, () => new SampleRecord());
        // Changing the source after the copy shows whether the two lists share records.
        source[0]!.SetId(9);

        Assert.Equal([4, null], target.Select(record => record?.id));
        Assert.Throws<NullReferenceException>(() => DataObjectExtension.DeepCopy(null!, target, () => new SampleRecord()));
    }

    [Fact]
    public void Lists_of_records_are_indented()
    {
        // Elements stand one tab deeper than the given indent, and the closing brace stands at the
        // indent itself.
        Assert.Equal("{\r\n\t\t#1,\r\n\t\tnull\r\n\t}", new List<SampleRecord?> { new SampleRecord().SetId(1), null }.ToFormatString("\t"));
        Assert.Equal("{\r\n}", new List<V2Int32>().ToFormatString(""));
        Assert.Equal("{null\r\n}", ((List<SampleRecord>?)null).ToFormatString(""));
    }

    [Fact]
    public void Encoding_allocates_nothing()
    {
        var record = new SampleRecord { name = "太虚剑宗", numbers = [1, 2, 3], cells = [new(1, 2)] };
        record.children = [new SampleRecord { name = new string('长', 100) }];
        record.children[0]!.SetMaskValue(0b10);
        record.SetMaskValue(0b11111);
        var buffer = new ByteBuffer(4096);
        // The first write happens before measuring, so one-time costs do not count. The buffer is
        // large enough never to grow.
        buffer.Write(record);

        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++)
        {
            buffer.Clear();
            buffer.Write(record);
        }

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void Foreign_bytes_are_refused_without_harm()
    {
        var random = new RandomSource(1);
        var bytes = new byte[400];
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var round = 0; round < 3000; round++)
        {
            for (var i = 0; i < bytes.Length; i++)
            {
                // Mostly small numbers, so that many frames look plausible and others claim far too much.
                bytes[i] = (byte)(random.Next(4) == 0 ? random.Next(256) : random.Next(12));
            }

            var record = new SampleRecord();
            var error = Record.Exception(() => record.Decode(new ByteBuffer(bytes, 0, bytes.Length)));
            Assert.True(error is null or IndexOutOfRangeException or ArgumentOutOfRangeException or OutOfMemoryException, $"{error}");
        }

        // The bound averages 20,000 bytes a round, so a claimed count or length must not be turned
        // into memory before the data proves it.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 3000L * 20_000);
    }
}
