namespace Cangming.World;

/// <summary>
/// The two files of one save slot, and the two of the save before. A save replaces them together: whenever the program
/// dies, the slot afterwards holds the old state or the new one.
/// </summary>
/// <param name="dirPath">The folder of all slots.</param>
/// <param name="recordIndex">The number of the slot.</param>
/// <param name="isPrevious">Reads the save before the newest.</param>
public sealed partial class SaveSlot(string dirPath, int recordIndex, bool isPrevious = false)
{
    /// <summary>What the player reads when the two files are of different families.</summary>
    public const string Mixed = "存档的两个文件不是同一家的，stable与volatile要一起换。\n存档原样留着。";

    // What is complete but not yet in its place.
    private const string Ready = ".new";
    private const string Unfinished = ".tmp";
    private const string Older = ".old";

    private const int FirstSealedVersion = 32;

    // A slot is looked at by the window while the world saves.
    private static readonly Lock files = new();

    private readonly string stable = Path.Combine(dirPath, $"stable{recordIndex}.data");
    private readonly string @volatile = Path.Combine(dirPath, $"volatile{recordIndex}.data");

    public bool HasStable => Exists(stable);

    public bool HasVolatile => Exists(@volatile);

    /// <summary>Both files are there, as they were written, and of one family.</summary>
    public bool IsWhole => TryReadBoth() is var (fixedPart, changing) && !GSWorld.AreMixed(fixedPart, changing);

    /// <summary>Both files are there, as they were written, but of two families: somebody has put one back alone.</summary>
    public bool IsMixed => TryReadBoth() is var (fixedPart, changing) && GSWorld.AreMixed(fixedPart, changing);

    public byte[] ReadStable() => Read(stable);

    public byte[] ReadVolatile() => Read(@volatile);

    /// <summary>Whether the stable file holds just that, and can stay. One of an old game without a seal is better written anew.</summary>
    public bool HasSealedStable(ReadOnlySpan<byte> bytes)
    {
        lock (files)
        {
            return HasStable && File.ReadAllBytes(Locate(stable)) is var file && SaveSeal.IsOn(file) && bytes.SequenceEqual(SaveSeal.Open(file));
        }
    }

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

    /// <summary>A complete save lies beside its place, which could not be written.</summary>
    private bool IsWaiting => File.Exists(@volatile + Ready) && (File.Exists(stable + Ready) || !IsReplaced);

    /// <summary>Another family's whole save was put there since, and counts. A single file of it doesn't: nothing might open then.</summary>
    private bool IsReplaced => TryOpen(stable) is { } fixedPart && TryOpen(@volatile + Ready) is { } waiting && TryOpen(@volatile) is { } changing
        && GSWorld.AreMixed(fixedPart, waiting) && !GSWorld.AreMixed(fixedPart, changing);

    /// <summary>Where that file of this save lies.</summary>
    private string Locate(string path)
    {
        if (isPrevious)
        {
            return IsWaiting && path == @volatile && File.Exists(path) ? path : path + Older;
        }

        return IsWaiting && File.Exists(path + Ready) ? path + Ready : path;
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

    private (byte[] Stable, byte[] Volatile)? TryReadBoth()
    {
        lock (files)
        {
            return TryRead(stable) is { } fixedPart && TryRead(@volatile) is { } changing ? (fixedPart, changing) : null;
        }
    }

    private byte[]? TryRead(string path) => TryOpen(Locate(path));

    /// <summary>What the file holds, or null when it is missing or damaged.</summary>
    private byte[]? TryOpen(string file)
    {
        if (!File.Exists(file))
        {
            return null;
        }

        var bytes = File.ReadAllBytes(file);
        if (SaveSeal.IsOn(bytes))
        {
            return SaveSeal.Open(bytes);
        }

        // Old games set no seal, nor did they keep the save before. Where there is one, the seal was cut off.
        var mayLackSeal = isPrevious || !File.Exists(@volatile + Older) || GSWorld.VersionOf(bytes) is not (0 or (>= FirstSealedVersion and <= GSWorld.RECORD_DATA_VERSION));
        return mayLackSeal ? bytes : null;
    }
}
