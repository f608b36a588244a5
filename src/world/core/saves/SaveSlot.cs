using System.Buffers.Binary;
using System.Security.Cryptography;

namespace Cangming.World;

/// <summary>
/// The two files of one save slot. A save replaces them together: whenever the program dies, the slot afterwards
/// holds the old state or the new one.
/// </summary>
public sealed class SaveSlot(string dirPath, int recordIndex)
{
    // What is complete but not yet in its place.
    private const string Ready = ".new";
    private const string Unfinished = ".tmp";

    // Ends each file: a digest of all before it, so that a damaged file is refused and not played on.
    private const uint SealMark = 0x4C_41_45_53;
    private const int SealSize = sizeof(uint) + MD5.HashSizeInBytes;

    // A slot is looked at by the window while the world saves.
    private static readonly Lock files = new();

    private readonly string stable = Path.Combine(dirPath, $"stable{recordIndex}.data");
    private readonly string @volatile = Path.Combine(dirPath, $"volatile{recordIndex}.data");
    private bool isStablePrepared;

    public bool HasStable => Exists(stable);

    public bool HasVolatile => Exists(@volatile);

    public byte[] ReadStable() => Read(stable);

    public byte[] ReadVolatile() => Read(@volatile);

    /// <summary>The first bytes of the volatile file, or fewer when it is shorter.</summary>
    public byte[] ReadVolatileStart(int count)
    {
        lock (files)
        {
            Recover();
            using var file = File.OpenRead(@volatile);
            var bytes = new byte[count];
            return bytes[..file.ReadAtLeast(bytes, count, throwOnEndOfStream: false)];
        }
    }

    /// <summary>Writes a part aside; <see cref="Commit"/> puts it in place.</summary>
    public void PrepareStable(ReadOnlySpan<byte> bytes)
    {
        Prepare(stable, bytes);
        isStablePrepared = true;
    }

    /// <inheritdoc cref="PrepareStable"/>
    public void PrepareVolatile(ReadOnlySpan<byte> bytes) => Prepare(@volatile, bytes);

    /// <summary>Puts what was prepared in place, all of it or nothing.</summary>
    public void Commit()
    {
        lock (files)
        {
            Recover();
            if (isStablePrepared)
            {
                File.Move(stable + Unfinished, stable + Ready, overwrite: true);
            }

            // From here on the new state counts: Recover would finish the work.
            File.Move(@volatile + Unfinished, @volatile + Ready, overwrite: true);
            Recover();
        }
    }

    public void Clear()
    {
        lock (files)
        {
            if (!Directory.Exists(dirPath))
            {
                return;
            }

            foreach (var file in new[] { stable, @volatile })
            {
                File.Delete(file + Unfinished);
                File.Delete(file + Ready);
                File.Delete(file);
            }
        }
    }

    /// <summary>Finishes a save that was complete but not yet in place, and drops one that was not.</summary>
    private void Recover()
    {
        if (!Directory.Exists(dirPath))
        {
            return;
        }

        if (!File.Exists(@volatile + Ready))
        {
            File.Delete(stable + Ready);
            return;
        }

        if (File.Exists(stable + Ready))
        {
            File.Move(stable + Ready, stable, overwrite: true);
        }

        File.Move(@volatile + Ready, @volatile, overwrite: true);
    }

    private bool Exists(string path)
    {
        lock (files)
        {
            Recover();
            return File.Exists(path);
        }
    }

    private byte[] Read(string path)
    {
        byte[] bytes;
        lock (files)
        {
            Recover();
            bytes = File.ReadAllBytes(path);
        }

        var length = bytes.Length - SealSize;
        if (length < 0 || BinaryPrimitives.ReadUInt32LittleEndian(bytes.AsSpan(length)) != SealMark)
        {
            return bytes;
        }

        if (!MD5.HashData(bytes.AsSpan(0, length)).AsSpan().SequenceEqual(bytes.AsSpan(length + sizeof(uint))))
        {
            throw new InvalidDataException($"存档文件已损坏:{Path.GetFileName(path)}");
        }

        return bytes[..length];
    }

    private void Prepare(string path, ReadOnlySpan<byte> bytes)
    {
        Directory.CreateDirectory(dirPath);
        Span<byte> seal = stackalloc byte[SealSize];
        BinaryPrimitives.WriteUInt32LittleEndian(seal, SealMark);
        MD5.HashData(bytes, seal[sizeof(uint)..]);
        using var file = File.Create(path + Unfinished);
        file.Write(bytes);
        file.Write(seal);
        file.Flush(flushToDisk: true);
    }
}
