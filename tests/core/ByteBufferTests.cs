/*
 * Checks the limits of ByteBuffer: reading past the end, nested read limits, the range of 16-bit
 * values, growth, wrapped arrays and pooling. Writing appends at the end while reading moves its
 * own position, so a test can write first and read back from the same buffer. Refused calls are
 * followed by a look at length, capacity or the next byte, to show that they changed nothing.
 */
using tovu.CoreModule;

namespace Core.Tests;

public class ByteBufferTests
{
    /// <summary>
    /// WriteSpace moves the end forward without filling in values, which makes count bytes
    /// readable.
    /// </summary>
    private static ByteBuffer Filled(int count)
    {
        var buffer = new ByteBuffer();
        buffer.WriteSpace(count);
        return buffer;
    }

    [Fact]
    public void Reading_stops_at_the_end_of_the_data()
    {
        var buffer = new ByteBuffer([0xFF, 0xFF, 7], 0, 3);

        // Two bytes read as an unsigned value, leaving one. The refused calls after it must not
        // move the position, or the last ReadByte wouldn't find the 7. int.MaxValue guards against
        // an overflow when it is added to the position.
        Assert.Equal(65535, buffer.ReadInt16());
        Assert.Throws<IndexOutOfRangeException>(() => buffer.ReadInt16());
        Assert.Throws<ArgumentOutOfRangeException>(() => buffer.ReadBytes(2));
        Assert.Throws<ArgumentOutOfRangeException>(() => buffer.ReadBytes(int.MaxValue));
        Assert.Throws<ArgumentOutOfRangeException>(() => buffer.ReadBytes(-1));
        Assert.Throws<ArgumentOutOfRangeException>(() => buffer.Skip(-3));
        Assert.Equal(7, buffer.ReadByte());
    }

    [Fact]
    public void Limits_nest_and_popping_moves_to_their_end()
    {
        IReadableBuffer buffer = Filled(12);
        // Popping with no limit set must not throw.
        buffer.PopAndSeekToLimitPosition();
        buffer.PushLimitPosition(10);
        // An inner limit may not lie beyond the outer one, so 12 is refused inside 10, while 8 is
        // allowed.
        Assert.Throws<Exception>(() => buffer.PushLimitPosition(12));
        buffer.PushLimitPosition(8);

        // At position 7 only one byte is left before limit 8, too few for either read.
        // GetReadableBuff ignores limits and counts to the end of the data: 12 - 7 = 5.
        buffer.Seek(7);
        Assert.Equal("out of readLimitPosition", Assert.Throws<IndexOutOfRangeException>(() => buffer.ReadInt16()).Message);
        Assert.Throws<IndexOutOfRangeException>(() => buffer.ReadBytes(2));
        Assert.Equal(5, buffer.GetReadableBuff().Count);

        // Popping jumps to 8, the end of the inner part, even though it wasn't read to the end.
        // The outer limit of 10 applies again, so four bytes don't fit. After the second pop the
        // data is open to its end at 12.
        buffer.PopAndSeekToLimitPosition();
        Assert.Equal(8, buffer.Position);
        Assert.Throws<IndexOutOfRangeException>(() => buffer.ReadInt32());
        buffer.PopAndSeekToLimitPosition();
        Assert.Equal(10, buffer.Position);
        buffer.Skip(2);
    }

    /// <summary>
    /// The accepted range runs from -32768 to 65535. Both 65535 and -1 are stored as FF FF, so the
    /// bytes alone don't tell which was meant.
    /// </summary>
    [Theory]
    [InlineData(65535, true)]
    [InlineData(-1, true)]
    [InlineData(65536, false)]
    [InlineData(-32769, false)]
    public void Sixteen_bits_take_signed_and_unsigned_values(int value, bool fits)
    {
        var buffer = new ByteBuffer();
        if (fits)
        {
            buffer.WriteInt16(value);
            Assert.Equal([0xFF, 0xFF], buffer.GetReadableBuff().ToArray());
        }
        else
        {
            Assert.Equal($"Out of int16 Value:{value}", Assert.Throws<Exception>(() => buffer.WriteInt16(value)).Message);
            Assert.Equal(0, buffer.Length);
        }
    }

