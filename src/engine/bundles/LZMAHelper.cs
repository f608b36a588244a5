using System.Buffers.Binary;
using SharpCompress.Compressors.LZMA;

namespace Cangming.Engine.Bundles;

/// <summary>Unpacks data that begins with 5 bytes of LZMA properties and 4 bytes for the size that it unpacks to.</summary>
public static class LZMAHelper
{
    private const int PropertiesSize = 5;
    private const int HeaderSize = PropertiesSize + sizeof(int);

    // The header may come from the network, and memory is taken by what it says.
    private const int LargestSize = 256 << 20;
    private const int LargestDictionary = 64 << 20;

    /// <summary>What the header says that the data unpacks to. Throws when it is no sensible size.</summary>
    public static int SizeOf(ReadOnlySpan<byte> header)
    {
        var size = header.Length < HeaderSize ? -1 : BinaryPrimitives.ReadInt32LittleEndian(header[PropertiesSize..]);
        return size is >= 0 and <= LargestSize ? size : throw new InvalidDataException("The packed data is damaged or too large.");
    }

    public static byte[] Decompress(byte[] bytes)
    {
        var output = MemoryStreamCache.Get();
        try
        {
            Decompress(new MemoryStream(bytes), bytes.Length, output);
            return output.ToArray();
        }
        finally
        {
            MemoryStreamCache.Release(output);
        }
    }

    /// <summary>Unpacks what begins at the input's position. Gives the size; throws when the data breaks off or is damaged.</summary>
    public static int Decompress(Stream input, long inputSize, Stream output, IProgress<int>? progress = null)
    {
        Span<byte> header = stackalloc byte[HeaderSize];
        input.ReadExactly(header);
        var size = SizeOf(header);
        if (BinaryPrimitives.ReadUInt32LittleEndian(header[1..]) > LargestDictionary)
        {
            throw new InvalidDataException("The packed data needs too much memory.");
        }

        using var decoder = LzmaStream.Create(header[..PropertiesSize].ToArray(), input, inputSize - HeaderSize, size, leaveOpen: true);
        var buffer = new byte[Math.Min(size, 64 * 1024)];
        for (var rest = size; rest > 0;)
        {
            var count = decoder.Read(buffer, 0, Math.Min(rest, buffer.Length));
            if (count == 0)
            {
                throw new EndOfStreamException("The packed data breaks off.");
            }

            output.Write(buffer, 0, count);
            rest -= count;
            progress?.Report(size - rest);
        }

        return size;
    }
}
