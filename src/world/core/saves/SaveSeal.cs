using System.Buffers.Binary;
using System.Security.Cryptography;

namespace Cangming.World;

/// <summary>Ends each file of a save: a digest of all before it, so that a damaged file is refused and not played on.</summary>
static class SaveSeal
{
    private const uint Mark = 0x4C_41_45_53;
    private const int Size = sizeof(uint) + MD5.HashSizeInBytes;

    public static void Write(string path, ReadOnlySpan<byte> bytes)
    {
        Span<byte> seal = stackalloc byte[Size];
        BinaryPrimitives.WriteUInt32LittleEndian(seal, Mark);
        MD5.HashData(bytes, seal[sizeof(uint)..]);
        using var file = File.Create(path);
        file.Write(bytes);
        file.Write(seal);
        file.Flush(flushToDisk: true);
    }

    /// <summary>Whether there is a seal at all, unbroken or not.</summary>
    public static bool IsOn(ReadOnlySpan<byte> file) =>
        file.Length >= Size && BinaryPrimitives.ReadUInt32LittleEndian(file[^Size..]) == Mark;

    /// <summary>What a sealed file holds, or null when it was changed since.</summary>
    public static byte[]? Open(ReadOnlySpan<byte> file) =>
        MD5.HashData(file[..^Size]).AsSpan().SequenceEqual(file[^MD5.HashSizeInBytes..]) ? file[..^Size].ToArray() : null;
}