    [Fact]
    public void Growth_keeps_what_was_written()
    {
        // Starting without any capacity shows that growth gets away from zero. Each round writes
        // 1, 8 and 1 bytes, so the array grows at varying points. The 9 is set through the space
        // handed out and must reach the buffer.
        var buffer = new ByteBuffer(0, 0);
        for (var i = 0; i < 1000; i++)
        {
            buffer.WriteByte((byte)i);
            buffer.WriteInt64(-i);
            buffer.WriteSpace(1)[0] = 9;
        }

        for (var i = 0; i < 1000; i++)
        {
            Assert.Equal((byte)i, buffer.ReadByte());
            Assert.Equal(-i, buffer.ReadInt64());
            Assert.Equal(9, buffer.ReadByte());
        }
    }

    [Fact]
    public void Growth_takes_the_larger_of_half_the_capacity_and_the_step()
    {
        // Each request asks for one byte too many. Half of 1024 is less than the step, so 1024 is
        // added; at 3072 half is 1536 and wins, giving 4608, then 6912.
        var buffer = new ByteBuffer(1024, 1024);
        var capacities = new List<int>();
        for (var i = 0; i < 4; i++)
        {
            buffer.EnsureCapacity(buffer.Capacity + 1);
            capacities.Add(buffer.Capacity);
        }

        Assert.Equal([2048, 3072, 4608, 6912], capacities);
    }

    [Fact]
    public void Large_growth_is_logged_and_huge_growth_refused()
    {
        using var log = new LogCapture();
        var buffer = new ByteBuffer();

        // Growth to this size works but leaves a warning. The huge request is logged as an error
        // and throws, and the capacity stays as it was.
        buffer.EnsureCapacity(65535);
        Assert.StartsWith("ByteBuffer EnsureCapacity = 65535,stackTrace: \r\n", Assert.Single(log.Warnings));
        Assert.Throws<OutOfMemoryException>(() => buffer.EnsureCapacity(1 << 30));
        Assert.Single(log.Errors);
        Assert.Equal(65535, buffer.Capacity);
    }

    [Fact]
    public void Wrapped_bytes_cannot_be_written()
    {
        var buffer = new ByteBuffer([1, 2, 3], 1, 2);
        IWritableBuffer writer = buffer;
        // Some of these calls have bad arguments and some would write nothing. All must give the
        // same error, so the check for a wrapped array has to come before any other.
        Action[] writes =
        [
            () => writer.WriteByte(1), () => writer.WriteInt16(70000), () => writer.WriteInt32(1), () => writer.WriteInt64(1),
            () => writer.Write([1], 0, 5), () => writer.WriteSpace(0), () => writer.Position = -1, () => buffer.EnsureCapacity(0),
        ];

        Assert.All(writes, write => Assert.Equal("Write", Assert.Throws<NotSupportedException>(write).Message));
        Assert.Equal([2, 3], buffer.GetReadableBuff().ToArray());
    }

    [Fact]
    public void A_pooled_buffer_comes_back_empty_with_its_array()
    {
        var buffer = ByteBuffer.Pool.Get();
        buffer.WriteSpace(5000);
        // The limit is left in place on purpose: if Dispose didn't drop it, reading four bytes
        // below would run past 3.
        buffer.PushLimitPosition(3);
        buffer.Dispose();

        Assert.Equal(0, buffer.Length);
        Assert.True(buffer.Capacity >= 5000);
        buffer.WriteInt32(5);
        Assert.Equal(5, buffer.ReadInt32());
        // The buffer already went back to the pool, so it has to be emptied again for whoever gets
        // it next.
        buffer.Clear();
    }
}
