using System.Security.Cryptography;
using System.Text;
using SharpCompress.Compressors.LZMA;

namespace Cangming.Packer;

/// <summary>Writes the packages in which tables and programs travel.</summary>
static class Package
{
    /// <summary>Two bytes say where the index ends; it holds each name and the packed length; then come the packed files.</summary>
    public static byte[] Of(IEnumerable<(string Name, byte[] Bytes)> files) =>
        OfCompressed([.. files.AsParallel().AsOrdered().Select(file => (file.Name, Compress(file.Bytes)))]);

    /// <inheritdoc cref="Of"/>
    public static byte[] OfCompressed(IReadOnlyList<(string Name, byte[] Bytes)> files)
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        writer.Write(checked((ushort)(sizeof(ushort) + files.Sum(file => sizeof(ushort) + Encoding.UTF8.GetByteCount(file.Name) + sizeof(int)))));
        foreach (var (name, bytes) in files)
        {
            writer.Write((ushort)Encoding.UTF8.GetByteCount(name));
            writer.Write(Encoding.UTF8.GetBytes(name));
            writer.Write(bytes.Length);
        }

        foreach (var (_, bytes) in files)
        {
            writer.Write(bytes);
        }

        return stream.ToArray();
    }

    /// <summary>Five bytes of properties, four for the size, then LZMA.</summary>
    public static byte[] Compress(byte[] bytes)
    {
        using var packed = new MemoryStream();
        using var encoder = LzmaStream.Create(LzmaEncoderProperties.Default, false, packed);
        encoder.Write(bytes);
        encoder.Dispose();
        return [.. encoder.Properties, .. BitConverter.GetBytes(bytes.Length), .. packed.ToArray()];
    }

    public static string DigestOf(byte[] package) => Convert.ToHexStringLower(MD5.HashData(package));

    /// <summary>Writes PATH.bin, and its digest as PATH.md5.</summary>
    public static void Write(string path, byte[] package)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path + ".bin", package);
        File.WriteAllText(path + ".md5", DigestOf(package));
    }
}
