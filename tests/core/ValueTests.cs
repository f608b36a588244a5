/*
 * Pins down hash values, cell equality and the one-line printing of lists. The hashes are compared
 * with fixed numbers and between their byte and text overloads, which must agree.
 */
using System.Text;
using tovu.CoreModule;

namespace Core.Tests;

public class ValueTests
{
    [Theory]
    [InlineData("", 0u, 0u)]
    [InlineData("A", null, 0x41000000u)]
    [InlineData("abc", 0xD9D5C2DBu, 0x61626300u)]
    [InlineData("abcdef", null, 0x8AF798ABu)]
    [InlineData("123456789", 0x7EAD5C77u, 0x74527081u)]
    public void Texts_hash_to_their_values(string text, uint? reflected, uint direct)
    {
        var bytes = Encoding.UTF8.GetBytes(text);
        Assert.Equal(reflected ?? CRC32.GetCRC32(bytes), CRC32.GetCRC32(bytes));
        Assert.Equal((int)CRC32.GetCRC32(bytes), CRC32.GetCRC32ASCII(text));
        // The length 100 exceeds each text here, so it must be cut to the array.
        Assert.Equal(direct, CRC32.GetCRC32C(bytes, 100));
        Assert.Equal((int)direct, CRC32.GetCRC32C(text));
    }

    [Theory]
    [InlineData(64)]
    [InlineData(65)]
    public void Long_texts_hash_like_their_bytes(int length)
    {
        // Each character takes three bytes in UTF-8, so the texts are 192 and 195 bytes long.
        string text = new('海', length);
        var bytes = Encoding.UTF8.GetBytes(text);
        Assert.Equal((int)CRC32.GetCRC32C(bytes, bytes.Length), CRC32.GetCRC32C(text));
        Assert.Equal(CRC32.GetCRC32C(bytes[..7], 7), CRC32.GetCRC32C(bytes, 7));
    }

    [Fact]
    public void Cells_are_keys()
    {
        Assert.Equal(-1248404775, V2Int32.Zero.GetHashCode());
        Assert.Single(new HashSet<V2Int32> { new(3, -1), new(3, -1) });
        Assert.Equal("<3,-1>", new V2Int32(3, -1).ToFormatString(""));
    }

    [Fact]
    public void Lists_print_on_one_line()
    {
        Assert.Equal("{1,-2,3}", new List<int> { 1, -2, 3 }.ToFormatString(""));
        Assert.Equal("{True}", new List<bool> { true }.ToFormatString(""));
        // A null element prints as nothing, while a null list prints as null.
        Assert.Equal("{a,,b}", new List<string?> { "a", null, "b" }.ToFormatString(""));
        Assert.Equal("{}", Array.Empty<int>().ToFormatString(""));
        Assert.Equal("{null}", ((int[]?)null).ToFormatString(""));
    }
}
