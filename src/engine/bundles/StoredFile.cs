using System.Buffers.Binary;
using System.IO.Compression;
using Microsoft.Win32.SafeHandles;

namespace Cangming.Engine.Bundles;

/// <summary>A file that lies in a bundle as it is, read from the disk as it is wanted. It outlives the open bundle.</summary>
internal sealed class StoredFile(SafeFileHandle bundle, long start, long length) : Stream
{
    private const uint Mark = 0x04034b50;

    public override bool CanRead => true;

    public override bool CanSeek => true;

    public override bool CanWrite => false;

    public override long Length => length;

    public override long Position { get; set; }

    /// <summary>Gives what opens the file, or null when it was packed tighter.</summary>
    public static Func<Stream>? Find(string path, ZipArchiveEntry wanted)
    {
        var bundle = File.OpenHandle(path, FileMode.Open, FileAccess.Read, FileShare.Read | FileShare.Delete);
        var (next, header) = (0L, new byte[30]);

        // An archive doesn't tell where its files begin, but they follow each other.
        foreach (var entry in wanted.Archive.Entries)
        {
            if (RandomAccess.Read(bundle, header, next) < header.Length || BinaryPrimitives.ReadUInt32LittleEndian(header) != Mark)
            {
                break;
            }

            var start = next + header.Length + Number(26) + Number(28);
            if (entry == wanted && Number(8) == 0)
            {
                var length = entry.Length;

                // Read once, it stays in the system's own memory: a disk that has gone to sleep shall not be heard.
                new StoredFile(bundle, start, length).CopyTo(Stream.Null);
                return () => new StoredFile(bundle, start, length);
            }

            next = start + entry.CompressedLength;
        }

        bundle.Dispose();
        return null;

        int Number(int at) => BinaryPrimitives.ReadUInt16LittleEndian(header.AsSpan(at));
    }

    public override int Read(Span<byte> buffer)
    {
        var count = RandomAccess.Read(bundle, buffer[..(int)Math.Clamp(length - Position, 0, buffer.Length)], start + Position);
        Position += count;
        return count;
    }

    public override int Read(byte[] buffer, int offset, int count) => Read(buffer.AsSpan(offset, count));

    public override long Seek(long offset, SeekOrigin origin) =>
        Position = offset + (origin == SeekOrigin.Begin ? 0 : origin == SeekOrigin.Current ? Position : length);

    public override void Flush()
    {
    }

    public override void SetLength(long value) => throw new NotSupportedException();

    public override void Write(byte[] buffer, int offset, int count) => throw new NotSupportedException();
}
