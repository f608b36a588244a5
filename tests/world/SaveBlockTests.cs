namespace Cangming.World.Tests;

public sealed class SaveBlockTests
{
    [Theory]
    [InlineData(0, 2)]
    [InlineData(65534, 2)]
    [InlineData(65535, 6)]      // itself the mark of a longer length
    [InlineData(200_000, 6)]
    public void A_block_of_any_length_comes_back_and_the_next_one_after_it(int length, int lengthSize)
    {
        var body = new byte[length];
        new Random(1).NextBytes(body);
        var buffer = new ByteBuffer(16, 16);
        SaveBlock.Write(buffer, body, static (bw, it) => bw.Write(it, 0, it.Length));
        buffer.WriteInt32(42);
        Assert.Equal(lengthSize + length + sizeof(int), buffer.Length);

        byte[] read = [];
        SaveBlock.Read(buffer, br => read = [.. br.ReadBytes(length)]);

        Assert.Equal(body, read);
        Assert.Equal(42, buffer.ReadInt32());
    }

    [Fact]
    public void A_body_cannot_read_beyond_its_block_and_what_it_leaves_is_skipped()
    {
        var buffer = new ByteBuffer(16, 16);
        SaveBlock.Write(buffer, 0, static (bw, _) => bw.WriteInt64(7));
        buffer.WriteByte(42);

        SaveBlock.Read(buffer, static br =>
        {
            br.ReadInt32();
            Assert.ThrowsAny<Exception>(() => br.ReadInt64());
        });

        Assert.Equal(42, buffer.ReadByte());
    }
}
