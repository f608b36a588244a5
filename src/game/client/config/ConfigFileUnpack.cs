using System.Buffers.Binary;
using System.Text;
using Cangming.Engine.Bundles;

namespace Cangming.Game.Client;

/// <summary>
/// Reads a package of files: two bytes that say where the index ends, the index (a name behind its length, and how many
/// bytes its file takes), then the packed files in the same order.
/// </summary>
public sealed class ConfigFileUnpack
{
    private const long LargestProgram = 2L << 30;

    private readonly byte[] binData;
    private readonly OrderedDictionary<string, (int Start, int Length)> filesData = [];

    public ConfigFileUnpack(string filePath, long mostBytes)
        : this(File.ReadAllBytes(filePath), mostBytes)
    {
    }

    /// <summary>Throws when the index is damaged, or the files would take more room than this.</summary>
    public ConfigFileUnpack(byte[] fileData, long mostBytes = LargestProgram)
    {
        binData = fileData;
        var data = fileData.AsSpan();
        int indexEnd = BinaryPrimitives.ReadUInt16LittleEndian(data);
        var start = indexEnd;
        for (var position = sizeof(ushort); position < indexEnd;)
        {
            int nameLength = BinaryPrimitives.ReadUInt16LittleEndian(data[position..]);
            position += sizeof(ushort);
            var name = Encoding.UTF8.GetString(data.Slice(position, nameLength));
            position += nameLength;
            var length = BinaryPrimitives.ReadInt32LittleEndian(data[position..]);
            position += sizeof(int);
            if (name.Length == 0 || length < 0 || length > data.Length - start)
            {
                throw new InvalidDataException("The package's index is damaged.");
            }

            // Unpacking stops at the size that is told here.
            if ((mostBytes -= LZMAHelper.SizeOf(data.Slice(start, length))) < 0)
            {
                throw new InvalidDataException("The package's files are too large.");
            }

            filesData[name] = (start, length);
            start += length;
        }
    }

    public List<string> GetFileList() => [.. filesData.Keys];

    public byte[]? TryGetFileBytes(string fileName) =>
        filesData.TryGetValue(fileName, out var place) ? LZMAHelper.Decompress(binData[place.Start..(place.Start + place.Length)]) : null;

    public string? TryGetFileText(string fileName) => TryGetFileBytes(fileName) is { } bytes ? Encoding.UTF8.GetString(bytes) : null;
}
