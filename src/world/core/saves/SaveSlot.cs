namespace Cangming.World;

/// <summary>
/// The two files of one save slot, and the two of the save before. A save replaces them together: whenever the program
/// dies, the slot afterwards holds the old state or the new one.
/// </summary>
/// <param name="dirPath">The folder of all slots.</param>
/// <param name="recordIndex">The number of the slot.</param>
/// <param name="isPrevious">Reads the save before the newest.</param>
public sealed class SaveSlot(string dirPath, int recordIndex, bool isPrevious = false)
{
    // What is complete but not yet in its place.
    private const string Ready = ".new";
    private const string Unfinished = ".tmp";
    private const string Older = ".old";

    // A slot is looked at by the window while the world saves.
    private static readonly Lock files = new();

    private readonly string stable = Path.Combine(dirPath, $"stable{recordIndex}.data");
    private readonly string @volatile = Path.Combine(dirPath, $"volatile{recordIndex}.data");
    private bool isStablePrepared;

    public bool HasStable => Exists(stable);

    public bool HasVolatile => Exists(@volatile);

    /// <summary>Both files are there, as they were written.</summary>
    public bool IsWhole
    {
        get
        {
            lock (files)
            {
                return TryRead(stable) != null && TryRead(@volatile) != null;
            }
        }
    }

    /// <summary>The stable file can stay as it is. One of an old game without a seal is better written anew.</summary>
    public bool IsStableSealed
    {
        get
        {
            lock (files)
            {
                return TryRead(stable) != null && SaveSeal.IsOn(File.ReadAllBytes(Locate(stable)));
            }
        }
    }

    public byte[] ReadStable() => Read(stable);

    public byte[] ReadVolatile() => Read(@volatile);

    /// <summary>The first bytes of the volatile file, or fewer when it is shorter.</summary>
    public byte[] ReadVolatileStart(int count)
    {
        lock (files)
        {
            using var file = File.OpenRead(Locate(@volatile));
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
            Place();
            KeepPrevious();
            if (isStablePrepared)
            {
                File.Move(stable + Unfinished, stable + Ready, overwrite: true);
            }

            // From here on the new state counts, even if it can't be put in place now.
            File.Move(@volatile + Unfinished, @volatile + Ready, overwrite: true);
            try
            {
                Place();
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                Logger.Error(e);
            }
        }
    }

    /// <summary>Drops what was prepared: half a save only keeps a full disk full.</summary>
    public void Discard()
    {
        lock (files)
        {
            try
            {
                Delete(@volatile + Unfinished, stable + Unfinished, stable + Older + Unfinished);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                Logger.Error(e);
            }
        }
    }

    /// <summary>Deletes the slot's files. When one can't be deleted it throws, and the newest save is still whole or gone.</summary>
    public void Clear()
    {
        lock (files)
        {
            Delete(@volatile + Unfinished, stable + Unfinished, stable + Older + Unfinished);
            Delete(@volatile + Older, stable + Older, @volatile + Ready, stable + Ready, @volatile, stable);
        }
    }

    private static void Delete(params ReadOnlySpan<string> paths)
    {
        foreach (var path in paths)
        {
            if (Path.Exists(path))
            {
                File.Delete(path);
            }
        }
    }

    /// <summary>Finishes a save that was complete but not yet in place, and drops one that was not.</summary>
    private void Place()
    {
        if (!File.Exists(@volatile + Ready))
        {
            File.Delete(stable + Ready);
            return;
        }

        if (File.Exists(stable + Ready))
        {
            File.Move(stable + Ready, stable, overwrite: true);
        }

        if (File.Exists(@volatile))
        {
            File.Move(@volatile, @volatile + Older, overwrite: true);
        }

        File.Move(@volatile + Ready, @volatile);
    }

    /// <summary>
    /// Makes ready for the state in place to become the one before. Its volatile file will only be moved, but the stable
    /// one mostly stays in use, so that a copy is kept.
    /// </summary>
    private void KeepPrevious()
    {
        var (fixedPart, changing) = (TryRead(stable), TryRead(@volatile));
        GSWorld.RefuseNewer(fixedPart);
        GSWorld.RefuseNewer(changing);
        if (fixedPart == null || changing == null)
        {
            // What is damaged must not push out a whole one.
            File.Delete(@volatile);
            return;
        }

        if (!fixedPart.AsSpan().SequenceEqual(new SaveSlot(dirPath, recordIndex, isPrevious: true).TryRead(stable)))
        {
            var copy = stable + Older;
            SaveSeal.Write(copy + Unfinished, fixedPart);
            File.Delete(@volatile + Older);
            File.Move(copy + Unfinished, copy, overwrite: true);
        }
    }

    /// <summary>Where that file of this save lies. A complete save may wait beside its place, if that could not be written.</summary>
    private string Locate(string path)
    {
        var isWaiting = File.Exists(@volatile + Ready);
        if (isPrevious)
        {
            return isWaiting && path == @volatile && File.Exists(path) ? path : path + Older;
        }

        return isWaiting && File.Exists(path + Ready) ? path + Ready : path;
    }

    private bool Exists(string path)
    {
        lock (files)
        {
            return File.Exists(Locate(path));
        }
    }

    private byte[] Read(string path)
    {
        lock (files)
        {
            return TryRead(path) ?? throw new InvalidDataException($"存档文件已损坏:{Path.GetFileName(path)}");
        }
    }

    /// <summary>What the file holds, or null when it is missing or damaged.</summary>
    private byte[]? TryRead(string path)
    {
        if (!File.Exists(Locate(path)))
        {
            return null;
        }

        var bytes = File.ReadAllBytes(Locate(path));
        if (SaveSeal.IsOn(bytes))
        {
            return SaveSeal.Open(bytes);
        }

        // Old games set no seal, nor did they keep the save before. Where there is one, the seal was cut off.
        var mayLackSeal = isPrevious || !File.Exists(@volatile + Older) || GSWorld.VersionOf(bytes) is not (0 or GSWorld.RECORD_DATA_VERSION);
        return mayLackSeal ? bytes : null;
    }

    private void Prepare(string path, ReadOnlySpan<byte> bytes)
    {
        Directory.CreateDirectory(dirPath);
        SaveSeal.Write(path + Unfinished, bytes);
    }
}
